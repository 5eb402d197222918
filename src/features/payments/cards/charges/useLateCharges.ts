import { CommonActions, useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';

import { clock } from '@/core/clock';
import { delay } from '@/core/dates';
import { useNavigation } from '@/core/navigation';
import { type AppThunk, unlessOver, useAppDispatch, useAppSelector } from '@/core/store';

import { askAbout, payerOf, ownCharges } from './ask';
import { type Charge, isAmbiguous, nextAskMs } from './rules';

/**
 * Leads from the screen in front to a payment whose end nobody saw, once it is known to be made: the
 * app may have closed meanwhile, or people have given it up. The back office tells only the last of several
 * tries: `findPaid` asks whoever was to be paid, and gives the charge if they were.
 */
export function useLateCharges(
  findPaid: (charge: Charge) => AppThunk<Promise<Charge | undefined>>,
) {
  const dispatch = useAppDispatch();
  const showCharge = useShowCharge();
  const payer = useAppSelector(payerOf);

  useFocusEffect(
    useCallback(() => {
      let isInFront = true;
      const follow = async () => {
        while (isInFront) {
          const charges = (await ownCharges(payer)).filter(({ isTold }) => !isTold);
          const outcomes = await Promise.all(charges.map(charge => dispatch(askAbout(charge))));
          const open = charges.filter((_, i) => outcomes[i] !== 'refused');
          const paid =
            charges.find((_, i) => outcomes[i] === 'paid') ??
            (
              await Promise.all(open.filter(isAmbiguous).map(charge => dispatch(findPaid(charge))))
            ).find(Boolean);
          if (!isInFront) return;
          if (paid) return showCharge(paid);
          if (!open.length) return;
          await delay(nextAskMs(open, clock.now()));
        }
      };
      void unlessOver(follow());
      return () => {
        isInFront = false;
      };
    }, [dispatch, showCharge, payer, findPaid]),
  );
}

/** Leads to where the end of a charge is waited for, and told. */
export function useShowCharge() {
  const navigation = useNavigation();
  return useCallback(
    ({ next }: Charge) => navigation.dispatch(CommonActions.navigate(next.name, next.params)),
    [navigation],
  );
}
