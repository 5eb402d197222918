import { list, number, type ReadBy, type Reader, record, text } from '@/core/http';

/** Who pays for a line must see it, also where it doesn't tell how many. */
const units: Reader<number> = sent => number(sent) ?? 1;

/** A line of a basket or an order. Amounts are in euros. */
const basketItem = record(
  {
    /** The line's own id, which changes and removals name. */
    item_id: text,
    product_id: text,
    quantity: units,
    /** Of all its units, without what its options cost. */
    price: number,
    /** The same of one unit. */
    base_price: number,
    price_after_order_discount: number,
    /** Its options' prices, and what is taken off it. */
    price_adjustments: list(record({ item_text: text, price: number }, 'price')),
    /** Chosen options, as JSON text; `chosenModifiers` reads it. */
    c_ard_qualifiers: text,
    /** The product that people chose first, when one of its options took its place. */
    c_ard_masterID: text,
  },
  'item_id',
  'product_id',
  'quantity',
);
export type EcommerceBasketItem = ReadBy<typeof basketItem>;

/** A line to be: the service gives it an id and a price. */
export type NewBasketItem = Pick<
  EcommerceBasketItem,
  'product_id' | 'quantity' | 'c_ard_qualifiers' | 'c_ard_masterID'
>;

/** A line as it is to be. */
export interface ChangedBasketItem {
  c_item_id: string;
  product_id: string;
  quantity: number;
  c_ard_qualifiers?: string;
}

const address = record({
  first_name: text,
  last_name: text,
  address1: text,
  c_streetNo: text,
  city: text,
  country_code: text,
  postal_code: text,
  state_code: text,
});
export type BasketAddress = Required<ReadBy<typeof address>>;

const sums = {
  /** What is charged. */
  order_total: number,
  /** All lines, before the order's discount. */
  product_sub_total: number,
  /** All lines, less the order's discount. */
  product_total: number,
};
export type BasketPrice = { [Sum in keyof typeof sums]: number };

const paymentInstrument = record(
  {
    payment_instrument_id: text,
    payment_card: record({ card_type: text, masked_number: text }),
  },
  'payment_instrument_id',
);
export type PaymentInstrument = ReadBy<typeof paymentInstrument>;

/** What baskets and the orders made of them have in common. */
const contents = {
  ...sums,
  product_items: list(basketItem),
  shipping_total: number,
  /** The first one is the order's discount. */
  order_price_adjustments: list(
    record(
      { price_adjustment_id: text, promotion_id: text, price: number },
      'price_adjustment_id',
      'price',
    ),
  ),
  shipments: list(record({ shipping_method: record({ id: text }), shipping_address: address })),
  billing_address: address,
  payment_instruments: list(paymentInstrument),
  customer_info: record({ email: text }),
  c_ard_idStore: text,
  c_ard_nameStore: text,
  c_ard_idPricebook: text,
};

export const basketDocument = record({ basket_id: text, ...contents }, 'basket_id');
export type EcommerceBasket = ReadBy<typeof basketDocument>;

export const orderDocument = record(
  {
    order_no: text,
    ...contents,
    creation_date: text,
    /** An `OrderStatus`, and so on; the service may know more of them. */
    status: text,
    shipping_status: text,
    payment_status: text,
    site_id: text,
  },
  'order_no',
);
export type EcommerceOrder = ReadBy<typeof orderDocument>;

export const isPaidOrder = ({ payment_status }: EcommerceOrder) => payment_status === 'paid';

/** Whether an order isn't paid, and still can be. */
export const isOpenOrder = (order: EcommerceOrder) =>
  !isPaidOrder(order) && !['cancelled', 'failed', 'replaced'].includes(order.status ?? '');

export const orderSearch = record(
  {
    _v: text,
    _type: text,
    count: number,
    data: list(orderDocument),
    start: number,
    total: number,
  },
  'data',
);
export type EcommerceOrderSearch = ReadBy<typeof orderSearch>;

export const orderNote = record({
  created_by: text,
  creation_date: text,
  subject: text,
  text,
});
export type OrderNote = ReadBy<typeof orderNote>;

export interface NewBasket {
  customerEmail?: string;
  idStore: string;
  nameStore: string;
  shippingMethod: string;
  /** Id of the store's price list. */
  idPrice?: string;
}

/** A card as the service takes it; the number may be masked. */
export interface OrderCard {
  cardType: string;
  number: string;
}

/** What an order is paid with. */
export interface OrderPayment {
  orderId: string;
  /** In euros. */
  orderTotal: number;
  paymentInstrumentId: string;
  paymentMethodId: string;
  card?: OrderCard;
}

/** What the order's coupon takes off it. */
export interface OrderDiscount {
  discount: { type: 'amount'; value: number };
  item_text?: string;
  level: 'order';
  promotion_id?: string;
}
