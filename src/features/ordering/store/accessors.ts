import { useMemo, useState } from 'react';

import { useRenewal } from '@/core/clock/present';
import { useFeatureFlags } from '@/core/featureFlags';
import { FlowType } from '@/core/ordering/flowType';
import { FLOW_TYPE, save } from '@/core/storage';
import {
  isOver,
  type RootState,
  useAppDispatch,
  useAppSelector,
  useAppStore,
  useValues,
} from '@/core/store';
import { usePromos } from '@/features/club';
import type { RestaurantRecord } from '@/features/restaurants';

import { showGenericError } from './dialog';
import { categoriesOf, menuSelectedOf, type MenuSection, sectionOf } from './lists';
import {
  getMenuByStoreIdThunk,
  openStore,
  readNextMenuThunk,
  setFlowType,
  setPaymentAttemps,
  setSelectedCategory,
  turnStoreMenuThunk,
} from './slice';
import { useWayOn } from './useWayOn';

/** Take-away, delivery, or neither; and what is known of the order on its way to be paid. */
export function useTAD() {
  const dispatch = useAppDispatch();
  const store = useAppStore();
  const flowType = useAppSelector(state => state.deliveryTakeaway.flowType);
  const paymentAttemps = useAppSelector(state => state.deliveryTakeaway.paymentAttemps);
  const actions = useMemo(
    () => ({
      onSetFlowType: (type: FlowType) => {
        void save(FLOW_TYPE, type);
        dispatch(setFlowType(type));
      },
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
export const useOrderPromos = () =>
  usePromos(useTAD().flowType === FlowType.DELIVERY ? 'Delivery' : 'Take-Away');

/** Whether people are ordering, rather than looking at what was ordered. */
export function useIsOrdering() {
  const { deliveryFlag, takeAwayFlag } = useFeatureFlags();
  const { flowType } = useTAD();
  return flowType !== FlowType.EMPTY && (deliveryFlag.enable || takeAwayFlag.enable);
}

const orderPlace = {
  restaurantGU: ({ deliveryTakeaway }: RootState) => deliveryTakeaway.restaurantGU,
  menu: ({ deliveryTakeaway }: RootState) => deliveryTakeaway.menu,
  error: ({ deliveryTakeaway }: RootState) => deliveryTakeaway.error,
  loadingMenu: ({ deliveryTakeaway }: RootState) => deliveryTakeaway.isLoading,
};

/** The restaurant that people order from, and its menu. */
export function useTakeaway() {
  const dispatch = useAppDispatch();
  const store = useAppStore();
  const onValidateGeolocation = useWayOn();
  const actions = useMemo(
    () => ({
      getMenuByStoreId: async (storeId: string) => {
        const channel = store.getState().deliveryTakeaway.flowType;
        const outcome = await dispatch(getMenuByStoreIdThunk({ storeId, channel }));
        if ('error' in outcome && !isOver(outcome.error)) await dispatch(showGenericError());
      },
      /**
       * Gives the way to show another restaurant with its menu. Nothing when that can't be had, which
       * those hear who still wait.
       */
      readStore: async (restaurant: RestaurantRecord, isAwaited: () => boolean) => {
        const channel = store.getState().deliveryTakeaway.flowType;
        const storeId = restaurant.centroCostosSap ?? '';
        const outcome = await dispatch(readNextMenuThunk({ storeId, channel }));
        if (!readNextMenuThunk.fulfilled.match(outcome)) {
          if (!isOver(outcome.error) && isAwaited()) await dispatch(showGenericError());
          return undefined;
        }
        const menu = outcome.payload;
        return () => void dispatch(openStore({ restaurant, channel, menu }));
      },
    }),
    [dispatch, store],
  );
  return { onValidateGeolocation, ...actions, ...useValues(orderPlace) };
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
  const state = useAppSelector(({ deliveryTakeaway }) => deliveryTakeaway);
  const { menu, selectedCategoryId, restaurantGU, restaurantId, isLoading } = state;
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
    restaurantGU,
    restaurantId,
    loading: isLoading,
    ...chosen,
    dataFiltered: found ?? products,
    setDataFiltered,
    ...actions,
  };
}
