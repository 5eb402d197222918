export { ConfirmPaymentBottomSheet } from './cards/ConfirmPaymentBottomSheet';
export { PaymentMethods } from './cards/PaymentMethods';
