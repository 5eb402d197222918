export { askAbout, findCharge, ownCharges, payerOf } from './ask';
export { paymentRules } from './paymentRules';
export { agreeToCharge, markTold, sentCharges, settleCharge, takeCharge } from './record';
export { type BillPlace, type Charge, isCharged, isFor, isOfBill, outcomeOf } from './rules';
export { useLateCharges, useShowCharge } from './useLateCharges';
export { useNews } from './useNews';
