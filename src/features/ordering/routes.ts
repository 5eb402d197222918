import type { RestaurantRecord } from '@/features/restaurants';

import type { SummaryParams, TadOrderDetail } from './checkout/orderDetail';

declare module '@/core/navigation' {
  interface RouteParams {
    SHOPPING_CART: undefined;
    DELIVERY_ADDRESS: undefined;
    /**
     * `isNewAddress`: it has just been chosen, so that its details are still to come. `isOfBasket`: it is
     * that of the open basket, which stays in its restaurant.
     */
    MY_ADDRESS: { isNewAddress?: boolean; isOfBasket?: boolean } | undefined;
    NEW_ADDRESS: undefined;
    /** `restaurant`: the one chosen for take-away. */
    ORDER_SCREEN: { restaurant: RestaurantRecord } | undefined;
    FINAL_SUMMARY: SummaryParams;
    /** `readOnly`: the coupons can be seen, and not chosen yet. */
    DELIVERY_APPLY_OFFER: { readOnly?: boolean } | undefined;
    /** `brandSelected`: type code of the brand whose orders show first. */
    ORDERS_LIST: { brandSelected?: string } | undefined;
    PAYMENT_TAD_SCREEN: undefined;
    /** `paymentId`: the id that the card was charged under. */
    PROCESS_PAYMENT_TAD_SCREEN: {
      order: TadOrderDetail;
      paymentId: string;
      comment?: string;
      email?: string;
      /** The basket that has become the order. */
      basketId?: string;
    };
    /** `idStore`: the restaurant's `centroCostosSap`. */
    DELIVERY_SUPPORT: { idStore: string };
  }
}
