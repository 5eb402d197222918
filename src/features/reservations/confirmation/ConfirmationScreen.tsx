import { useEffect, useEffectEvent } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { Button } from '@/Components/Atoms/Button';
import { Loader } from '@/Components/Atoms/Loader';
import { Text } from '@/Components/Atoms/Text';
import { LoadView } from '@/Components/Molecules/LoadView';
import { Header } from '@/Components/Organisms/Header';
import { useShadowsOnScroll } from '@/Components/Templates/useShadowsOnScroll';
import { SCREEN_NAMES, useNavigation, useRoute } from '@/core/navigation';
import { Colors, Spacer } from '@/theme';

import { Confirmation } from './Confirmation';
import { useBooking } from './useBooking';

const GONE: Record<string, string | undefined> = {
  UNKNOWN: 'No hay ninguna reserva con este código.',
  CANCELLED: 'Esta reserva ha sido cancelada.',
};

export function ConfirmationScreen() {
  const navigation = useNavigation();
  const { params } = useRoute<'RESERVE_CONFIRMATION'>();
  const { code, load, reload } = useBooking(params?.code);
  const { shadows, ...scrolling } = useShadowsOnScroll();
  const search = () => navigation.replace(SCREEN_NAMES.SEARCH_RESERVE);

  const findBooking = useEffectEvent(search);
  useEffect(() => {
    if (!code) findBooking();
  }, [code]);

  const gone = load.status === 'failed' && GONE[load.error.code];
  return (
    <View style={styles.screen}>
      <Header title="Reserva" size="medium" white logo shadow={shadows.top} />
      <ScrollView bounces={false} contentContainerStyle={styles.grow} {...scrolling}>
        {gone ? (
          <View role="alert" style={styles.gone}>
            <Text.Body size="m" style={styles.centred}>
              {gone}
            </Text.Body>
            <Button label="Buscar otra reserva" onPress={search} />
          </View>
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
  gone: { gap: Spacer.spacer24, padding: Spacer.spacer24 },
  centred: { textAlign: 'center' },
});
