import { load, remove, save } from '@/core/storage';

import type { CurrentTicket } from './ticketsOperations';
import type { TokenizedPayment } from './types';

/** Apart from the open ticket: a table whose code is read anew has been paid all the same. */
const CHARGES = 'tableCharges';

export type BillPlace = Pick<CurrentTicket, 'brand' | 'unit' | 'ticket' | 'ceco'>;

/** The payment orders under which this phone has charged cards for a bill. */
interface Charges {
  bill: string;
  orders: string[];
  /** The one of them whose outcome people don't know yet. */
  open?: string;
}

const billAt = ({ brand, unit, ticket }: BillPlace) => [brand, unit, ticket].join('/');

export async function chargesFor(place: BillPlace): Promise<Charges> {
  const bill = billAt(place);
  const kept = await load<Charges>(CHARGES);
  return kept?.bill === bill ? kept : { bill, orders: [] };
}

/** Before a card is charged: the app may be gone when the answer comes. */
export async function keepCharge(place: BillPlace, order: string) {
  const { bill, orders } = await chargesFor(place);
  await save(CHARGES, { bill, orders: [...new Set([...orders, order])], open: order });
}

/** People know that it can't be confirmed. It may still show on the bill. */
export async function closeCharge(order: string) {
  const kept = await load<Charges>(CHARGES);
  if (kept?.open === order) await save(CHARGES, { ...kept, open: undefined });
}

/** It was refused, or people have seen that they paid. */
export async function forgetCharge(order: string) {
  const kept = await load<Charges>(CHARGES);
  if (!kept?.orders.includes(order)) return;
  const orders = kept.orders.filter(id => id !== order);
  if (!orders.length) return remove(CHARGES);
  await save(CHARGES, { ...kept, orders, open: kept.open === order ? undefined : kept.open });
}

/** Under its order a card may also have been entered, which charges nothing. */
export const isCharged = ({ Response, AmountEur }: TokenizedPayment) =>
  Response === 'OK' && Number(AmountEur) > 0;
