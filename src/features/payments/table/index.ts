export { InfoOrder } from './InfoOrder';
export { PayApplyOfferScreen } from './PayApplyOfferScreen';
