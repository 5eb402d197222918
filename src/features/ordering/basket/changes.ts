import { centsToEuros, eurosToCents } from '@/core/money';

import type { BasketPrice, EcommerceBasketItem } from '../commerce';

/** What people have done to the lines and the commerce service has not answered yet. */
export type LineChange =
  | { id: string; added: EcommerceBasketItem[] }
  /** The quantity 0 removes the line. */
  | { id: string; item_id: string; quantity: number; c_ard_qualifiers?: string };

/** A line's price with what its options cost and what is taken off it, in cents. */
export const centsOf = ({ price = 0, price_adjustments = [] }: EcommerceBasketItem): number =>
  price_adjustments.reduce((sum, { price: more }) => sum + eurosToCents(more), eurosToCents(price));

/** How many products the lines hold. */
export const unitsOf = (lines: { quantity: number }[] = []) =>
  lines.reduce((units, { quantity }) => units + quantity, 0);

const sum = (lines: EcommerceBasketItem[]) =>
  lines.reduce((cents, line) => cents + centsOf(line), 0);

function resized(line: EcommerceBasketItem, quantity: number): EcommerceBasketItem {
  const scaled = (euros: number) =>
    centsToEuros(Math.round((eurosToCents(euros) * quantity) / line.quantity));
  return {
    ...line,
    quantity,
    price: scaled(line.price ?? 0),
    price_adjustments: line.price_adjustments?.map(adjustment => ({
      ...adjustment,
      price: scaled(adjustment.price),
    })),
  };
}

/** The lines as people left them. */
export const withChanges = (
  lines: EcommerceBasketItem[],
  changes: LineChange[],
): EcommerceBasketItem[] =>
  changes.reduce((shown, change) => {
    if ('added' in change) return [...shown, ...change.added];
    return shown.flatMap(line => {
      if (line.item_id !== change.item_id) return line;
      if (!change.quantity) return [];
      const { c_ard_qualifiers = line.c_ard_qualifiers } = change;
      return { ...resized(line, change.quantity), c_ard_qualifiers };
    });
  }, lines);

/** What the basket will cost with `shown` in place of the lines that it was priced with. */
export function repriced(
  price: BasketPrice,
  lines: EcommerceBasketItem[],
  shown: EcommerceBasketItem[],
): BasketPrice {
  const more = sum(shown) - sum(lines);
  const raised = (euros: number) => centsToEuros(Math.max(0, eurosToCents(euros) + more));
  return {
    order_total: raised(price.order_total),
    product_sub_total: raised(price.product_sub_total),
    product_total: raised(price.product_total),
  };
}
