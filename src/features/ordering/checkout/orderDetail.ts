import { SCREEN_NAMES } from '@/core/navigation';
import type { FlowType } from '@/core/ordering/flowType';
import type { Charge } from '@/features/payments';

import type { EcommerceOrder } from '../commerce';

/** An order on its way through its payment. */
export type TadOrderDetail = EcommerceOrder & { flow: FlowType };

/** Which order to tell of: a listed one, or one that has just been paid. */
export interface SummaryParams {
  /** Its `order_no`. */
  id: string;
  /** The service that a new one was made for. */
  flow?: FlowType;
  /** The id that a new one was paid under. */
  paymentId?: string;
}

/** An order as its summary shows it. */
export type SummedOrder = EcommerceOrder & Omit<SummaryParams, 'id'>;

/** The order that a charge pays, with all that is needed to see it through; none for a bill. */
export const purchaseOf = ({ next }: Charge) =>
  next.name === SCREEN_NAMES.PROCESS_PAYMENT_TAD_SCREEN ? next.params : undefined;
