import { useEffect, useEffectEvent, useRef } from 'react';

import { clock } from '@/core/clock';
import { handleError } from '@/core/errors';
import { loadOf } from '@/core/loading';
import { FlowType } from '@/core/ordering/flowType';

import { useProfile, useUserSession } from '../../account';
import { settleCharge, usePayment } from '../../payments';
import { useShoppingCart } from '../basket/useShoppingCart';
import { MESSAGE_ENUM, SiteId } from '../orders/enums';
import { CALLED_OFF } from '../orders/inProgress';
import { NOTICE_MS } from '../orders/notice';
import { useRestaurant, useTAD, useTakeaway } from '../store/accessors';
import type { SummedOrder } from './orderDetail';
import { useCms } from './useCms';
import { useEcommerceBasket } from './useEcommerceBasket';

/** Reads what belongs to an order. One that has just been paid leaves nothing of its basket. */
export function useSummary(order: SummedOrder) {
  const { order_no, site_id = '', c_ard_idStore = '', newOrder, paymentId } = order;
  const { isLoggedIn } = useUserSession();
  const { contact, findMember } = useProfile();
  const { resetPaymentAttemps } = useTAD();
  const { getStoreById, restaurantGU, restaurantId, menu, loading } = useRestaurant();
  const { error } = useTakeaway();
  const { getOrderDetail, orderDetail, orderDetailId, loadingOrderDetail } = usePayment();
  const { called, getCmsData, getCmsDataParam } = useCms();
  const cart = useShoppingCart('basketId', 'messagesCart');
  const { notes, getNotes } = useEcommerceBasket();
  const method = order.shipments?.[0]?.shipping_method?.id;
  // One without a shipment was picked up, as the list of orders has it.
  const isTakeaway = !method || method === getCmsDataParam('shippingmethodtakeaway', 'pickup');

  const addNotice = () => {
    const { creation_date = '', c_ard_nameStore = '', status } = order;
    const age = clock.now().getTime() - Date.parse(creation_date);
    if (cart.messagesCart.some(({ id }) => id === order_no)) return;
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
  const asked = useRef<ReturnType<typeof getStoreById>>(undefined);
  const loadStore = () => void (asked.current = getStoreById(c_ard_idStore, service));

  const welcome = async (id: string) => {
    const charge = await settleCharge(id);
    // A browser's forward key leads here again.
    if (!charge) return;
    if (await cart.forgetBasket(charge.basketId)) resetPaymentAttemps();
    // The order has brought points.
    if (isLoggedIn) void findMember(contact.email);
    cart.onOpenModalShoppingCart(isLoggedIn ? 'SUCCESS_PAYMENT' : 'SUCCESS_PAYMENT_ZORVO');
  };

  const open = useEffectEvent(() => {
    if (!called) void getCmsData();
    void getNotes(order_no, SiteId[site_id]);
    void getOrderDetail({ id: order_no });
    addNotice();
    if (newOrder && paymentId) void welcome(paymentId);
    loadStore();
  });
  const close = useEffectEvent(() => {
    asked.current?.abort();
    // An open basket may be another restaurant's, or for the other service.
    if (cart.basketId) void cart.getRestaurant();
  });
  useEffect(() => {
    open();
    return () => close();
  }, [order_no]);

  return {
    isTakeaway,
    isLoggedIn,
    loadStore,
    // All of it is still another order's until it has arrived.
    restaurant: restaurantGU?.centroCostosSap === c_ard_idStore ? restaurantGU : undefined,
    menu: loadOf(
      loading,
      restaurantId === c_ard_idStore ? menu : undefined,
      error ? handleError(undefined) : null,
    ),
    record: orderDetailId === order_no ? orderDetail : undefined,
    isLoadingRecord: loadingOrderDetail,
    note: notes[0]?.text,
  };
}
