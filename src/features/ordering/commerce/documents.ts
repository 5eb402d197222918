/** A line of a basket or an order. Amounts are in euros. */
export interface EcommerceBasketItem {
  /** The line's own id, which changes and removals name. */
  item_id: string;
  product_id: string;
  quantity: number;
  /** Of all its units, without what its options cost. */
  price?: number;
  /** The same of one unit. */
  base_price?: number;
  price_after_order_discount?: number;
  /** Its options' prices, and what is taken off it. */
  price_adjustments?: { item_text?: string; price: number }[];
  /** Chosen options, as JSON text; `chosenModifiers` reads it. */
  c_ard_qualifiers?: string;
  /** The product that people chose first, when one of its options took its place. */
  c_ard_masterID?: string;
}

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

export interface BasketAddress {
  first_name: string;
  last_name: string;
  address1: string;
  c_streetNo: string;
  city: string;
  country_code: string;
  postal_code: string;
  state_code: string;
}

export interface BasketPrice {
  /** What is charged. */
  order_total: number;
  /** All lines, before the order's discount. */
  product_sub_total: number;
  /** All lines, less the order's discount. */
  product_total: number;
}

export interface PaymentInstrument {
  payment_instrument_id: string;
  payment_card?: { card_type?: string; masked_number?: string };
}

export interface EcommerceBasket extends Partial<BasketPrice> {
  basket_id: string;
  product_items?: EcommerceBasketItem[];
  shipping_total?: number;
  /** The first one is the order's discount. */
  order_price_adjustments?: {
    price_adjustment_id: string;
    promotion_id?: string;
    price: number;
  }[];
  shipments?: {
    shipping_method?: { id?: string };
    shipping_address?: Partial<BasketAddress>;
  }[];
  billing_address?: Partial<BasketAddress>;
  payment_instruments?: PaymentInstrument[];
  customer_info?: { email?: string };
  c_ard_idStore?: string;
  c_ard_nameStore?: string;
  c_ard_idPricebook?: string;
  notes?: unknown;
}

export interface EcommerceOrder extends Omit<EcommerceBasket, 'basket_id'> {
  order_no: string;
  creation_date?: string;
  /** An `OrderStatus`, and so on; the service may know more of them. */
  status?: string;
  shipping_status?: string;
  payment_status?: string;
  site_id?: string;
}

export interface EcommerceOrderSearch {
  _v: string;
  _type: string;
  count: number;
  data: EcommerceOrder[];
  start: number;
  total: number;
}

export interface OrderNote {
  created_by?: string;
  creation_date?: string;
  subject?: string;
  text?: string;
}

export interface NewBasket {
  customerEmail?: string;
  idStore: string;
  nameStore: string;
  shippingMethod: string;
  /** Id of the store's price list. */
  idPrice?: string;
}

/** What the order's coupon takes off it. */
export interface OrderDiscount {
  discount: { type: 'amount'; value: number };
  item_text?: string;
  level: 'order';
  promotion_id?: string;
}
