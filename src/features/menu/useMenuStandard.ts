import { useMemo } from 'react';

import { getThemeIdByBrand } from '@/core/brands';
import { type AppThunk, useAppDispatch } from '@/core/store';
import { isConnected } from '@/platform/network';
import { getTheme, useCustomTheme } from '@/theme';

import { getBrandAvailabilityChannels, menuRequest } from './channels';
import { isSameBrand, needsMenu } from './refresh';
import { isVisitSelector } from './selectors';
import { clearMenu, clearRestaurantID, getServicesMenuThunk, setQrReader } from './slice';

const refresh =
  (updateMenu: boolean): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    // Who has been told of a missing connection isn't told again on each way home.
    if (getState().menus.error && !(await isConnected().catch(() => false))) return;
    // Read now, so that a menu cleared a moment ago counts as gone, and a brand left meanwhile as left.
    const { menus } = getState();
    const brand = getTheme(getState())?.brandTypeId;
    if (!brand) return;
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
  };

const leaveVisit = (): AppThunk<Promise<void>> => (dispatch, getState) => {
  const isVisit = isVisitSelector(getState());
  if (isVisit) dispatch(clearMenu());
  dispatch(clearRestaurantID());
  return dispatch(refresh(isVisit));
};

export function useMenuStandard() {
  const dispatch = useAppDispatch();
  const brand = useCustomTheme().theme;
  const operations = useMemo(
    () => ({
      /** Asks for the current brand's menu when the held one doesn't serve. Nothing waits for it. */
      handleMenuRefresh: ({ updateMenu = true }: { updateMenu?: boolean }) =>
        dispatch(refresh(updateMenu)),
      /** Back to the brand's own menu from that of a restaurant seen on the way. */
      leaveVisit: () => dispatch(leaveVisit()),
    }),
    [dispatch],
  );
  return {
    ...operations,
    getBrandAvailabilityChannels: getBrandAvailabilityChannels(brand?.brandTypeId),
    brandName: brand?.colors.name.toLowerCase() ?? 'kiro',
  };
}
