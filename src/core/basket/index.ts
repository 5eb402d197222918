import { readMadrid } from '../dates';
import { centsToEuros, eurosToCents } from '../money';

export interface BasketModifier {
  id: string | number;
  /** In euros. */
  price: number;
  type?: string;
  quantity?: number;
  subModifiers?: BasketModifierGroup[];
}

export interface BasketModifierGroup {
  groupId?: string | number;
  items: BasketModifier[];
}

/** A basket line's chosen options, which the basket service keeps as JSON text. */
export function chosenModifiers(line: { c_ard_qualifiers?: string | null }): BasketModifierGroup[] {
  try {
    const groups: unknown = JSON.parse(line.c_ard_qualifiers || '[]');
    return Array.isArray(groups) ? (groups as BasketModifierGroup[]) : [];
  } catch {
    return [];
  }
}

interface PricedLine {
  quantity: number;
  c_ard_qualifiers?: string | null;
}

/** What the plastic bags chosen as options add to a basket: one of each for every unit. */
export function getTotalCostPlastic(lines: PricedLine[], plasticIds: (string | number)[]): number {
  const ids = new Set(plasticIds.map(String));
  const cost = (groups: BasketModifierGroup[]): number =>
    groups
      .flatMap(group => group.items ?? [])
      .reduce(
        (cents, item) =>
          cents +
          (ids.has(String(item.id)) ? eurosToCents(item.price) : 0) +
          cost(item.subModifiers ?? []),
        0,
      );
  return centsToEuros(
    lines.reduce((cents, line) => cents + cost(chosenModifiers(line)) * line.quantity, 0),
  );
}

interface TimedItem {
  visibility_info?: { start_time?: string; end_time?: string };
}

/** Whether a store-menu item is on offer now. `today` is "DD/MM/YYYY". */
export function filterValidDate(item: TimedItem, now: Date, today: string): boolean {
  const { start_time: start, end_time: end } = item.visibility_info ?? {};
  if (!start || !end) return true;
  const at = (time: string) => readMadrid(`${today} ${time}`, 'DD/MM/YYYY HH:mm:ss').valueOf();
  return at(start) <= now.getTime() && now.getTime() <= at(end);
}

const CARD_BRANDS: Record<string, string> = {
  MASTERCARD: 'Master Card',
  'AMERICAN EXPRESS': 'Amex',
};

/** The card brand as the basket service calls it. */
export const getCardBrandTAD = (brand?: string): string => CARD_BRANDS[brand ?? ''] ?? 'Visa';
