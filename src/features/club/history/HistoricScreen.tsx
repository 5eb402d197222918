import { useCallback, useEffect, useEffectEvent, useRef } from 'react';
import { useNavigation } from '@/core/navigation';
import { FlatList, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { Skeleton } from '@/Components/Atoms/Skeleton';
import { Text } from '@/Components/Atoms/Text';
import { LoadFailed } from '@/Components/Molecules/LoadFailed';
import { Header } from '@/Components/Organisms/Header';
import { AppModal, type AppModalHandle } from '@/Components/Organisms/Modal';
import { useProfile } from '@/features/account';
import { Colors, Spacer } from '@/theme';

import { useExpiredPoints } from '../home/level/hooks';
import { expiringText } from '../home/level/rules';
import { HistoryHeader } from './HistoryHeader';
import { MovementDetail } from './MovementDetail';
import type { HistoryRow } from './movements';
import { SemesterSummary } from './SemesterSummary';
import { TicketErrorTemplate } from './TicketErrorTemplate';
import { downloadTicket } from './tickets';
import { useHistory } from './useHistory';

export function HistoricScreen() {
  const { goBack } = useNavigation();
  const { bottom } = useSafeAreaInsets();
  const { flatProfile } = useProfile();
  const { loaded, reload } = useHistory();
  const { expiredPoints, getExpiredPoints } = useExpiredPoints();
  const ticketError = useRef<AppModalHandle>(null);

  // Level and points as they stand after the newest movement.
  const refreshMember = useEffectEvent(getExpiredPoints);
  useEffect(() => {
    if (loaded.status === 'ok') void refreshMember();
  }, [loaded.status]);

  const openTicket = useCallback((address: string) => {
    downloadTicket(address).catch(() => ticketError.current?.open());
  }, []);
  const renderRow = useCallback(
    ({ item }: { item: HistoryRow }) => <MovementDetail row={item} handleSelect={openTicket} />,
    [openTicket],
  );

  const history = loaded.status === 'ok' ? loaded.history : undefined;
  return (
    <View style={styles.screen}>
      <Header size="small" duduv title="Historial" backAction={goBack} />
      <FlatList
        bounces={false}
        data={history?.historyPoints}
        keyExtractor={(_, index) => String(index)}
        renderItem={renderRow}
        contentContainerStyle={{ paddingBottom: bottom + Spacer.spacer24 }}
        ListHeaderComponent={
          <>
            <HistoryHeader expiring={expiringText(expiredPoints)} />
            {loaded.status !== 'failed' && (
              <>
                <SemesterSummary
                  points={history}
                  saved={flatProfile?.ahorroTotalPromociones ?? 0}
                />
                <Text.Heading size="s" strong accessibilityRole="header" style={styles.title}>
                  Historial de puntos
                </Text.Heading>
              </>
            )}
          </>
        }
        ListEmptyComponent={
          loaded.status === 'loading' ? (
            <Placeholders />
          ) : loaded.status === 'failed' ? (
            <LoadFailed onRetry={reload} style={styles.message} />
          ) : (
            <View style={styles.message}>
              <Text.Body size="m">Todavía no tienes movimientos.</Text.Body>
            </View>
          )
        }
      />
      <AppModal ref={ticketError} hideClose>
        <TicketErrorTemplate onButtonPress={() => ticketError.current?.close()} />
      </AppModal>
    </View>
  );
}

const Placeholders = () => (
  <View style={styles.placeholders}>
    {['a', 'b', 'c', 'd', 'e'].map(key => (
      <Skeleton key={key} width="100%" height={32} />
    ))}
  </View>
);

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: Colors.general.neutral.white },
  title: { marginHorizontal: Spacer.spacer24, marginBottom: Spacer.spacer12 },
  placeholders: { gap: Spacer.spacer16, paddingHorizontal: Spacer.spacer24 },
  message: { alignItems: 'center', padding: Spacer.spacer24 },
});
