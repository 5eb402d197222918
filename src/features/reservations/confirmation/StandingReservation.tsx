/*
 * Warns that an earlier booking is still held beside the one on screen, and lets people try again
 * to cancel it. The store's stillStanding decides whether the warning shows, so it goes away when
 * the store drops that code, not by any local state.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { Button } from '@/Components/Atoms/Button';
import { AlertCard } from '@/Components/Molecules/AlertCard';
import { isOver } from '@/core/store';
import { Spacer } from '@/theme';

import { getCancelReservationM } from '../slice';
import { useReservation } from '../useReservation';

interface StandingReservationProps {
  code: string;
  onFailure: () => void;
}

/** The booking that was to give way to this one, and could not be cancelled. */
export function StandingReservation({ code, onFailure }: StandingReservationProps) {
  const { stillStanding, getCancelReservationM: cancel } = useReservation('stillStanding');
  const [isCancelling, setCancelling] = useState(false);
  // If the code left standing is that of the booking on screen, the button would cancel the very
  // booking being confirmed, so nothing is shown.
  if (!stillStanding || stillStanding === code) return null;

  const retry = async () => {
    setCancelling(true);
    // The thunk's promise resolves with an action even when the request fails, so there is nothing
    // to catch and the next line always ends the loading.
    const outcome = await cancel(stillStanding);
    setCancelling(false);
    // Because of that, failure is read from the action's type. An error that isOver recognises is
    // passed over in silence, as in CancelReservation.
    if (getCancelReservationM.rejected.match(outcome) && !isOver(outcome.error)) onFailure();
  };
  return (
    <View style={styles.notice}>
      <AlertCard
        mode="error"
        icon="alert-circle"
        title="Tu reserva anterior sigue en pie"
        description={`No hemos podido cancelar la reserva con el código ${stillStanding}. Tienes dos mesas reservadas.`}
      />
      <Button
        mode="outlined"
        label="Cancelar la reserva anterior"
        loading={isCancelling}
        onPress={retry}
      />
    </View>
  );
}

const styles = StyleSheet.create({ notice: { gap: Spacer.spacer12 } });
