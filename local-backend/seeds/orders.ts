/*
 * Expands a short table of past orders into the commerce service's full starting state. Each row
 * names a member, a store and product quantities; the store is looked up in the given shops and
 * each basket line is built from it, so the shops must be ready before this runs. A row's place in
 * the table sets its order number and the ids made for it, and its age is taken from the clock at
 * the time of the call.
 */
import { type Basket, newLine, storeOf } from '../services/commerce/baskets';
import { type Commerce, type Customer, type Order } from '../services/commerce/orders';
import { type Shops } from '../state';
import { ACCOUNTS } from './accounts';

/**
 * In milliseconds, to match Date.now(). The newest order is a tenth of this old, which is six
 * minutes.
 */
const HOUR = 60 * 60_000;
const DAY = 24 * HOUR;

type Known = {
  /** Of the member's e-mail address. */
  name: 'ana' | 'gema';
  /**
   * Stored as given and not checked against the store, so both must be kept in step by hand.
   */
  brand: string;
  store: string;
  /** How long ago it was placed. */
  ago: number;
  /** Product ids, and how many of each. */
  products: Record<string, number>;
  /** Brought to the member, rather than picked up. */
  isDelivery?: boolean;
  /**
   * Left undefined, not false, on orders that weren't cancelled.
   */
  isCancelled?: boolean;
  note?: string;
};

/** The newest first. */
const ORDERS: Known[] = [
  {
    name: 'ana',
    brand: 'KR',
    store: '1001',
    ago: HOUR / 10,
    isDelivery: true,
    products: { 101: 2, 304: 1 },
    note: 'El timbre no funciona: por favor, llamad al llegar.',
  },
  { name: 'ana', brand: 'KR', store: '1002', ago: 3 * DAY, products: { 100: 1, 301: 1 } },
  { name: 'ana', brand: 'PL', store: '3001', ago: 9 * DAY, products: { 510: 1, 514: 1 } },
  {
    name: 'ana',
    brand: 'KR',
    store: '1001',
    ago: 12 * DAY,
    isCancelled: true,
    products: { 104: 1 },
  },
  { name: 'ana', brand: 'DS', store: '2001', ago: 20 * DAY, products: { 440: 2 } },
  {
    name: 'gema',
    brand: 'QT',
    store: '4001',
    ago: 2 * DAY,
    isDelivery: true,
    products: { 601: 1 },
  },
];

/**
 * One object serves as shipping and billing address of each seeded order, pickups included.
 * Editing it in place through one basket would change them all.
 */
const HOME = {
  first_name: 'Ana María',
  last_name: 'López',
  address1: 'Calle Mayor, 1, 28013 Madrid, España',
  c_streetNo: '1',
  city: 'Madrid',
  country_code: 'ES',
  postal_code: '28013',
  state_code: 'MD',
};

/**
 * The index counts within the filtered accounts, not in ACCOUNTS. Lookups by position below need
 * ana's account to come before gema's.
 */
const customers = ACCOUNTS.filter(({ email }) => /^(ana|gema)@/.test(email)).map(
  ({ sub }, i): Customer => ({ id: `c0ffee00-0000-4000-8000-00000000000${i}`, no: `000${i}`, sub }),
);

function orderOf(shops: Shops, known: Known, i: number): Order {
  const store = storeOf(shops, known.store);
  const placed = Date.now() - known.ago;
  // Position 0 is ana and 1 is gema. If the account is absent, the order is left without an owner
  // instead of failing.
  const owner = customers[known.name === 'ana' ? 0 : 1]?.id;
  // The item id is set after the spread so that it wins over one from newLine: product 101 in the
  // first order gets "0-101".
  const basket: Basket = {
    id: `ordered-${i}`,
    brand: known.brand,
    owner,
    changedAt: placed,
    storeId: store.centroCostosSap,
    storeName: store.nombre,
    email: `${known.name}@example.com`,
    shippingMethod: known.isDelivery ? '001' : 'pickup',
    lines: Object.entries(known.products).map(([product_id, quantity]) => ({
      ...newLine(shops, store, { product_id, quantity }),
      item_id: `${i}-${product_id}`,
    })),
    shippingAddress: HOME,
    billingAddress: HOME,
    instruments: [
      {
        payment_instrument_id: `instrument-${i}`,
        payment_card: { card_type: 'Visa', masked_number: 'XXXXXXXXXXXX1111' },
      },
    ],
  };
  const note = {
    created_by: basket.email,
    creation_date: new Date(placed).toISOString(),
    subject: '',
    text: known.note ?? '',
  };
  // Numbers count down because the newest order comes first: index 0 gives aa-0001200 and index 5
  // gives aa-0001195. The highest must agree with lastOrder in the state below.
  return {
    no: `aa-${String(1200 - i).padStart(7, '0')}`,
    basket,
    createdAt: placed,
    paidAt: placed,
    isCancelled: known.isCancelled,
    notes: known.note ? [note] : [],
  };
}

/** The commerce service's customers, with what they have ordered. */
export const seedCommerce = (shops: Shops): Commerce => ({
  customers: [...customers],
  baskets: [],
  orders: ORDERS.map((known, i) => orderOf(shops, known, i)),
  lastOrder: 1200,
});
