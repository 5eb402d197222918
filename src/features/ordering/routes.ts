import type { RestaurantRecord } from '../restaurants';

declare module '@/core/navigation' {
  interface RouteParams {
    SHOPPING_CART: undefined;
    DELIVERY_ADDRESS: undefined;
    MY_ADDRESS: undefined;
    NEW_ADDRESS: undefined;
    ORDER_SCREEN: { restaurant: RestaurantRecord };
    FINAL_SUMMARY: undefined;
    DELIVERY_APPLY_OFFER: undefined;
    /** `brandSelected`: type code of the brand whose orders show first. */
    ORDERS_LIST: { brandSelected?: string } | undefined;
    PAYMENT_TAD_SCREEN: undefined;
    PROCESS_PAYMENT_TAD_SCREEN: { order: object; comment?: string; email?: string };
    DELIVERY_SUPPORT: undefined;
  }
}
