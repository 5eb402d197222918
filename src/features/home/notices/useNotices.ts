import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';

import { clock } from '@/core/clock';
import { usePresent } from '@/core/clock/present';
import { delay } from '@/core/dates';
import { useLoad, dataOf } from '@/core/loading';
import { unlessOver, useAppDispatch, useAppSelector } from '@/core/store';
import { useUserSession } from '@/features/account';
import {
  clearMenuData,
  isQrReaderSelector,
  useMenuFiltersNew,
  useMenuStandard,
} from '@/features/menu';
import {
  isTooOld,
  keptContext,
  MESSAGE_ENUM,
  noticeOf,
  restoreCartMessages,
  resumeBasket,
  useCms,
  useOrders,
  useShoppingCart,
} from '@/features/ordering';
import { type CurrentTicket, usePayAndGo, useTickets } from '@/features/payments';
import { useCustomTheme } from '@/theme';

import { endOf, noticesOf } from './notices';

/** The table's bill, read anew whenever people come to the screen. */
function useBill(isFocused: boolean) {
  const { checkTicket } = useTickets();
  const { cleanStoreData } = usePayAndGo();
  const [ticket, setTicket] = useState<CurrentTicket | null>();
  const { isLoggedIn } = useUserSession();
  // Once more when a member leaves: the bill may have been theirs.
  useEffect(() => {
    if (isFocused) void checkTicket().then(open => setTicket(open ?? null));
  }, [isFocused, isLoggedIn, checkTicket]);
  const ceco = ticket?.ceco;
  const { load } = useLoad(
    ({ restaurants }, signal) => (ceco ? restaurants.getRestaurantById(ceco, signal) : undefined),
    [ceco],
  );
  return {
    isKnown: ticket !== undefined,
    bill: ticket ? { ...ticket, restaurant: dataOf(load)?.nombre } : undefined,
    /** A newer one may have been opened since. */
    endBill: async () => {
      const open = await checkTicket();
      setTicket(open ?? null);
      if (!open) cleanStoreData();
    },
  };
}

/** The restaurant whose QR code was read, until people leave it. */
function useVisit() {
  const menu = useMenuFiltersNew();
  const { handleMenuRefresh } = useMenuStandard();
  return {
    visited: useAppSelector(isQrReaderSelector) ? menu.restaurantSelected : undefined,
    endVisit: () => {
      menu.clearRestaurantIDData();
      menu.clearMenuData();
      void clearMenuData();
      void handleMenuRefresh({ updateMenu: true });
    },
  };
}

/**
 * The basket that was left. `isAwaited` while the one that the phone knows of is on its way; unset
 * until the phone has been asked.
 */
function useLeftBasket(isFocused: boolean) {
  const { isLoggedIn } = useUserSession();
  const { themeName } = useCustomTheme();
  const { shoppingCart } = useShoppingCart('shoppingCart');
  const dispatch = useAppDispatch();
  const [isAwaited, setIsAwaited] = useState<boolean>();

  useEffect(() => {
    if (!isFocused) return;
    const resume = async () => {
      const kept = await keptContext();
      setIsAwaited(!!kept && !isTooOld(kept.ON_CREATE, isLoggedIn, clock.now()));
      if (themeName) await dispatch(resumeBasket());
      setIsAwaited(false);
    };
    void resume();
  }, [isFocused, isLoggedIn, themeName, dispatch]);

  return { hasBasket: shoppingCart.length > 0, isAwaited };
}

/** How long the home waits for an order that was made elsewhere, so that it needn't make room later. */
const ORDERS_MS = 400;

/** Notices of the member's orders, in step with the orders themselves. */
function useOrderNotices(isFocused: boolean) {
  const { isLoggedIn } = useUserSession();
  const { getDataCustomer, orders, called } = useOrders();
  const { messagesCart, addMessageCart, removeMessageCart } = useShoppingCart('messagesCart');
  const { getCmsDataParam } = useCms();

  const dispatch = useAppDispatch();
  const [areKnown, setAreKnown] = useState(false);

  useEffect(() => {
    if (!isFocused) return;
    const read = async () => {
      if (isLoggedIn) {
        await unlessOver(dispatch(restoreCartMessages()));
        await Promise.race([getDataCustomer(), delay(ORDERS_MS)]);
      }
      setAreKnown(true);
    };
    void read();
  }, [isFocused, isLoggedIn, dispatch, getDataCustomer]);

  const follow = useEffectEvent(() => {
    const deliveryMethod = getCmsDataParam('shippingmethoddelivery');
    for (const order of orders.data) {
      const notice = noticeOf(order, deliveryMethod, clock.now());
      const held = messagesCart.find(({ id }) => id === order.order_no);
      if (!notice && held) removeMessageCart(held.id);
      if (notice && notice.title !== held?.title)
        addMessageCart(notice.type, notice.id, notice.createdOn, notice.message, notice.title);
    }
  });
  useEffect(() => {
    if (called) follow();
  }, [called, orders]);

  return { orders: messagesCart, endOrder: removeMessageCart, areKnown };
}

/** What is under way, right to the second. What is over ends when the screen is in front. */
export function useNotices() {
  const isFocused = useIsFocused();
  const { bill, endBill, isKnown } = useBill(isFocused);
  const { visited, endVisit } = useVisit();
  const { hasBasket, isAwaited } = useLeftBasket(isFocused);
  const { orders, endOrder, areKnown } = useOrderNotices(isFocused);

  const all = noticesOf({ visited, bill, hasBasket, orders });
  const lastEnd = usePresent(
    now => Math.max(0, ...all.map(endOf).filter(end => end <= now.getTime())),
    'second',
  );
  const end = useEffectEvent(() => {
    for (const notice of all.filter(candidate => endOf(candidate) <= lastEnd)) {
      if (notice.type === MESSAGE_ENUM.PAY_AND_GO) void endBill();
      else if (notice.type === MESSAGE_ENUM.UNIT) endVisit();
      else endOrder(notice.id);
    }
  });
  useEffect(() => {
    if (isFocused && lastEnd) end();
  }, [isFocused, lastEnd]);

  return {
    notices: all.filter(notice => endOf(notice) > lastEnd),
    isAwaited,
    /** All that can be told at once is there. */
    isKnown: isKnown && areKnown && isAwaited !== undefined,
  };
}
