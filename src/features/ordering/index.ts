export { useCms, useDelivery, useShoppingCart, useTAD, useTakeaway } from './accessors';
export { BasketService, shoppingCartSlice } from './cartSlice';
export { deliveryTakeawaySlice, restaurantGUSelector, useExtractLineaNegocio } from './flowSlice';
export {
  type Order,
  ordersSlice,
  OrderStatus,
  PaymentStatus,
  ShippingStatus,
  SiteId,
  useOrders,
} from './orders';
