/*
 * The third step: the hours for the chosen party and day that have not passed yet. A chosen hour
 * that drops out of them is removed from the draft. With no hours to show, the load view takes the
 * place of the list and tells whether they are loading, failed or used up.
 */
import { useEffect, useEffectEvent } from 'react';
import { StyleSheet, View } from 'react-native';

import { ListHours } from '@/Components/Molecules/ListHours';
import { LoadView } from '@/Components/Molecules/LoadView';
import { usePresent } from '@/core/clock/present';
import { dataOf } from '@/core/loading';
import { Spacer } from '@/theme';

import { hoursFor, isPast } from '../rules';
import { useDraft } from './draft';
import { StepHeader } from './Step';
import type { Offer } from './useOffer';

export function ReserveListHours({ offer: { load, reload } }: { offer: Offer['hours'] }) {
  const { draft, addStep, clearStep } = useDraft();
  const { assistants, date, hour } = draft;
  const day = dataOf(load);
  // Undefined without data, '' when no hour is left, else text such as '13:00,13:30'. Text
  // compares by value, where a new array would differ every time.
  const hoursAhead = usePresent(
    now =>
      day &&
      hoursFor(assistants, day)
        .filter(offered => !isPast({ date, hour: offered }, now))
        .join(),
  );
  // Missing data does not count as gone, so the choice survives a reload.
  const isGone = !!hour && hoursAhead !== undefined && !hoursAhead.split(',').includes(hour);
  const forgetHour = useEffectEvent(() => clearStep('hour'));
  useEffect(() => {
    if (isGone) forgetHour();
  }, [isGone]);

  const header = (
    <View style={styles.header}>
      <StepHeader screenIndex={2} question="¿A qué hora?" />
    </View>
  );
  if (!hoursAhead) {
    // A day that loaded but has no hours left is passed on as an empty list, which brings up the
    // `empty` text.
    return (
      <View style={styles.step}>
        {header}
        <LoadView
          load={load.status === 'ok' ? { ...load, data: [] } : load}
          onRetry={reload}
          waiting={null}
          empty="Ya no quedan mesas para ese día. Vuelve atrás y elige otro."
        >
          {() => null}
        </LoadView>
      </View>
    );
  }
  return (
    <View style={styles.step}>
      <ListHours
        notFromReserve
        value={hour}
        data={hoursAhead.split(',')}
        onChange={chosen => addStep('hour', chosen)}
        headerComponent={() => header}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  step: { flex: 1, marginHorizontal: Spacer.spacer24 },
  header: { marginBottom: Spacer.spacer8 },
});
