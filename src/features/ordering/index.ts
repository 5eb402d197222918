export { useCms, useDelivery, useShoppingCart, useTAD, useTakeaway } from './accessors';
export { restaurantGUSelector, useExtractLineaNegocio } from './flowSlice';
export {
  type Order,
  OrderStatus,
  PaymentStatus,
  ShippingStatus,
  SiteId,
  useOrders,
} from './orders';
export { firstBrandOfOrders, ordersInProgress } from './ordersInProgress';
