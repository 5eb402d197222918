export { askAbout, findCharge, ownCharges, payerOf } from './ask';
export { agreeToCharge, markTold, sentCharges, settleCharge, takeCharge } from './record';
export {
  type BillPlace,
  type Charge,
  isCharged,
  isCompleted,
  isFor,
  isOfBill,
  outcomeOf,
} from './rules';
export { useLateCharges, useShowCharge } from './useLateCharges';
