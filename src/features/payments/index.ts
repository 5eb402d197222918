export { getCardNumberLabel } from './cards/numberLabel';
export { cardLogo } from './cards/logo';
export { useCardRemoval } from './cards/useDeleteCard';
export {
  agreeToCharge,
  askAbout,
  type Charge,
  findCharge,
  isCompleted,
  outcomeOf,
  ownCharges,
  payerOf,
  settleCharge,
  useLateCharges,
  useShowCharge,
} from './cards/charges';
export { usePayAndGo } from './bills/usePayAndGo';
export { useTickets } from './bills/useTickets';
export { posTicket } from './bills/records';
export { type CurrentTicket, findPaidBill } from './bills/operations';
export { resetTicketState } from './bills/slice';
export {
  OPERATION_TYPE_ENUM,
  type OrderDetail,
  type PaymentMethod,
  type TokenizedPayment,
} from './cards/types';
export { newOrderId } from './cards/orderId';
export { getZorvoId } from './cards/useDevice';
export { usePayment } from './cards/usePayment';
