/*
 * Gathers the ways out of the checkout: going back, cancelling, ordering anew, and changing
 * restaurant or address. Cancelling has the basket deleted only while no order was made of it;
 * otherwise the payment attempts and the stored basket are cleared and Home becomes the whole
 * navigation stack. While the order is fixed, going back opens a modal first.
 */
import { usePreventRemove } from '@react-navigation/native';
import { useState } from 'react';

import { SCREEN_NAMES, useNavigation } from '@/core/navigation';
import { FlowType } from '@/core/ordering/flowType';
import { useAppDispatch, useAppStore } from '@/core/store';

import { endBasket, orderMade } from '../basket/changeBasket';
import { useSearchAnew } from '../basket/useSearchAnew';
import { useShoppingCart } from '../basket/useShoppingCart';
import { useTAD } from '../store/accessors';
import { isOrderFixed } from './placeOrder';
import { useEcommerceBasket } from './useEcommerceBasket';

/** The ways out of the checkout. A basket that has become an order is forgotten, not deleted. */
export function useLeaveCheckout() {
  const navigation = useNavigation();
  const store = useAppStore();
  const dispatch = useAppDispatch();
  const { flowType, resetPaymentAttemps } = useTAD();
  const cart = useShoppingCart('basketId');
  const { basketId, deleteDataBasket, clearStorage, onOpenModalShoppingCart } = cart;
  const { hasOrder, isFixed } = useEcommerceBasket();
  const searchAnew = useSearchAnew();
  const [isLeaving, setIsLeaving] = useState(false);

  const forget = () => {
    resetPaymentAttemps();
    void clearStorage();
  };
  const startAfresh = () => {
    forget();
    navigation.reset({ index: 0, routes: [{ name: SCREEN_NAMES.HOME }] });
  };

  // The flag falls also when leaving fails; the failure itself still goes on to the caller.
  const whileLeaving = async (leave: Promise<unknown>) => {
    setIsLeaving(true);
    try {
      await leave;
    } finally {
      setIsLeaving(false);
    }
  };

  const cancelOrder = async () => {
    // With an order, or without a basket id, nothing is to be deleted, so the way leads Home at
    // once.
    if (hasOrder || !basketId) return startAfresh();
    await whileLeaving(deleteDataBasket(basketId, startAfresh));
  };

  /** For an order that the restaurant can't make any more: its dishes may still be wanted. */
  const orderAnew = () => {
    const order = orderMade(store.getState());
    return order && basketId ? whileLeaving(dispatch(endBasket(basketId, order))) : cancelOrder();
  };

  const askToGoOn = () =>
    onOpenModalShoppingCart('CONTINUE_PAY', undefined, () => void cancelOrder());
  // A browser's back key asks nobody.
  usePreventRemove(isFixed, ({ data: { action } }) => {
    // Reads the store as it is now, not as of the last render, so a removal passes once the order
    // no longer counts as fixed. The held action has to be dispatched again, or the navigation
    // would be lost.
    if (navigation.isFocused() && isOrderFixed(store.getState())) askToGoOn();
    else navigation.dispatch(action);
  });
  return {
    isLeaving,
    orderAnew,
    goBackHandler: () => (isFixed ? askToGoOn() : navigation.goBack()),
    askToCancel: () => onOpenModalShoppingCart('CANCEL_PAYMENT', () => void cancelOrder()),
    onPressIconRight: () =>
      onOpenModalShoppingCart(
        flowType === FlowType.TAKE_AWAY ? 'CHANGE_RESTAURANT' : 'CHANGE_ADDRESS',
        searchAnew,
      ),
  };
}
