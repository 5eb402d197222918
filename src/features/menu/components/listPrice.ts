import { CurrencyFormat } from '@/core/money';

import { ETipoCalificativo, type MenuProduct } from '../model';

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
