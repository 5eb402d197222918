export { CalendarReservation } from './CalendarReservation';
export { nameMonths } from './month';
