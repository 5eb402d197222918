import { Refusal } from '../../refusal';
import { type Store } from '../../seeds/stores';
import { type Shops } from '../../state';
import { storeMenuOf } from '../storeMenu';

type Option = { id: string | number; quantity?: number; subModifiers?: OptionGroup[] };
type OptionGroup = { items?: Option[] };

/** What is asked of the basket; the service prices it. */
export type WantedLine = {
  product_id: string;
  quantity: number;
  c_ard_qualifiers?: string;
  c_ard_masterID?: string;
};

/** Cents of one unit, and of each option that costs something. */
export type Prices = { base: number; options: { id: string; cents: number }[] };

const MOST = 99;

const optionsIn = (groups: OptionGroup[]): Option[] =>
  groups.flatMap(({ items = [] }) =>
    items.flatMap(item => [item, ...optionsIn(item.subModifiers ?? [])]),
  );

function chosenOptions(text = '[]'): Option[] {
  try {
    return optionsIn(JSON.parse(text) as OptionGroup[]);
  } catch {
    throw new Refusal(400, 'c_ard_qualifiers is no list of option groups');
  }
}

/** What a line costs at the restaurant today. One that it doesn't sell is refused. */
export function pricesOf(shops: Shops, store: Store, line: WantedLine): Prices {
  const { items } = storeMenuOf(shops, store);
  const priceOf = (id: string) => {
    const item = items[id];
    if (!item) throw new Refusal(400, `${store.nombre} doesn't sell ${id}`);
    return item.price;
  };
  if (!Number.isInteger(line.quantity) || line.quantity < 1 || line.quantity > MOST)
    throw new Refusal(400, `A line has 1 to ${MOST} units`);
  return {
    base: priceOf(line.product_id),
    options: chosenOptions(line.c_ard_qualifiers)
      .map(({ id, quantity = 1 }) => ({ id: String(id), cents: priceOf(String(id)) * quantity }))
      .filter(({ cents }) => cents),
  };
}
