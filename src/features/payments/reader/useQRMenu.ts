/*
 * Turns the text of a menu code into an open menu: it takes the restaurant from the query and the
 * brand from the text, switches the theme if the brand differs, loads the menu and then navigates.
 * It resolves to a message only when restaurant or brand is missing; undefined means that the
 * caller has nothing to show.
 */
import { getBrandIdByUrlMatch, getThemeNameByAbbreviation } from '@/core/brands';
import { SCREEN_NAMES, useNavigation, useWaitHere } from '@/core/navigation';
import { useAppDispatch } from '@/core/store';
import { getServicesMenuThunk, menuRequest, setQrReader, useMenuFiltersNew } from '@/features/menu';
import { useCustomTheme } from '@/theme';

import { parameterOf } from './codes';
import { NO_RESTAURANT, type ReaderMessage } from './messages';

/** Opens the carta of the restaurant whose code was read, or tells why not. */
export function useQRMenu() {
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  const waitHere = useWaitHere();
  const { theme, setTheme } = useCustomTheme();
  const { setUnitSelected, setQRRead } = useMenuFiltersNew();

  const handleQRMenu = async (text: string): Promise<ReaderMessage | undefined> => {
    const restaurant = parameterOf(text, 'restaurant');
    const { id: brandId, alias: brand } = getBrandIdByUrlMatch(text);
    dispatch(setQrReader(true));
    if (!restaurant || !brand) return NO_RESTAURANT;
    if (theme?.brandTypeId !== brand) {
      setTheme(getThemeNameByAbbreviation(brand));
      setUnitSelected(restaurant);
      setQRRead(true);
    }
    // Taken before the load, so that whoever leaves the reader in the meantime isn't pulled to the
    // menu afterwards.
    const isAwaited = waitHere();
    const menu = await dispatch(
      getServicesMenuThunk(
        menuRequest({
          restaurant,
          brand,
          brandId,
        }),
      ),
    );
    // A menu that can't be had leads home by itself.
    if (!getServicesMenuThunk.fulfilled.match(menu) || !isAwaited()) return undefined;
    // Where no menu is in the stack yet, the new one takes the reader's place, so that going back
    // doesn't lead to the camera again.
    const isOpen = navigation.getState().routes.some(({ name }) => name === SCREEN_NAMES.MENU);
    const place = { line: brand, restaurant };
    if (isOpen) navigation.navigate(SCREEN_NAMES.MENU, place);
    else navigation.replace(SCREEN_NAMES.MENU, place);
    return undefined;
  };
  return { handleQRMenu };
}
