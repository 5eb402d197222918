/*
 * Loads the restaurant, menu, payment record and notes of one order and returns them from the
 * hook, apart from the basket's own restaurant and menu. When it opens for an order number it also
 * asks for the content parameters if they weren't yet, and adds a notice to the cart's messages.
 * An order that comes with a `paymentId` has its charge settled and its basket forgotten, and the
 * success modal opens. A failed restaurant makes the menu count as failed, so the screen has one
 * state to look at.
 */
import { useEffect, useEffectEvent } from 'react';

import { clock } from '@/core/clock';
import { dataOf, useLoad } from '@/core/loading';
import { FlowType } from '@/core/ordering/flowType';
import { useAppStore } from '@/core/store';
import { useProfile, useUserSession } from '@/features/account';
import { settleCharge } from '@/features/payments';

import { useShoppingCart } from '../basket/useShoppingCart';
import { callerOf } from '../commerce';
import { MESSAGE_ENUM, SiteId } from '../orders/enums';
import { CALLED_OFF } from '../orders/inProgress';
import { NOTICE_MS } from '../orders/notice';
import { useTAD } from '../store/accessors';
import { useCms } from '../store/useCms';
import { purchaseOf, type SummedOrder } from './orderDetail';

/** Reads what belongs to an order. One that has just been paid leaves nothing of its basket. */
export function useSummary(order: SummedOrder) {
  const { order_no, site_id = '', c_ard_idStore = '', paymentId } = order;
  const store = useAppStore();
  const { isLoggedIn } = useUserSession();
  const { contact, findMember } = useProfile();
  const { resetPaymentAttemps } = useTAD();
  const { called, getCmsData, getCmsDataParam } = useCms();
  const cart = useShoppingCart('messagesCart');
  const method = order.shipments?.[0]?.shipping_method?.id;
  // One without a shipment was picked up, as the list of orders has it.
  const isTakeaway = !method || method === getCmsDataParam('shippingmethodtakeaway');

  const addNotice = () => {
    const { creation_date = '', c_ard_nameStore = '', status } = order;
    const age = clock.now().getTime() - Date.parse(creation_date);
    // One notice for each order: coming back to the same order adds no second one.
    if (cart.messagesCart.some(({ id }) => id === order_no)) return;
    // A guest gets the notice whatever the order's age. For a member the age must be below the
    // limit; a missing date parses to NaN, the comparison is false, and the negation turns the
    // notice down as well.
    if (isLoggedIn && !(age < NOTICE_MS)) return;
    cart.addMessageCart(
      isTakeaway ? MESSAGE_ENUM.TAKE_AWAY : MESSAGE_ENUM.DELIVERY,
      order_no,
      creation_date,
      c_ard_nameStore,
      CALLED_OFF.includes(status) ? 'Pedido cancelado' : undefined,
    );
  };

  const service = isTakeaway ? FlowType.TAKE_AWAY : FlowType.DELIVERY;
  const restaurant = useLoad(
    ({ restaurants }, signal) => restaurants.getRestaurantById(c_ard_idStore, signal),
    [c_ard_idStore],
  );
  const menu = useLoad(
    ({ storeMenus }, signal) => storeMenus.getMenuByStoreId(c_ard_idStore, service, signal),
    [c_ard_idStore, service],
  );

  const record = useLoad(({ payments }) => payments.getOrderDetails(order_no), [order_no]);
  // Asks as a caller of the order's own site, which needn't be the one in use now.
  const notes = useLoad(
    ({ baskets }) => baskets.getNotes(callerOf(store.getState(), SiteId[site_id]), order_no),
    [store, site_id, order_no],
  );

  const welcome = async (id: string) => {
    const charge = await settleCharge(id);
    // A browser's forward key leads here again.
    if (!charge) return;
    // The basket id is that of the settled charge, since the open basket may be another by now.
    // The attempts are reset only if `forgetBasket` says that it did forget.
    if (await cart.forgetBasket(purchaseOf(charge)?.basketId)) resetPaymentAttemps();
    // The order has brought points.
    if (isLoggedIn) void findMember(contact.email);
    cart.onOpenModalShoppingCart(isLoggedIn ? 'SUCCESS_PAYMENT' : 'SUCCESS_PAYMENT_ZORVO');
  };

  // As an effect event it sees the latest render's values without depending on them. So a new
  // message or a login doesn't run it again; only another `order_no` does.
  const open = useEffectEvent(() => {
    if (!called) void getCmsData();
    addNotice();
    if (paymentId) void welcome(paymentId);
  });
  useEffect(() => open(), [order_no]);

  return {
    isTakeaway,
    isLoggedIn,
    restaurant: dataOf(restaurant.load),
    // Both are asked again at once, and what failed is told in one place.
    menu:
      restaurant.load.status === 'failed'
        ? { status: 'failed' as const, error: restaurant.load.error }
        : menu.load,
    reload: () => {
      restaurant.reload();
      menu.reload();
    },
    record: dataOf(record.load),
    isLoadingRecord: record.load.status === 'pending',
    note: dataOf(notes.load)?.[0]?.text,
  };
}
