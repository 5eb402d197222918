import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';

import { getThemeIdByBrand } from '@/core/brands';
import { useAppDispatch, useAppSelector } from '@/core/store';

import { menuRequest } from './channels';
import { getServicesMenuThunk, setQrReader } from './slice';

/**
 * Sees to it that the menu which the app holds is the restaurant's, for as long as the calling screen
 * is in front. Until `isOwn`, the one that is held belongs to somebody else.
 */
export function useMenuOf(line = '', restaurant?: string) {
  const dispatch = useAppDispatch();
  const isOwn = useAppSelector(
    ({ menus: { request } }) => request?.brand === line && request.restaurant === restaurant,
  );
  const ask = useCallback(() => {
    const brandId = getThemeIdByBrand(line);
    if (!brandId || !restaurant) return;
    dispatch(setQrReader(false));
    void dispatch(getServicesMenuThunk(menuRequest({ brand: line, brandId, restaurant })));
  }, [dispatch, line, restaurant]);
  useFocusEffect(
    useCallback(() => {
      if (!isOwn) ask();
    }, [isOwn, ask]),
  );
  return { isOwn, ask };
}
