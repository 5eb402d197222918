import { clock } from '@/core/clock';
import type { AppThunk, RootState } from '@/core/store';
import { userSelectors } from '@/features/account';

import { sentCharges, settleCharge } from './record';
import { type Charge, type ChargeOutcome, isFor, outcomeOf } from './rules';

/** Number of the member who pays; none for a guest. */
export const payerOf = (state: RootState) =>
  userSelectors.isLoggedInSelector(state)
    ? String(userSelectors.userContactSelector(state).partnerId)
    : undefined;

/** Asks the back office what has become of a charge. Nothing while it doesn't answer. */
export const askAbout =
  (charge: Charge): AppThunk<Promise<ChargeOutcome | undefined>> =>
  async (_dispatch, _getState, { payments }) => {
    const details = await payments.getDetails(charge.order).catch(() => undefined);
    const outcome = details && outcomeOf(charge, details, clock.now());
    if (outcome === 'refused') await settleCharge(charge.order);
    return outcome;
  };

/** The charges that may have been made by whoever uses the phone, or by a guest. */
export const ownCharges = async (payer?: string) =>
  (await sentCharges()).filter(charge => isFor(charge, payer));

export const findCharge = async (order: string, payer?: string) =>
  (await ownCharges(payer)).find(charge => charge.order === order);
