/*
 * Gathers the menu state, its selectors and its actions into one object for screens. Reads come
 * from the store's menus slice, and the setters dispatch to that same slice, so every component
 * using the hook sees the same choice and keyword. The search isn't applied to the lists returned
 * here: callers pass their sections through applyQueryFilter.
 */
import { useCallback, useMemo } from 'react';

import { useAppDispatch, useAppSelector } from '@/core/store';

import type { MenuSection } from './model';
import { filterByProductLevel, transformMenuComponents, transformMenuOptions } from './options';
import { searchMenu } from './search';
import { productsSelector, sectionsSelector } from './selectors';
import {
  clearMenu,
  clearRestaurantID,
  type MenusState,
  setFilterByQuery,
  setQrReadOnly,
  setRestaurantID,
  setSelectedId,
} from './slice';

const STRIP_LENGTH = 10;

const named = ({ id, name }: MenuSection) => ({ id, name });

/** The held menu, and what people have chosen in it. In mode "slider" the product list is short. */
export function useMenuFiltersNew(mode: 'categories' | 'list' | 'slider' = 'list') {
  const dispatch = useAppDispatch();
  const menus = useAppSelector(state => state.menus);
  const sections = useAppSelector(sectionsSelector);
  const products = useAppSelector(productsSelector);
  const { selectedId } = menus;
  const { keyword } = menus.queryFilter;

  // Built once per dispatch, so the setters keep their identity between renders and can stand in
  // dependency lists.
  const actions = useMemo(
    () => ({
      // Section ids are object keys and thus strings; a number would never equal one in the strict
      // comparisons, so 12 becomes "12".
      setCategoryId: (id: string | number) => void dispatch(setSelectedId(String(id))),
      // Without a payload the selected id becomes undefined, which productsSelector takes as all
      // categories.
      clearCategoryId: () => void dispatch(setSelectedId()),
      filterByQuery: (query: MenusState['queryFilter']) => void dispatch(setFilterByQuery(query)),
      clearFilterByQuery: () => void dispatch(setFilterByQuery({ keyword: null, loading: false })),
      setQRRead: (read: boolean) => void dispatch(setQrReadOnly(read)),
      setUnitSelected: (restaurant: string) => void dispatch(setRestaurantID(restaurant)),
      clearMenuData: () => void dispatch(clearMenu()),
      clearRestaurantIDData: () => void dispatch(clearRestaurantID()),
    }),
    [dispatch],
  );

  // Only "slider" shortens the list: of 14 products it keeps the first 10. The other modes get the
  // selector's own array.
  const localData = useMemo(
    () => (mode === 'slider' ? products.slice(0, STRIP_LENGTH) : products),
    [mode, products],
  );
  const categories = useMemo(() => sections.map(named), [sections]);

  // getFilterById gives a list, empty while no category is chosen. For a null or empty keyword
  // applyQueryFilter returns the very list it was given.
  return {
    ...actions,
    localData,
    getDataForList: sections,
    categories: useCallback(() => categories, [categories]),
    getFirstCategory: categories[0],
    getFirstFilter: useCallback(() => categories[0], [categories]),
    getFilterById: useCallback(
      () => categories.filter(({ id }) => id === selectedId),
      [categories, selectedId],
    ),
    selectedCategoryId: selectedId,
    // Whoever shows a menu that nobody has asked for yet is about to.
    isLoading: menus.loading || !(menus.data || menus.error),
    hasError: !!menus.error,
    restaurantSelected: menus.data?.restaurant,
    queryFilter: keyword,
    queryFilterIsLoading: menus.queryFilter.loading,
    qrRead: menus.qrReadOnly,
    unitSelected: menus.unitSelected,
    menuBrand: menus.data?.brand,
    applyQueryFilter: useCallback(
      (list: MenuSection[]) => (keyword ? searchMenu(list, keyword) : list),
      [keyword],
    ),
    filterByProductLevel,
    transformMenuComponents,
    transformMenuOptions,
  };
}
