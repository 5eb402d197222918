export { BottomSheet, type BottomSheetHandle } from './BottomSheet';
export { BottomSheetOverlap } from './BottomSheetOverlap';
export { BottomSheetTemplate, type BottomSheetTemplateHandle } from './BottomSheetTemplate';
