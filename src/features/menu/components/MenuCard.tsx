/*
 * Maps a dish to the texts, price and picture of a card, falling back to the long name or full
 * picture where the short one is empty.
 */
import { memo } from 'react';

import { DishCard } from '@/Components/Organisms/DishList';

import type { MenuProduct } from '../model';
import { listPrice } from './listPrice';

interface MenuCardProps {
  dish: MenuProduct;
  /**
   * Needs a stable function, or memo won't spare any redraw.
   */
  onPress: (dish: MenuProduct) => void;
}

/** A dish of the menu in its list. */
export const MenuCard = memo(({ dish, onPress }: MenuCardProps) => (
  <DishCard
    title={dish.DesCorta?.es?.trim() || dish.DesProducto?.es?.trim() || ''}
    description={dish.Observaciones?.es?.replace(/[\r\n]+/g, ' ').trim()}
    price={listPrice(dish)}
    picture={dish.PreviewImagen || dish.Imagen}
    onPress={() => onPress(dish)}
  />
));
MenuCard.displayName = 'MenuCard';
