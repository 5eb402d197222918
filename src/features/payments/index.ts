export { ConfirmPaymentBottomSheet } from './cards/ConfirmPaymentBottomSheet';
export { getCardNumberLabel } from './cards/numberLabel';
export { PaymentMethods } from './cards/PaymentMethods';
export { cardLogo } from './cards/PaymentOption';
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
