import type { TadOrderDetail } from '@/features/ordering';

import type { PosTicket, TicketPayment } from './bills/records';
import type { OPERATION_TYPE_ENUM } from './cards/types';

interface CardEntry {
  operation: OPERATION_TYPE_ENUM.ADD_USER;
  /** The payment order under which the card is entered. */
  order: string;
  title?: string;
  /** The card is saved at once, and pays nothing. */
  fromMyPaymentMethods?: boolean;
  /** When the order at hand is wanted. */
  scheduledTime?: string;
}

export interface CardPayment {
  order: string;
  operation: OPERATION_TYPE_ENUM.EXECUTE_PURCHASE | OPERATION_TYPE_ENUM.EXECUTE_PURCHASE_TOKEN;
  /** In whole cents. */
  amount: number;
  idUser?: string;
  tokenUser?: string;
}

/** What the checkout has told on after the payment. */
interface CheckoutPayment extends CardPayment {
  source: 'tad';
  orderDetail: TadOrderDetail;
  comment?: string;
  email?: string;
}

declare module '@/core/navigation' {
  interface RouteParams {
    QR_READER: { type: 'any' | 'pay&go' | 'menu' };
    INFO_ORDER: { source: 'pay&go'; unit: string; ticket: string; brand: string; ceco: string };
    PAYMENT_METHOD: undefined;
    PAYMENT: Pick<CardPayment, 'order'> & Partial<CardPayment>;
    ADD_CARD: CardEntry;
    MY_PAYMENT_METHODS_ADD_SCREEN: CardEntry;
    VALIDATE_CARD: (CardPayment & { source?: undefined }) | CheckoutPayment;
    APPLY_PROMOTION: undefined;
    PENDING_PAYMENT: undefined;
    SUCCESS_PAYMENT: { order: PosTicket; payment?: TicketPayment };
  }
}
