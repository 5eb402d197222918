import type { FlowType } from '@/core/ordering/flowType';

import type { EcommerceOrder } from '../commerce';

/** An order on its way through its payment. */
export type TadOrderDetail = EcommerceOrder & { flow: FlowType };

/** An order as its summary shows it: a listed one, or one that has just been paid. */
export type SummedOrder = EcommerceOrder & {
  flow?: FlowType;
  newOrder?: boolean;
  /** The id that a new one was paid under. */
  paymentId?: string;
};
