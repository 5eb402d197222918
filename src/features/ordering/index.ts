export { useDelivery } from './address/useDelivery';
export { useShoppingCart } from './basket/useShoppingCart';
export { useCms } from './checkout/useCms';
export { firstBrandOfOrders, ordersInProgress } from './orders/inProgress';
export {
  type Order,
  OrderStatus,
  PaymentStatus,
  ShippingStatus,
  SiteId,
  useOrders,
} from './orders/slice';
export { useRestaurant, useTAD, useTakeaway } from './store/accessors';
export { restaurantGUSelector, useExtractLineaNegocio } from './store/slice';
