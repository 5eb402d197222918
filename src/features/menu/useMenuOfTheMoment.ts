import { useRenewal } from '@/core/clock/present';
import { useAppDispatch, useAppSelector } from '@/core/store';

import { renewShown, turnMenuThunk } from './slice';

/** Keeps the menu that the app holds to what is served at this hour. */
export function useMenuOfTheMoment() {
  const dispatch = useAppDispatch();
  const until = useAppSelector(({ menus }) => menus.data?.until);
  useRenewal(until, () => dispatch(renewShown(turnMenuThunk)));
}
