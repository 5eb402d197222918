export { type OpenTicket, useTickets } from './tickets';
export { OPERATION_TYPE_ENUM, type PaymentMethod } from './types';
export { useDevice } from './useDevice';
export { usePayment } from './usePayment';
