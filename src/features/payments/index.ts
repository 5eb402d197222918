export { type PayAndGoRestaurant, usePayAndGo } from './payAndGo';
export { useTickets } from './tickets';
export type { CurrentTicket } from './ticketsOperations';
export { resetTicketState } from './ticketsSlice';
export { OPERATION_TYPE_ENUM, type PaymentMethod } from './types';
export { useDevice } from './useDevice';
export { usePayment } from './usePayment';
