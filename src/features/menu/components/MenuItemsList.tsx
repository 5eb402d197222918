/*
 * Turns the menu's sections into those of the generic dish list and draws each dish as a MenuCard.
 * The header, tools, footer and empty parts are handed on untouched.
 */
import { type ComponentProps, useCallback, useMemo } from 'react';

import { DishList } from '@/Components/Organisms/DishList';

import type { MenuProduct, MenuSection } from '../model';
import { MenuCard } from './MenuCard';

interface MenuItemsListProps extends Pick<
  ComponentProps<typeof DishList>,
  'header' | 'tools' | 'footer' | 'empty'
> {
  data: MenuSection[];
  handleDetailView: (dish: MenuProduct) => void;
}

/** The menu's dishes by category. A category's sub-products stand in for its products. */
export function MenuItemsList({ data, handleDetailView, ...around }: MenuItemsListProps) {
  const sections = useMemo(
    () =>
      data.map(({ id, name, product, subgroups }) => ({
        key: id,
        title: name,
        dishes: subgroups.length ? subgroups : product,
      })),
    [data],
  );
  // Stays the same function while handleDetailView does, so the caller should keep that one stable
  // too.
  const renderDish = useCallback(
    (dish: MenuProduct) => <MenuCard dish={dish} onPress={handleDetailView} />,
    [handleDetailView],
  );
  return <DishList sections={sections} renderDish={renderDish} {...around} />;
}
