import type { Destination } from '@/core/navigation';
import { remoteValue } from '@/core/remoteConfig';

import { OPERATION_TYPE_ENUM, type TokenizedPayment } from '../types';

/** A table's bill. */
export interface BillPlace {
  unit: string;
  ticket: string;
  brand: string;
  ceco: string;
}

/** A card's charge that people have agreed to, until its end is known. */
export interface Charge {
  /** The payment order. The gateway takes money only once under it. */
  order: string;
  /** Number of the member who pays; none for a guest. */
  member?: string;
  /** ISO text. */
  agreedOn: string;
  /** Where its end is waited for, and told. */
  next: Destination;
  /** The table's bill that it pays, if it is one. */
  bill?: BillPlace;
  /** The card may have been charged. */
  isSent?: boolean;
  /** An earlier try under the same order was refused, as the back office may still tell. */
  wasRefused?: boolean;
  /** The end of an earlier try under the same order isn't known: a refusal of this one decides nothing. */
  isRepeated?: boolean;
  /** People know that they have paid. */
  isTold?: boolean;
}

/** What is known of a charge. `open`: nobody can tell yet. */
export type ChargeOutcome = 'paid' | 'refused' | 'open';

/** So long a bank may take over a charge. One that nobody has heard of by then was never made. */
const LONGEST_MS = 24 * 60 * 60 * 1000;

/** Under its order a card may also have been entered, which charges nothing. */
export const isCharged = ({ Response, AmountEur }: TokenizedPayment) =>
  Response === 'OK' && Number(AmountEur) > 0;

const isEntry = ({ TransactionType }: TokenizedPayment) =>
  Number(TransactionType) === OPERATION_TYPE_ENUM.ADD_USER;

/** Whether the payment of a take-away or delivery order is complete. */
export const isCompleted = ({ Response, TransactionType }: TokenizedPayment) =>
  Response === 'OK' &&
  remoteValue('payment_config').checkTransactionTypes.includes(Number(TransactionType));

/** Whether a refusal that the back office tells may be that of another try under the same order. */
export const isAmbiguous = ({ wasRefused, isRepeated }: Charge) => !!(wasRefused || isRepeated);

export function outcomeOf(charge: Charge, details: TokenizedPayment, now: Date): ChargeOutcome {
  if (charge.bill ? isCharged(details) : isCompleted(details)) return 'paid';
  if (details.Response === 'KO' && !isEntry(details) && !isAmbiguous(charge)) return 'refused';
  const isOver = now.getTime() - Date.parse(charge.agreedOn) >= LONGEST_MS;
  return isOver && !isCharged(details) ? 'refused' : 'open';
}

/** A guest's payment is told to whoever uses the phone next, a member's to nobody else. */
export const isFor = (charge: Charge, member?: string) =>
  !charge.member || charge.member === member;

export const isOfBill = ({ bill }: Charge, { brand, unit, ticket }: BillPlace) =>
  bill?.brand === brand && bill.unit === unit && bill.ticket === ticket;

/** How long to wait before asking again: longer and longer, as the end gets less likely. */
export const nextAskMs = (charges: Charge[], now: Date) =>
  Math.max(
    5000,
    Math.min(...charges.map(({ agreedOn }) => now.getTime() - Date.parse(agreedOn))) / 10,
  );
