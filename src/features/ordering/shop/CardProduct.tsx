/*
 * Draws a menu product or a nested category as the same dish card, and hands the whole item back
 * on a press.
 */
import { memo } from 'react';

import { DishCard } from '@/Components/Organisms/DishList';
import { centsToEuros, CurrencyFormat } from '@/core/money';

import { usePictures } from '../dish/pictures';
import { nameOf } from '../store/lists';
import type { StoreCategory, StoreMenuItem } from '../store/service';

interface CardProductProps<Item> {
  item: Item;
  /** Units in the basket. */
  quantity?: number;
  onPress: (item: Item) => void;
}

/** A product of the store's menu, or a category inside another one. */
function Card<Item extends StoreMenuItem | StoreCategory>({
  item,
  quantity,
  onPress,
}: CardProductProps<Item>) {
  const { inList } = usePictures();
  // A category is read through the product's optional fields; a missing price counts as 0 cents.
  const { description, price, image_url }: Partial<StoreMenuItem> = item;
  return (
    <DishCard
      title={nameOf(item)}
      titleLines={2}
      description={description?.translations?.es?.trim()}
      price={CurrencyFormat(centsToEuros(price ?? 0))}
      picture={inList(image_url)}
      count={quantity}
      onPress={() => onPress(item)}
    />
  );
}

/**
 * memo drops the type parameter, so the cast restores it. Its shallow comparison needs a stable
 * onPress to skip renders.
 */
export const CardProduct = memo(Card) as typeof Card;
