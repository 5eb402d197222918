import type { AnalyticsVariables } from '@/core/analytics';
import type { Destination } from '@/core/navigation';

import type { PosTicket, TicketPayment } from './bills/records';
import type { OPERATION_TYPE_ENUM } from './cards/types';

interface CardEntry {
  operation: OPERATION_TYPE_ENUM.ADD_USER;
  /** The payment order under which the card is entered. */
  order: string;
  title?: string;
  /** The card is saved at once, and pays nothing. */
  fromMyPaymentMethods?: boolean;
}

export interface CardPayment {
  order: string;
  operation: OPERATION_TYPE_ENUM.EXECUTE_PURCHASE | OPERATION_TYPE_ENUM.EXECUTE_PURCHASE_TOKEN;
  /** In whole cents. */
  amount: number;
  idUser?: string;
  tokenUser?: string;
}

/** A charge that people have agreed to. */
interface AgreedPayment extends CardPayment {
  /** Where its end is waited for, once the gateway has approved it. */
  next: Destination;
  /** What is recorded of an error when nothing could be charged. */
  failure?: AnalyticsVariables;
}

declare module '@/core/navigation' {
  interface RouteParams {
    QR_READER: { type: 'any' | 'pay&go' | 'menu' };
    INFO_ORDER: { source: 'pay&go'; unit: string; ticket: string; brand: string; ceco: string };
    PAYMENT_METHOD: undefined;
    PAYMENT: Pick<CardPayment, 'order'>;
    ADD_CARD: CardEntry;
    MY_PAYMENT_METHODS_ADD_SCREEN: CardEntry;
    VALIDATE_CARD: AgreedPayment;
    APPLY_PROMOTION: undefined;
    PENDING_PAYMENT: undefined;
    SUCCESS_PAYMENT: { order: PosTicket; payment?: TicketPayment };
  }
}
