export { type OpenTicket, useTickets } from './tickets';
export { paymentSlice, setTerminal } from './paymentSlice';
