/*
 * Shows a standing booking and joins the ways to act on it: change it, cancel it, save it in the
 * calendar, go home or sign up. The manage sheet leads either to the booking sheet or to the
 * cancel sheet, and a route param can open the cancel sheet directly. Once cancelled, the details
 * give way to GoneReservation, while the sheets and modals stay mounted outside that branch so
 * that the cancellation can still show its closing modal. Failures from both kinds of cancelling
 * meet in one error dialog.
 */
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { Text } from '@/Components/Atoms/Text';
import { InvitationMessage } from '@/Components/Molecules/InvitationMessage';
import { BottomSheet, type BottomSheetHandle } from '@/Components/Organisms/BottomSheet';
import { Footer } from '@/Components/Organisms/Footer';
import { ModalErrorConection } from '@/Components/Organisms/ModalErrorConection';
import { SCREEN_NAMES, useNavigation, useRoute } from '@/core/navigation';
import { splitSurnames } from '@/core/text';
import { useAuthentication, useUserSession } from '@/features/account';
import { Colors, Spacer } from '@/theme';

import type { Booking } from '../records';
import { useReservation } from '../useReservation';
import { BookingDetails } from './BookingDetails';
import { CancelReservation } from './CancelReservation';
import { ChangedNotice } from './ChangedNotice';
import { GoneReservation } from './GoneReservation';
import { ManageReservationModal } from './ManageReservationModal';
import { confirmationOf } from './rules';
import { SaveOnCalendarButton } from './SaveOnCalendarButton';
import { StandingReservation } from './StandingReservation';

/** A booking that stands, with all that can be done about it. */
export function Confirmation({ booking }: { booking: Booking }) {
  const navigation = useNavigation();
  const { isLoggedIn } = useUserSession();
  const { setPageOne } = useAuthentication();
  const { clearSteps, clearCreatedReservation, clearReservationStatus, clearError } =
    useReservation();
  // Its two follow-ups are handed to close as callbacks instead of being called beside it, which
  // leaves it to the sheet when the next one opens.
  const manageSheet = useRef<BottomSheetHandle>(null);
  const cancelSheet = useRef<BottomSheetHandle>(null);
  // Shared by StandingReservation and CancelReservation, which both get fail. Confirming the
  // dialog sets it back, so a second failure can show it again.
  const [hasFailed, setFailed] = useState(false);
  // People may come back here after they have cancelled it and gone home.
  const [isCancelled, setCancelled] = useState(false);
  useAskedToCancel(() => cancelSheet.current?.open());

  // Worked out from the booking on each render and passed to the details, the calendar button and
  // the cancel sheet, so that they tell the same thing.
  const data = confirmationOf(booking);
  const fail = () => setFailed(true);

  // booking.code is written after the spread, so it wins over a reservationCode that
  // restaurantData already holds. The draft goes along as the values to start from.
  const modify = () => {
    const { restaurantData, draft } = booking;
    // Another one may lie open further down, for another table.
    navigation.push(SCREEN_NAMES.RESERVATION_BOTTOM_SHEET, {
      restaurantData: { ...restaurantData, reservationCode: booking.code },
      reservationData: draft,
    });
  };
  // The four clears empty what the reservation flow left in the store before leaving, so that a
  // new booking doesn't begin with the steps, status or error of this one.
  const goHome = () => {
    clearSteps();
    clearCreatedReservation();
    clearReservationStatus();
    clearError();
    navigation.navigate(SCREEN_NAMES.HOME);
  };
  // Fills the first sign-up page with what the guest gave for the booking. The repeated email and
  // the password stay empty, so people have to type them themselves.
  const signUp = () => {
    const { name, lastName, email, phone } = booking.draft.reservationData;
    // The booking keeps both surnames in one field and the form wants two, hence the split. The
    // names differ by more than case: surname takes the first part, lastname the second.
    const [surname, lastname] = splitSurnames(lastName);
    setPageOne({ email, confirmemail: '', password: '', name, surname, lastname, phone });
    navigation.navigate(SCREEN_NAMES.AUTH, { screen: SCREEN_NAMES.SIGN_UP });
  };

  return (
    <>
      {isCancelled ? (
        <GoneReservation reason="CANCELLED" />
      ) : (
        <>
          <View style={styles.content}>
            <Text.Body size="m">
              Tu reserva en <Text.Body strong>{data.restaurantData.name}</Text.Body> ha sido
              confirmada.
            </Text.Body>
            <StandingReservation code={booking.code} onFailure={fail} />
            <View style={styles.code}>
              <Text.Heading size="l" selectable>
                {data.reserveCode}
              </Text.Heading>
              <Text.Body size="m">Código de reserva</Text.Body>
            </View>
            <BookingDetails data={data} booking={booking} />
            <SaveOnCalendarButton confirmationData={data} />
            <Important />
          </View>
          <Footer
            direction="column"
            primaryButton={{
              label: 'Gestionar tu reserva',
              iconLeft: 'edit',
              onPress: () => manageSheet.current?.open(),
            }}
            secondaryButton={{ label: 'Volver al inicio', onPress: goHome }}
          />
        </>
      )}
      {!isLoggedIn && <InvitationMessage onPress={signUp} />}

      <BottomSheet ref={manageSheet}>
        <ManageReservationModal
          onPressModifyReservation={() => manageSheet.current?.close(modify)}
          onPressCancel={() => manageSheet.current?.close(() => cancelSheet.current?.open())}
        />
      </BottomSheet>
      <CancelReservation
        bottomSheetCancelRef={cancelSheet}
        confirmationData={data}
        onFailure={fail}
        onCancelled={() => setCancelled(true)}
        onPressGoHome={goHome}
      />
      <ModalErrorConection visible={hasFailed} onConfirm={() => setFailed(false)} />
      <ChangedNotice code={booking.code} />
    </>
  );
}

