export {
  type CancelReservationResult,
  type CreatedReservation,
  type GuestData,
  RESERVATION_STATUS,
  type ReservationDraft,
  ReservationErrors,
  type ReservationRestaurantData,
  ReservationStatus,
} from './records';
export { bookedAt, shownDate } from './rules';
export { cancelReservation, reservationSlice } from './slice';
export { useReservation } from './useReservation';
