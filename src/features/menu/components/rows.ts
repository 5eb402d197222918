import { CurrencyFormat } from '@/core/money';

import { ETipoCalificativo, type MenuProduct, type MenuSection } from '../model';

export type MenuRow =
  { type: 'title'; key: string; title: string } | { type: 'dish'; key: string; dish: MenuProduct };

/** Each category's title and dishes. Its sub-products stand in for its products. */
export const rowsOf = (sections: MenuSection[]): MenuRow[] =>
  sections.flatMap(({ id, name, product, subgroups }) => {
    const dishes = subgroups.length ? subgroups : product;
    if (!dishes.length) return [];
    return [
      { type: 'title', key: id, title: name } as const,
      ...dishes.map((dish, place) => ({ type: 'dish', key: `${id}-${place}`, dish }) as const),
    ];
  });

/** A choice without a price of its own costs what its dearest option does. */
export function listPrice({ PrecioVigente, TipoProducto, productModifiers = {} }: MenuProduct) {
  if (Number(PrecioVigente) > 0) return CurrencyFormat(PrecioVigente);
  if (TipoProducto !== 'O') return '';
  const prices = Object.values(productModifiers)
    .flat()
    .filter(option => option.TipoCalificativo === ETipoCalificativo.PRICE_FROM_PVP)
    .map(option => Number(option.PrecioVigente) || 0);
  return CurrencyFormat(Math.max(0, ...prices));
}
