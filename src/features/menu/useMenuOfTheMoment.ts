import { clock } from '@/core/clock';
import { useRenewal } from '@/core/clock/present';
import { useAppDispatch, useAppSelector, useAppStore } from '@/core/store';

import { turnMenuThunk } from './slice';

/** Keeps the menu that the app holds to what is served at this hour. */
export function useMenuOfTheMoment() {
  const dispatch = useAppDispatch();
  const store = useAppStore();
  const until = useAppSelector(({ menus }) => menus.data?.until);
  useRenewal(until, () => {
    const { request, data } = store.getState().menus;
    const readOn = data?.restaurant?.consultinOn ?? clock.now().toISOString();
    if (request) void dispatch(turnMenuThunk({ request, readOn }));
  });
}
