export { getCardNumberLabel } from './cards/numberLabel';
export { cardLogo } from './cards/logo';
export { useCardRemoval } from './cards/useDeleteCard';
export {
  agreeToCharge,
  askAbout,
  type Charge,
  findCharge,
  outcomeOf,
  ownCharges,
  payerOf,
  paymentRules,
  settleCharge,
  useLateCharges,
  useShowCharge,
} from './charges';
export { usePayAndGo } from './payAndGo';
export { useTickets } from './tickets';
export { type PosTicket, posTicket } from './ticketsRecords';
export { type CurrentTicket, newOrderId } from './ticketsOperations';
export { resetTicketState } from './ticketsSlice';
export {
  OPERATION_TYPE_ENUM,
  type OrderDetail,
  type PaymentMethod,
  type TokenizedPayment,
} from './types';
export { getZorvoId } from './useDevice';
export { usePayment } from './usePayment';
