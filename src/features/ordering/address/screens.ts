export { DeliveryAdress } from './DeliveryAdress';
export { DeliverySupport } from './DeliverySupport';
export { MyAddress } from './MyAddress';
export { NewAddress } from './NewAddress';
