export { ConfirmationScreen } from './ConfirmationScreen';
export { ModifyReservationScreen } from './ModifyReservationScreen';
