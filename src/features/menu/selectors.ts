import { createSelector } from '@reduxjs/toolkit';

import type { RootState } from '@/core/store';

import type { MenuCategoryEntry, MenuProduct, MenuSection } from './model';

const NONE: MenuCategoryEntry[] = [];

export const menuSelector = ({ menus }: RootState) => menus.data;
export const categoriesSelector = (state: RootState) => menuSelector(state)?.categories ?? NONE;
export const restaurantSelector = (state: RootState) => menuSelector(state)?.restaurant;
export const isQrReaderSelector = ({ menus }: RootState) => menus.isQrReader;
export const loadingSelector = ({ menus }: RootState) => menus.loading;

/** The menu held or on its way is a restaurant's, and no code was read for it. */
export const isVisitSelector = ({ menus }: RootState) =>
  !menus.isQrReader && menus.request?.restaurant !== undefined;

/** The categories as lists show them, in menu order. */
export const sectionsSelector = createSelector(categoriesSelector, categories =>
  categories.flatMap(entry =>
    Object.entries(entry).map(([id, { category, products, subgroups }]): MenuSection => ({
      id,
      name: category,
      product: products,
      subgroups,
    })),
  ),
);

/** The dishes of the chosen category, or of all: each category's products, else its sub-products. */
export const productsSelector = createSelector(
  sectionsSelector,
  ({ menus }: RootState) => menus.selectedId,
  (sections, selectedId): MenuProduct[] =>
    sections
      .filter(({ id }) => selectedId === undefined || id === selectedId)
      .flatMap(({ product, subgroups }) => (product.length ? product : subgroups)),
);
