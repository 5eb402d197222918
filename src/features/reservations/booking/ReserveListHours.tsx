import { useCallback, useLayoutEffect } from 'react';
import { StyleSheet, View } from 'react-native';

import { ListHours } from '@/Components/Molecules/ListHours';
import { LoadView } from '@/Components/Molecules/LoadView';
import { usePresent } from '@/core/clock/present';
import { loadOf } from '@/core/loading';
import { Spacer } from '@/theme';

import { isPast } from '../rules';
import { useReservation } from '../useReservation';
import { StepHeader } from './Step';

export function ReserveListHours() {
  const { reservationData, restaurantData, availableHoursList, isLoading, error, ...reservation } =
    useReservation('reservationData', 'restaurantData', 'availableHoursList', 'isLoading', 'error');
  const { date, hour } = reservationData;
  const { getAvailability, addStep } = reservation;
  const ask = useCallback(
    () => getAvailability(date, restaurantData.slug),
    [getAvailability, date, restaurantData.slug],
  );
  // Before anything is drawn, so that nothing shows of an earlier question.
  useLayoutEffect(() => {
    const asked = ask();
    return () => asked.abort();
  }, [ask]);

  const hoursAhead = usePresent(now =>
    availableHoursList?.filter(offered => !isPast({ date, hour: offered }, now)).join(),
  );

  const header = (
    <View style={styles.header}>
      <StepHeader screenIndex={2} question="¿A qué hora?" />
    </View>
  );
  // The list drops an hour that it doesn't offer, so it waits for those of this day.
  if (!hoursAhead) {
    return (
      <View style={styles.step}>
        {header}
        <LoadView
          load={loadOf(isLoading, availableHoursList && [], error)}
          onRetry={ask}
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
