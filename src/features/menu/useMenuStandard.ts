import { useCallback } from 'react';

import { getThemeIdByBrand } from '@/core/brands';
import { useAppDispatch, useAppStore } from '@/core/store';
import { isConnected } from '@/platform/network';
import { useCustomTheme } from '@/theme';

import { getBrandAvailabilityChannels, menuRequest } from './channels';
import { isSameBrand, needsMenu } from './refresh';
import { getServicesMenuThunk, setQrReader } from './slice';

export function useMenuStandard() {
  const dispatch = useAppDispatch();
  const store = useAppStore();
  const { theme } = useCustomTheme();
  const brand = theme?.brandTypeId;
  /** Asks for the current brand's menu when the held one doesn't serve. Nothing waits for it. */
  const handleMenuRefresh = useCallback(
    async ({ updateMenu = true }: { updateMenu?: boolean }) => {
      if (!brand) return;
      // Who has been told of a missing connection isn't told again on each way home.
      if (store.getState().menus.error && !(await isConnected().catch(() => false))) return;
      // Read now, so that a menu cleared a moment ago counts as gone.
      const { menus } = store.getState();
      const brandId = getThemeIdByBrand(brand);
      if (!needsMenu(menus, { brand, brandId, updateMenu })) return;
      dispatch(setQrReader(false));
      const { unitSelected } = menus;
      void dispatch(
        getServicesMenuThunk(
          menuRequest({
            brand,
            brandId,
            restaurant: isSameBrand(unitSelected.brandId, brandId)
              ? unitSelected.IdTienda
              : undefined,
          }),
        ),
      );
    },
    [brand, dispatch, store],
  );
  return {
    handleMenuRefresh,
    getBrandAvailabilityChannels: getBrandAvailabilityChannels(brand),
    brandName: theme?.colors.name.toLowerCase() ?? 'kiro',
  };
}
