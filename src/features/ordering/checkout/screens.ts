export { DeliveryApplyOffer } from './DeliveryApplyOffer';
export { FinalSummary } from './FinalSummary';
export { PaymentTADScreen } from './PaymentTADScreen';
export { ProcessPaymentTADScreen } from './ProcessPaymentTADScreen';
