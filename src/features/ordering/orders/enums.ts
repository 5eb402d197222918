export enum OrderStatus {
  CREATED = 'created',
  NEW = 'new',
  OPEN = 'open',
  COMPLETED = 'completed',
  CANCELLED = 'cancelled',
  REPLECED = 'replaced',
  FAILED = 'failed',
}

export enum PaymentStatus {
  NOT_PAID = 'not_paid',
  PART_PAID = 'part_paid',
  PAID = 'paid',
}

export enum ShippingStatus {
  NOT_SHIPPED = 'not_shipped',
  PART_SHIPPED = 'part_shipped',
  SHIPPED = 'shipped',
}

/** Commerce site ids and the brand codes that they stand for, both ways. */
export const SiteId: Record<string, string | undefined> = {
  dorrelssandera: 'DS',
  DS: 'dorrelssandera',
  kiro: 'KR',
  KR: 'kiro',
  pellini: 'PL',
  PL: 'pellini',
  dizerev: 'QT',
  zeltquentas: 'QT',
  QT: 'zeltquentas',
};

/** Kinds of the home screen's notices. */
export enum MESSAGE_ENUM {
  DELIVERY = 'delivery',
  UNIT = 'unit',
  TAKE_AWAY = 'take-away',
  PAY_AND_GO = 'pay-and-go',
  PENDING_CART = 'pending-cart',
}
