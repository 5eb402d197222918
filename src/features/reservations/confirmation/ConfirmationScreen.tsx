/*
 * Turns the route's code into one of three views: the booking, the reason why it is gone, or the
 * loading and retry states of LoadView. useBooking supplies the code, the load and the way to
 * repeat it. Without a code the screen gives its place to the search.
 */
import { useEffect, useEffectEvent } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { Loader } from '@/Components/Atoms/Loader';
import { LoadView } from '@/Components/Molecules/LoadView';
import { Header } from '@/Components/Organisms/Header';
import { useShadowsOnScroll } from '@/Components/Templates/useShadowsOnScroll';
import { SCREEN_NAMES, useNavigation, useRoute } from '@/core/navigation';
import { Colors } from '@/theme';

import { Confirmation } from './Confirmation';
import { GoneReservation } from './GoneReservation';
import { useBooking } from './useBooking';

export function ConfirmationScreen() {
  const navigation = useNavigation();
  const { params } = useRoute<'RESERVE_CONFIRMATION'>();
  const { code, load, reload } = useBooking(params?.code);
  const { shadows, ...scrolling } = useShadowsOnScroll();

  // Replaces rather than pushes, so that going back from the search doesn't land on a screen
  // without a code, which would send people forward again.
  const findBooking = useEffectEvent(() => navigation.replace(SCREEN_NAMES.SEARCH_RESERVE));
  useEffect(() => {
    // Tests the code that useBooking returns, not the param given to it, so the hook has the last
    // word on whether there is one.
    if (!code) findBooking();
  }, [code]);

  // These two error codes are final answers, so they are shown without a retry. Any other failure
  // falls through to LoadView, whose onRetry reads the booking again.
  const problem = load.status === 'failed' ? load.error.code : '';
  return (
    <View style={styles.screen}>
      <Header title="Reserva" size="medium" white logo shadow={shadows.top} />
      <ScrollView bounces={false} contentContainerStyle={styles.grow} {...scrolling}>
        {problem === 'UNKNOWN' || problem === 'CANCELLED' ? (
          <GoneReservation reason={problem} />
        ) : (
          <LoadView
            load={load}
            onRetry={reload}
            waiting={<Loader visible size="medium" label="Procesando..." />}
            style={styles.grow}
          >
            {booking => <Confirmation booking={booking} />}
          </LoadView>
        )}
      </ScrollView>
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: Colors.general.neutral.white },
  grow: { flexGrow: 1 },
});
