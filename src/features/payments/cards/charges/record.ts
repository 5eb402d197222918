import { clock } from '@/core/clock';
import { CHARGES, load, save } from '@/core/storage';

import type { Charge } from './rules';

let last: Promise<unknown> = Promise.resolve();

/** One after the other, so that none overwrites what another has just written. */
function inTurn<Answer>(run: (held: Charge[]) => Answer | Promise<Answer>): Promise<Answer> {
  const turn = last.then(async () => run((await load<Charge[]>(CHARGES)) ?? []));
  last = turn.catch(() => undefined);
  return turn;
}

const without = (held: Charge[], { order }: Pick<Charge, 'order'>) =>
  held.filter(charge => charge.order !== order);

const mayBeMade = ({ isSent, isRepeated }: Charge) => !!(isSent || isRepeated);

/** The charges that may have been made. */
export const sentCharges = () => inTurn(held => held.filter(mayBeMade));

/**
 * People have agreed to pay. Tells whether the phone has noted it: without that, nothing may be
 * charged. Only what was agreed to last can still be sent.
 */
export const agreeToCharge = (charge: Omit<Charge, 'agreedOn' | 'isSent' | 'isRepeated'>) =>
  inTurn(held => {
    const made = held.filter(mayBeMade).map(earlier => ({ ...earlier, isSent: true }));
    const others = without(made, charge);
    const isRepeated = others.length < made.length;
    return save(CHARGES, [
      ...others,
      { ...charge, isRepeated, agreedOn: clock.now().toISOString() },
    ]);
  });

const change = (order: string, fields: Partial<Charge>) =>
  inTurn(held =>
    save(
      CHARGES,
      held.map(charge => (charge.order === order ? { ...charge, ...fields } : charge)),
    ),
  );

/** The card is about to be charged. Gives what was agreed to, once. */
export const takeCharge = (order: string) =>
  inTurn(async held => {
    const charge = held.find(({ isSent, ...agreed }) => agreed.order === order && !isSent);
    if (!charge) return undefined;
    const taken = { ...charge, isSent: true };
    const isKept = await save(
      CHARGES,
      held.map(other => (other === charge ? taken : other)),
    );
    return isKept ? taken : undefined;
  });

/** People know that they have paid, though the bill doesn't show it. */
export const markTold = (order: string) => change(order, { isTold: true });

/**
 * Its end is known. Gives the charge, once. `unlessRepeated`: only the end of the latest try is known, so
 * that a charge with an earlier one stays.
 */
export const settleCharge = (order: string, { unlessRepeated = false } = {}) =>
  inTurn(async held => {
    const charge = held.find(
      candidate => candidate.order === order && !(unlessRepeated && candidate.isRepeated),
    );
    if (charge) await save(CHARGES, without(held, charge));
    return charge;
  });
