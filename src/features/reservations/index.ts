export { bookedAt } from './rules';
export { useReservation } from './useReservation';
