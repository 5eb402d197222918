/*
 * Turns basket lines into the product entries of analytics events, taking the chosen options out
 * of each line's JSON text to list and price them.
 */
import { chosenModifiers } from '../basket';

interface ProductLine {
  id?: string;
  title?: { translations?: { es?: string } };
  /** In euros, as is `price`. */
  base_price?: number;
  price?: number;
  quantity?: number;
  c_ard_qualifiers?: string | null;
}

export interface AnalyticsProduct {
  item_brand: string;
  item_id: string;
  item_name: string;
  price: number;
  quantity: number;
  totalAmount: number;
  additional: { id: string | number; price: number; quantity?: number; type?: string }[];
}

// Plastic bags
const UNCOUNTED = ['MOD%%32', '32'];

/** Basket lines as events tell of them. */
export const analyticsProducts = (theme: string, lines: ProductLine[] = []): AnalyticsProduct[] =>
  lines.map(line => {
    const quantity = line.quantity ?? 1;
    // Missing or unreadable option text gives an empty list, so the total is then just the line's
    // price.
    const additional = chosenModifiers(line)
      .flatMap(group => group.items ?? [])
      .map(({ id, price, quantity: count, type }) => ({ id, price, quantity: count, type }));
    // Options are priced per unit, while `line.price` is added once: price 10, quantity 2 and an
    // option at 1.5 give 10 + 1.5 × 2 = 13.
    const extras = additional
      .filter(({ id }) => !UNCOUNTED.includes(String(id)))
      .reduce((sum, { price }) => sum + price, 0);
    return {
      item_brand: theme.toUpperCase(),
      item_id: line.id ?? '',
      item_name: line.title?.translations?.es?.trim() ?? '',
      price: line.base_price ?? 0,
      quantity,
      totalAmount: (line.price ?? 0) + extras * quantity,
      additional,
    };
  });
