import { useMemo, useState } from 'react';

import { getThemeNameById } from '@/core/brands';
import { useRenewal } from '@/core/clock/present';
import { useFeatureFlags } from '@/core/featureFlags';
import { FlowType } from '@/core/ordering/flowType';
import { isOver, useAppDispatch, useAppSelector, useAppStore } from '@/core/store';
import { usePromos } from '@/features/club';
import type { RestaurantRecord } from '@/features/restaurants';
import { themeNamed } from '@/theme';

import { showGenericError } from './dialog';
import { categoriesOf, menuSelectedOf, type MenuSection, sectionOf } from './lists';
import {
  getMenuByStoreIdThunk,
  openStore,
  readNextMenuThunk,
  setFlowType,
  setPaymentAttemps,
  setSelectedCategory,
  shopOfMenu,
  turnStoreMenuThunk,
} from './slice';
import { useShownStore } from './shown';
import { useWayOn } from './useWayOn';

/** Take-away, delivery, or neither, for what is on show; and what is known of the order on its way to be paid. */
export function useTAD() {
  const dispatch = useAppDispatch();
  const store = useAppStore();
  const flowType = useShownStore(shop => shop.flowType);
  const paymentAttemps = useAppSelector(state => state.deliveryTakeaway.paymentAttemps);
  const actions = useMemo(
    () => ({
      /** What people look for from now on. An open basket keeps its own service. */
      onSetFlowType: (type: FlowType) => void dispatch(setFlowType(type)),
      addPaymentAttemps: (count = 1) => {
        const before = store.getState().deliveryTakeaway.paymentAttemps;
        dispatch(setPaymentAttemps(before + count));
      },
      resetPaymentAttemps: () => void dispatch(setPaymentAttemps(0)),
    }),
    [dispatch, store],
  );
  return { flowType, paymentAttemps, ...actions };
}

/** The member's coupons for the order at hand. */
export function useOrderPromos() {
  const { flowType } = useTAD();
  const brand = themeNamed(getThemeNameById(useShownStore(shop => shop.restaurantGU?.marca)));
  return usePromos(flowType === FlowType.DELIVERY ? 'Delivery' : 'Take-Away', brand?.brandTypeId);
}

/** Whether people are ordering, rather than looking at what was ordered. */
export function useIsOrdering() {
  const { deliveryFlag, takeAwayFlag } = useFeatureFlags();
  const { flowType } = useTAD();
  return flowType !== FlowType.EMPTY && (deliveryFlag.enable || takeAwayFlag.enable);
}

/** The restaurant that people order from, and its menu. */
export function useTakeaway() {
  const dispatch = useAppDispatch();
  const store = useAppStore();
  const onValidateGeolocation = useWayOn();
  const actions = useMemo(
    () => ({
      /** Asks again for the menu on show. */
      getMenuByStoreId: async (storeId: string) => {
        const { flowType: channel } = shopOfMenu(store.getState());
        const outcome = await dispatch(getMenuByStoreIdThunk({ storeId, channel }));
        if ('error' in outcome && !isOver(outcome.error)) await dispatch(showGenericError());
      },
      /**
       * Gives the way to show what a restaurant sells to take away. Nothing when that can't be had, which
       * those hear who still wait.
       */
      readStore: async (restaurantGU: RestaurantRecord, isAwaited: () => boolean) => {
        const flowType = FlowType.TAKE_AWAY;
        const storeId = restaurantGU.centroCostosSap ?? '';
        const outcome = await dispatch(readNextMenuThunk({ storeId, channel: flowType }));
        if (!readNextMenuThunk.fulfilled.match(outcome)) {
          if (!isOver(outcome.error) && isAwaited()) await dispatch(showGenericError());
          return undefined;
        }
        const menu = outcome.payload;
        return () => void dispatch(openStore({ restaurantGU, flowType, menu }));
      },
    }),
    [dispatch, store],
  );
  return {
    onValidateGeolocation,
    ...actions,
    restaurantGU: useShownStore(shop => shop.restaurantGU),
    error: !!useShownStore(shop => shop.error),
    loadingMenu: !!useShownStore(shop => shop.isLoading),
  };
}

/** Keeps the restaurant's menu to what is sold at this hour. */
export function useMenuOfTheMoment() {
  const dispatch = useAppDispatch();
  const { menu, restaurantId, menuService } = useAppSelector(state => state.deliveryTakeaway);
  useRenewal(menu?.until, () => {
    if (restaurantId && menuService)
      void dispatch(turnStoreMenuThunk({ storeId: restaurantId, channel: menuService }));
  });
}

/** The menu as it is listed to order from. */
export function useRestaurant() {
  const dispatch = useAppDispatch();
  const menu = useShownStore(shop => shop.menu);
  const selectedCategoryId = useShownStore(shop => shop.selectedCategoryId);
  const [found, setDataFiltered] = useState<MenuSection[]>();

  const lists = useMemo(() => {
    const categories = categoriesOf(menu);
    const menuSelected = menuSelectedOf(menu);
    const selectedCategory = menuSelected?.categories?.[selectedCategoryId ?? ''];
    const shown = selectedCategory ? [selectedCategory] : categories;
    return { categories, menuSelected, selectedCategory, products: shown.map(sectionOf) };
  }, [menu, selectedCategoryId]);

  const actions = useMemo(
    () => ({
      onSetSelectedCategory: (id: string) => void dispatch(setSelectedCategory(id)),
      clearSelectedCategory: () => void dispatch(setSelectedCategory()),
      /** Back from what was found to the chosen category, or to all of them. */
      getProductsList: () => setDataFiltered(undefined),
    }),
    [dispatch],
  );

  const { products, ...chosen } = lists;
  return {
    menu,
    items: menu?.items,
    restaurantGU: useShownStore(shop => shop.restaurantGU),
    restaurantId: useShownStore(shop => shop.restaurantId),
    loading: !!useShownStore(shop => shop.isLoading),
    ...chosen,
    dataFiltered: found ?? products,
    setDataFiltered,
    ...actions,
  };
}
