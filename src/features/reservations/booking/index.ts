export { ReservationBottomSheetScreen } from './ReservationBottomSheetScreen';
