/*
 * Loads the member's movements through the history service and lists them under the member's
 * level, the points about to expire and a half-year summary. The load drives the whole screen: its
 * data feeds the list and the summary, its status decides whether the summary appears, and a
 * successful load triggers a refresh of the expiring points. Tapping a row's ticket link goes
 * through downloadTicket, whose failure opens a modal held by a ref.
 */
import { useCallback, useEffect, useEffectEvent, useRef } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { Skeleton } from '@/Components/Atoms/Skeleton';
import { Text } from '@/Components/Atoms/Text';
import { LoadView } from '@/Components/Molecules/LoadView';
import { Header } from '@/Components/Organisms/Header';
import { AppModal, type AppModalHandle } from '@/Components/Organisms/Modal';
import { dataOf, useLoad } from '@/core/loading';
import { useNavigation } from '@/core/navigation';
import { addServices } from '@/core/store';
import { useProfile } from '@/features/account';
import { Colors, Spacer } from '@/theme';

import { useExpiredPoints } from '../level/hooks';
import { expiringText } from '../level/rules';
import { HistoryHeader } from './HistoryHeader';
import { MovementDetail } from './MovementDetail';
import type { HistoryRow } from './movements';
import { HistoryService } from './service';
import { SemesterSummary } from './SemesterSummary';
import { TicketErrorTemplate } from './TicketErrorTemplate';
import { downloadTicket } from './tickets';

// Importing this module registers the factory, so the loader below can take history from the
// services it is handed.
addServices({ history: () => new HistoryService() });

export function HistoricScreen() {
  const { goBack } = useNavigation();
  const { bottom } = useSafeAreaInsets();
  const { flatProfile, contact } = useProfile();
  const { partnerId } = contact;
  // Without a partnerId the loader returns undefined instead of a request, so no address is built
  // for a missing member. The id is listed as a dependency because the profile may supply it after
  // the first render.
  const { load, reload } = useLoad(
    ({ history }, signal) =>
      partnerId ? history.fetchHistoryPoints(partnerId, signal) : undefined,
    [partnerId],
  );
  const { expiredPoints, getExpiredPoints } = useExpiredPoints();
  const ticketError = useRef<AppModalHandle>(null);

  // Level and points as they stand after the newest movement.
  const refreshMember = useEffectEvent(getExpiredPoints);
  // The effect depends on the status alone. The effect event reads the newest getExpiredPoints
  // without listing it, so a new function identity does not cause another refresh.
  useEffect(() => {
    if (load.status === 'ok') void refreshMember();
  }, [load.status]);

  // Any rejection ends here: an address that is not http(s), a document that is not there, or a
  // link that fails to open. All of them show the same modal.
  const openTicket = useCallback((address: string) => {
    downloadTicket(address).catch(() => ticketError.current?.open());
  }, []);
  // openTicket never changes, so this callback doesn't either, and the memoized rows can skip
  // rendering when the screen renders again.
  const renderRow = useCallback(
    ({ item }: { item: HistoryRow }) => <MovementDetail row={item} handleSelect={openTicket} />,
    [openTicket],
  );

  // Without data the list gets undefined and draws its empty component, where LoadView tells
  // waiting and failure from a history with no movements. The summary is left out once a load has
  // failed with nothing to show.
  const history = dataOf(load);
  // Rows have no id, and a level change shares its movement's date, so the position in the list
  // serves as key.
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
            {(history || load.status === 'pending') && (
              <>
                <SemesterSummary
                  points={history}
                  saved={flatProfile?.ahorroTotalPromociones ?? 0}
                />
                <Text.Heading size="s" strong role="heading" style={styles.title}>
                  Historial de puntos
                </Text.Heading>
              </>
            )}
          </>
        }
        ListEmptyComponent={
          <LoadView load={load} onRetry={reload} waiting={<Placeholders />}>
            {() => (
              <Text.Body size="m" style={styles.none}>
                Todavía no tienes movimientos.
              </Text.Body>
            )}
          </LoadView>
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
  none: { padding: Spacer.spacer24, textAlign: 'center' },
});
