/*
 * Looks up prices and formats them. A shown price is a text with two decimals, or the number 0
 * where there is nothing worth showing.
 */
import type { MenuPriceRow } from '../lists';
import { ETipoCalificativo as Kind, type MenuQualifier, type ShownPrice } from '../model';

/** A restaurant's prices by article. */
export type MenuPriceMap = Map<string, MenuPriceRow>;

/**
 * Missing or unreadable amounts become "0.00", and 3.5 becomes "3.50".
 */
export const shownPrice = (euros = 0) => (Number(euros) || 0).toFixed(2);

/** A price of 0 is worth showing to nobody. */
const orNone = (euros?: number): ShownPrice => (Number(euros) ? shownPrice(euros) : 0);

export const priceOf = (prices: MenuPriceMap, article: string) => prices.get(article)?.PVP;

/** What an option costs, by its kind. */
export function optionPrice(
  { IdCalificativo, TipoCalificativo, PVPIncremento }: MenuQualifier,
  prices: MenuPriceMap,
): ShownPrice | undefined {
  const own = priceOf(prices, IdCalificativo);
  switch (TipoCalificativo) {
    case Kind.PRICE_FROM_DETAIL_PVP1:
    case Kind.PRICE_FROM_DETAIL_PVP2:
    case Kind.PRICE_FROM_DETAIL_PVP3:
      return shownPrice(PVPIncremento);
    case Kind.PRICE_FROM_PVP_AND_DETAIL_PVP:
      // A missing part counts as 0: an increment of 0.5 on a price of 2 gives "2.50", and without
      // a price "0.50".
      return shownPrice(Number(PVPIncremento ?? 0) + Number(own ?? 0));
    case Kind.PRICE_FROM_PVP:
      return orNone(own);
    default:
      return undefined;
  }
}
