/*
 * Finds the restaurant for the delivery address, settles what happens to an existing basket, loads
 * the menu and goes to the order screen. `openStore` hands `enter` to `getStore`; `enter` goes on
 * to `showMenu` directly or after the basket question. When no restaurant delivers, `problem` is
 * set instead.
 */
import { useState } from 'react';

import { SCREEN_NAMES, useNavigation, useWaitHere } from '@/core/navigation';
import { useAppDispatch } from '@/core/store';

import { useBasketActions } from '../basket/useShoppingCart';
import type { Shop } from '../store/shop';
import { openStore, readNextMenuThunk } from '../store/slice';
import { useCms } from '../store/useCms';
import { useDelivery } from './useDelivery';

/** Leads from the delivery address to the menu of the restaurant that delivers there. */
export function useOpenStore() {
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  const waitHere = useWaitHere();
  const { getStore } = useDelivery();
  const { getCmsData } = useCms();
  const basket = useBasketActions();
  const [isOpening, setIsOpening] = useState(false);
  /** Why nothing is delivered. */
  const [problem, setProblem] = useState<'noStore' | 'closed'>();

  const run = async (step: () => Promise<unknown>) => {
    setIsOpening(true);
    await step();
    setIsOpening(false);
  };
  const showMenu = async ({ restaurantGU, ...shop }: Shop) => {
    if (!restaurantGU) return;
    // Taken before the requests: if people turn to something else while the menu or the CMS data
    // loads, the shop isn't opened and nothing navigates.
    const isAwaited = waitHere();
    const request = { storeId: shop.restaurantId ?? '', channel: shop.flowType };
    const menu = await dispatch(readNextMenuThunk(request));
    await getCmsData();
    if (!isAwaited()) return;
    // The restaurant stands even where its menu has failed.
    dispatch(openStore({ ...shop, restaurantGU, menu: menu.payload as Shop['menu'] }));
    navigation.navigate(SCREEN_NAMES.ORDER_SCREEN);
  };
  const enter = async (shop: Shop) => {
    const question = basket.questionBefore(shop);
    if (!question) {
      await basket.renewAddress(shop.address);
      return showMenu(shop);
    }
    // `enter` doesn't wait for the reply, so the first `run` ends while the question is open;
    // going ahead starts another, which shows the progress again.
    basket.onOpenModalShoppingCart(question, () => {
      const isAwaited = waitHere();
      void run(() => basket.deleteDataBasket(undefined, () => isAwaited() && showMenu(shop)));
    });
  };
  return {
    isOpening,
    // An opening time such as '13:00' gives 'closed'; null or none gives 'noStore'.
    openStore: () =>
      run(() => getStore(enter, opensAt => setProblem(opensAt ? 'closed' : 'noStore'))),
    problem,
    leave: () => {
      setProblem(undefined);
      navigation.navigate(SCREEN_NAMES.HOME);
    },
  };
}
