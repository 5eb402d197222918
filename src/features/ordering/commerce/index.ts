export {
  cleanSesion,
  commerceCustomer,
  loginEcommerceUserThunk,
  userDataSelector,
} from './authSlice';
export { BASKET_GONE, EcommerceBasketService } from './basketService';
export { type Caller, callerOf, whoOrders } from './caller';
export type { EcommerceCustomer } from './client';
export { isOpenOrder, isPaidOrder } from './documents';
export type {
  BasketAddress,
  BasketPrice,
  ChangedBasketItem,
  EcommerceBasket,
  EcommerceBasketItem,
  EcommerceOrder,
  EcommerceOrderSearch,
  NewBasket,
  NewBasketItem,
  OrderCard,
  OrderNote,
  PaymentInstrument,
} from './documents';
export { keepPaidOrder, orderPaid, type PaidOrder } from './paidOrders';
