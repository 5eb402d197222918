export { type OpenTicket, useTickets } from './tickets';
export { setTerminal } from './paymentSlice';