/** The booking sheet sends people back here to cancel what they could not change. */
function useAskedToCancel(ask: () => void) {
  const navigation = useNavigation();
  // Compared with true, so an absent param and the false written below both count as not asked.
  const isAsked = useRoute<'RESERVE_CONFIRMATION'>().params?.cancelReservation === true;
  // Reads the latest ask and navigation without being a dependency; ask is a new function on each
  // render and would otherwise run the effect again and again.
  const answer = useEffectEvent(() => {
    // The param is put back so that a later request is a change the effect can see: true, false,
    // then true again asks twice. Left at true, the second request would go unnoticed.
    navigation.setParams({ cancelReservation: false });
    ask();
  });
  useEffect(() => {
    if (isAsked) answer();
  }, [isAsked]);
}

function Important() {
  const navigation = useNavigation();
  // Goes back to the first screen of the stack before navigating, so the hub isn't opened on top
  // of this confirmation and those below it.
  const openHub = () => {
    navigation.popToTop();
    navigation.navigate(SCREEN_NAMES.ORDERS_RESERVATIONS);
  };
  return (
    <View style={styles.important}>
      <Text.Body size="m" strong>
        Información importante
      </Text.Body>
      <Text.Body size="m">
        Te reservaremos la mesa durante 10 minutos. Avísanos si te retrasas.
      </Text.Body>
      <Text.Body size="m">
        Consulta o modifica tu reserva en cualquier momento en{' '}
        <Text.Body underlined color={Colors.general.info[0]} onPress={openHub}>
          Pedidos y reservas.
        </Text.Body>
      </Text.Body>
    </View>
  );
}

const styles = StyleSheet.create({
  content: {
    gap: Spacer.spacer24,
    paddingHorizontal: Spacer.spacer24,
    paddingTop: Spacer.spacer16,
  },
  code: {
    alignItems: 'center',
    padding: Spacer.spacer16,
    borderWidth: 1,
    borderColor: Colors.general.neutral[300],
  },
  important: { gap: Spacer.spacer8 },
});
