import { useCallback } from 'react';

import { isDorrelsEdition } from '@/core/config';
import { FAVORITE_BRAND, loadString, saveString } from '@/core/storage';
import { useAppDispatch, useAppStore } from '@/core/store';
import { initThemeAction, themeRecords } from '@/theme';

/**
 * Shows a guest the brand chosen before; a member's comes from the record. Answers whether one was
 * found. `afterLink`: the brand that a link has named stays.
 */
export function useGuestBrand() {
  const dispatch = useAppDispatch();
  const store = useAppStore();
  return useCallback(
    async ({ afterLink = false } = {}) => {
      const stored = await loadString(FAVORITE_BRAND);
      const known = !!stored && stored in themeRecords;
      const brand = known ? stored : isDorrelsEdition() ? 'Dorrels' : undefined;
      if (!brand || store.getState().user.isLoggedIn) return false;
      if (!known) void saveString(FAVORITE_BRAND, brand);
      if (!afterLink || !store.getState().configuration.theme) dispatch(initThemeAction(brand));
      return true;
    },
    [dispatch, store],
  );
}
