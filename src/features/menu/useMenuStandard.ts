import { useCallback } from 'react';

import { useAppDispatch, useAppStore } from '@/core/store';
import { useCustomTheme } from '@/theme';

import { needsMenu } from './refresh';
import { getServicesMenuThunk, setQrReader } from './slice';

export function useMenuStandard() {
  const dispatch = useAppDispatch();
  const store = useAppStore();
  const brand = useCustomTheme().theme?.brandTypeId;
  /** Asks for the current brand's menu when the held one doesn't serve. Nothing waits for it. */
  const handleMenuRefresh = useCallback(
    ({ updateMenu = true }: { updateMenu?: boolean }) => {
      // Read now, so that a menu cleared a moment ago counts as gone.
      if (!brand || !needsMenu(store.getState().menus.data, brand, updateMenu)) return;
      dispatch(setQrReader(false));
      void dispatch(getServicesMenuThunk({ brand }));
    },
    [brand, dispatch, store],
  );
  return { handleMenuRefresh };
}
