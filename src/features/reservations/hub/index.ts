export { OrdersReservationScreen } from './OrdersReservationScreen';
export { SearchReservationScreen } from './SearchReservationScreen';
