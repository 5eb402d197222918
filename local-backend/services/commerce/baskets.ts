/*
 * Holds the shape of a basket and turns it into the document that the app reads. Amounts stay in
 * whole cents inside and become euros only on the way out, so that sums do not gather rounding
 * errors. Totals are not stored: documentOf works them out from the lines, the discount and the
 * delivery fee on each call.
 */
import { randomUUID } from 'crypto';

import { Refusal } from '../../refusal';
import { type Store } from '../../seeds/stores';
import { type Shops, type State } from '../../state';
import { pricesOf, type Prices, type WantedLine } from './pricing';

/**
 * The prices are worked out when the line is made or changed and then kept with it.
 */
export type Line = WantedLine & { item_id: string; prices: Prices };

export type Basket = {
  id: string;
  /** Code of its brand. */
  brand: string;
  /** A member's customer id; a guest's basket belongs to whoever knows its id. */
  owner?: string;
  /** In milliseconds. */
  changedAt: number;
  storeId: string;
  storeName: string;
  priceBook?: string;
  email: string;
  shippingMethod: string;
  lines: Line[];
  /**
   * The cents are what was asked for; documentOf limits them to the worth of the products.
   */
  discount?: { id: string; promotion: string; cents: number };
  shippingAddress?: object;
  billingAddress?: object;
  instruments: { payment_instrument_id: string; payment_card: object }[];
};

const euros = (cents: number) => cents / 100;

/** The service's id for deliveries, as the content parameters name it. */
export const isDelivery = ({ parameters }: Pick<State, 'parameters'>, method: string) =>
  method === parameters.find(({ variable }) => variable === 'shippingmethoddelivery')?.valor;

/**
 * Maps a brand's code to the content parameter that holds its delivery fee. Without such a
 * parameter the fee is 0.
 */
const FEES: Record<string, string> = {
  KR: 'costo_envio_kiro',
  DS: 'costo_envio_dorrels',
  PL: 'costo_envio_pellini',
  QT: 'costo_envio_dizerev',
};

function feeOf({ parameters }: Pick<State, 'parameters'>, { brand }: Basket): number {
  const fee = parameters.find(({ variable }) => variable === FEES[brand])?.valor ?? '0';
  // The parameter may use a decimal comma: "1,15" becomes 1.15, and rounding is needed because
  // 1.15 * 100 gives slightly less than 115.
  return Math.round(Number(fee.replace(',', '.')) * 100);
}

/**
 * Options are listed apart from the base price. With a base of 1250 cents, one option of 100 and
 * quantity 2, price is 25, base_price 12.5 and the adjustment 2, which together match the 2700
 * cents of centsOf.
 */
const lineOf = ({ prices: { base, options }, ...line }: Line) => ({
  ...line,
  price: euros(base * line.quantity),
  base_price: euros(base),
  price_adjustments: options.map(({ id, cents }) => ({
    item_text: `Opción ${id}`,
    price: euros(cents * line.quantity),
  })),
});

const centsOf = ({ prices, quantity }: Line) =>
  quantity * prices.options.reduce((sum, { cents }) => sum + cents, prices.base);

/** The basket as the app reads it, with all sums worked out anew. */
export function documentOf(state: Pick<State, 'parameters'>, basket: Basket) {
  const products = basket.lines.reduce((sum, line) => sum + centsOf(line), 0);
  // A discount of 500 cents on products worth 300 takes off 300, so the total cannot fall below
  // the shipping.
  const discount = Math.min(basket.discount?.cents ?? 0, products);
  // An empty basket costs no delivery, whatever its shipping method.
  const delivers = products > 0 && isDelivery(state, basket.shippingMethod);
  const shipping = delivers ? feeOf(state, basket) : 0;
  const { discount: taken } = basket;
  return {
    basket_id: basket.id,
    product_items: basket.lines.map(lineOf),
    product_sub_total: euros(products),
    product_total: euros(products - discount),
    shipping_total: euros(shipping),
    order_total: euros(products - discount + shipping),
    order_price_adjustments: taken
      ? [
          {
            price: -euros(discount),
            price_adjustment_id: taken.id,
            promotion_id: taken.promotion,
          },
        ]
      : [],
    shipments: [
      {
        shipping_method: { id: basket.shippingMethod },
        shipping_address: basket.shippingAddress ?? null,
      },
    ],
    billing_address: basket.billingAddress ?? null,
    payment_instruments: basket.instruments,
    customer_info: { email: basket.email },
    c_ard_idStore: basket.storeId,
    c_ard_nameStore: basket.storeName,
    c_ard_idPricebook: basket.priceBook,
    notes: null,
  };
}

export function storeOf({ stores }: Shops, id: string): Store {
  const store = stores.find(({ centroCostosSap }) => centroCostosSap === id);
  if (!store) throw new Refusal(400, `There is no restaurant ${id}`);
  return store;
}

/**
 * Each call gives a new item_id, so the same product added twice makes two lines.
 */
export const newLine = (shops: Shops, store: Store, line: WantedLine): Line => ({
  product_id: line.product_id,
  quantity: line.quantity,
  c_ard_qualifiers: line.c_ard_qualifiers,
  c_ard_masterID: line.c_ard_masterID,
  item_id: randomUUID(),
  prices: pricesOf(shops, store, line),
});
