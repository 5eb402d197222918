export { BottomSheet, type BottomSheetHandle, type BottomSheetProps } from './BottomSheet';
export { BottomSheetOverlap } from './BottomSheetOverlap';
export {
  BottomSheetTemplate,
  type BottomSheetTemplateHandle,
  type BottomSheetTemplateProps,
} from './BottomSheetTemplate';
