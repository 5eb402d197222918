export { PayChoiceMethod } from './PayChoiceMethod';
export { Payment } from './Payment';
export { PendingPayment } from './PendingPayment';
export { SuccessPayment } from './SuccessPayment';
