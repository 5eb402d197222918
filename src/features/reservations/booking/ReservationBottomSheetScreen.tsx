/*
 * Runs the booking sheet, whose four pages share one draft. The outer screen settles which
 * restaurant the route is for and starts a new sheet when the params change. The inner one joins
 * the draft, the offer, the guest's form and the submission: the page index picks the condition
 * for the next button, and the last page submits instead of turning. When the calendar finds no
 * day to offer, it sends people back to the first page with the reason.
 */
import { useEffect, useEffectEvent, useLayoutEffect, useRef, useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';

import { Loader } from '@/Components/Atoms/Loader';
import { Text } from '@/Components/Atoms/Text';
import { AlertCard } from '@/Components/Molecules/AlertCard';
import { ButtonsReserve } from '@/Components/Molecules/ButtonsReserve';
import { Pager, usePager } from '@/Components/Molecules/Pager';
import { Stepper } from '@/Components/Molecules/Stepper';
import {
  BottomSheetTemplate,
  type BottomSheetTemplateHandle,
} from '@/Components/Organisms/BottomSheet';
import { usePresent } from '@/core/clock/present';
import { dataOf } from '@/core/loading';
import { SCREEN_NAMES, useNavigation, useRoute } from '@/core/navigation';
import { showAlert } from '@/platform/alert';
import { useKeyboardVisible } from '@/platform/keyboard';
import { RestaurantTheme, Spacer } from '@/theme';

import type { SheetPurpose } from '../routes';
import { isPast, isTable } from '../rules';
import { useReservation } from '../useReservation';
import {
  ModalModifyReserve,
  ModalRefused,
  ModalReserveEdit,
  ModalReserveError,
  ModalUnanswered,
} from './dialogs';
import { DraftProvider, useNewDraft } from './draft';
import { guestOf } from './form';
import { ReserveAssistants } from './ReserveAssistants';
import { ReserveCalendar } from './ReserveCalendar';
import { ReserveListHours } from './ReserveListHours';
import { ReservePersonalData } from './ReservePersonalData';
import { useBookOnce } from './useBookOnce';
import { useGuestForm } from './useGuestForm';
import { STEPS, useOffer } from './useOffer';

/**
 * In milliseconds: after 8 seconds of creating, the loader changes its words.
 */
const LONG_WAIT = 8000;

/** Books a table in four steps: how many, which day, at what hour, and who. */
export function ReservationBottomSheetScreen() {
  const navigation = useNavigation();
  const { params } = useRoute<'RESERVATION_BOTTOM_SHEET'>();
  const { restaurantData } = useReservation('restaurantData');
  // The sheet keeps its restaurant, also on a browser's way forward, whichever is chosen later.
  const keepRestaurant = useEffectEvent(() =>
    navigation.setParams({ restaurantData: { ...restaurantData, reservationCode: '' } }),
  );
  // Only for a route opened without params. The empty `reservationCode` makes it a new booking,
  // and until the params are set nothing is drawn.
  useLayoutEffect(() => {
    if (!params) keepRestaurant();
  }, [params]);

  // Who comes back to it for another table begins anew.
  const [opened, setOpened] = useState({ params, times: 0 });
  // Params are compared by identity. A new object raises `times`, which changes the key and so
  // remounts the sheet with a fresh draft, page and form. Params filled in by the effect above
  // count as well, from 0 to 1, before any sheet was shown.
  if (params !== opened.params) setOpened({ params, times: opened.times + 1 });
  return (
    params && (
      <RestaurantTheme brandId={params.restaurantData.brandId}>
        <BookingSheet key={opened.times} {...params} />
      </RestaurantTheme>
    )
  );
}

function BookingSheet({ restaurantData, reservationData: replaced }: SheetPurpose) {
  const navigation = useNavigation();
  const { height } = useWindowDimensions();
  const keyboardVisible = useKeyboardVisible();
  const { screenIndex, from, onHandlePagination } = usePager();
  // 'none' opens a dialog because no day fits; 'failed' shows an alert on the first page because
  // the days could not be read.
  const [missing, setMissing] = useState<'none' | 'failed'>();
  const sheet = useRef<BottomSheetTemplateHandle>(null);
  const own = useNewDraft(restaurantData);
  const { draft } = own;
  const offer = useOffer(screenIndex, own);
  // Undefined until the zones are loaded, and also when they fail, so the form and the booking
  // have to do without them.
  const zones = dataOf(offer.zones.load)?.zones;
  const guest = useGuestForm(replaced, zones);
  // The guest's data lives in its own form and is merged into the draft on each render, so a
  // submission gets the values as they stand.
  const booking = useBookOnce({
    restaurantData,
    draft: { ...draft, reservationData: guestOf(guest.values, zones) },
  });
  const { isCreating } = booking;
  // A reservation code means that an existing booking is being changed. It decides which dialog
  // appears when there is no day.
  const isModifying = !!restaurantData.reservationCode;

  // A ref takes effect at once, so a second press cannot open a second alert. It stays true after
  // 'Sí, salir', while the sheet is closing, and only 'No, continuar' resets it.
  const isAsked = useRef(false);
  const leave = () => {
    // While the booking is being created the close button does nothing.
    if (isCreating || isAsked.current) return;
    isAsked.current = true;
    showAlert({
      title: '¿Deseas salir?',
      message: 'Si cancelas este proceso perderás toda la información',
      buttons: [
        {
          text: 'Sí, salir',
          // The route is left only after the closing animation, which takes `goBack` as its
          // callback.
          onPress: () => void sheet.current?.closeWithAnimation(navigation.goBack),
        },
        {
          text: 'No, continuar',
          style: 'cancel',
          onPress: () => {
            isAsked.current = false;
          },
        },
      ],
    });
  };

  // Cancels nothing itself. It hands the wish to the confirmation screen if that is in the stack,
  // and `merge` keeps the params that screen already has. Otherwise it just goes back.
  const cancelReplaced = () => {
    const confirmation = SCREEN_NAMES.RESERVE_CONFIRMATION;
    const isUnderneath = navigation.getState().routes.some(({ name }) => name === confirmation);
    if (isUnderneath) navigation.popTo(confirmation, { cancelReservation: true }, { merge: true });
    else navigation.goBack();
  };

  const { date, hour } = draft;
  // The day is asked about with an empty hour, apart from the chosen hour: at 15:00 an hour of
  // 14:00 is over, though today may still have later ones.
  const isDayOver = usePresent(now => isPast({ date, hour: '' }, now));
  const isHourOver = usePresent(now => isPast({ date, hour }, now));
  // One condition for each page, in page order, so a new or moved page needs its entry moved too.
  // On the last page pending zones hold the button back but failed ones do not, as a zone is not
  // needed to book.
  const isIncomplete = [
    draft.assistants <= 0,
    !date || isDayOver,
    !hour || isHourOver,
    !isTable(draft) || isHourOver || offer.zones.load.status === 'pending' || !guest.isValid,
  ][screenIndex];
  const isLast = screenIndex === STEPS.length - 1;

  const turnTo = (target: number, kind: 'back' | 'continue') => {
    // Clears an earlier failure, so the alert goes when people try again.
    setMissing(undefined);
    if (isLast && kind === 'continue') void booking.submit();
    else onHandlePagination(target);
  };
  // Turns one page back, from the calendar to the party size. It does not go through `turnTo`,
  // which would clear the reason instead of setting it.
  const backToPeople = (reason: 'none' | 'failed') => {
    onHandlePagination(-1);
    setMissing(reason);
  };

  // Closing either of these dialogs only drops the reason and leaves people on the first page,
  // free to change the number.
  const dialog = { onPressClose: () => setMissing(undefined) };
  // Title and footer are hidden while the keyboard is up, which leaves their room to the fields.
  return (
    <BottomSheetTemplate
      ref={sheet}
      animated
      isVisible
      height={height * 0.9}
      withScrollView={false}
      onClosePress={leave}
      closeButtonStyle={styles.close}
    >
      {!keyboardVisible && (
        <Text.Heading size="m" strong level={1} style={styles.title}>
          Reservar
        </Text.Heading>
      )}
      <Pager screenIndex={screenIndex} from={from}>
        <DraftProvider value={own}>
          {screenIndex === 0 && <ReserveAssistants hasFailed={missing === 'failed'} />}
          {screenIndex === 1 && <ReserveCalendar offer={offer.days} onMissing={backToPeople} />}
          {screenIndex === 2 && <ReserveListHours offer={offer.hours} />}
          {screenIndex === 3 && <ReservePersonalData form={guest} offer={offer.zones} />}
        </DraftProvider>
      </Pager>
      {!keyboardVisible && (
        <View style={styles.footer}>
          {isLast && isHourOver && (
            <AlertCard
              mode="error"
              description="La hora que elegiste ya ha pasado. Vuelve atrás y elige otra."
            />
          )}
          <Stepper length={STEPS.length} step={screenIndex + 1} />
          <ButtonsReserve
            screenIndex={screenIndex}
            onlyOne={screenIndex === 0}
            nextLabel={isLast ? 'CONFIRMAR' : 'Continuar'}
            disabledNextButton={isIncomplete}
            handlePress={turnTo}
          />
        </View>
      )}
      {isCreating ? (
        <Creating />
      ) : (
        <Loader fullscreen visible={offer.isAwaited} size="medium" label="Procesando..." />
      )}

      {isModifying ? (
        <ModalReserveEdit
          {...dialog}
          visible={missing === 'none'}
          onPressKeepReserve={navigation.goBack}
          onPressCancelReserve={cancelReplaced}
        />
      ) : (
        <ModalReserveError
          {...dialog}
          visible={missing === 'none'}
          onPressChangeRestaurant={() => {
            // The sheet's route goes first, so that going back from the restaurants does not
            // return to it.
            navigation.goBack();
            navigation.navigate(SCREEN_NAMES.RESTAURANTS);
          }}
        />
      )}
      <ModalModifyReserve
        visible={booking.question === 'modify'}
        onConfirm={() => void booking.book()}
        onClose={booking.close}
      />
      <ModalRefused
        isModifying={isModifying}
        visible={booking.question === 'refused'}
        onClose={booking.close}
      />
      <ModalUnanswered
        visible={booking.question === 'unanswered' || booking.question === 'repeat'}
        isRepeating={booking.question === 'repeat'}
        restaurantData={restaurantData}
        email={guest.values.email}
        onConfirm={() => void booking.book()}
        onClose={booking.close}
      />
    </BottomSheetTemplate>
  );
}

/**
 * Mounted only while a booking is being created, so each attempt starts its wait from zero.
 */
function Creating() {
  const [isLong, setIsLong] = useState(false);
  useEffect(() => {
    const timer = setTimeout(() => setIsLong(true), LONG_WAIT);
    // An answer within the 8 seconds unmounts this, and the timer must not outlive it.
    return () => clearTimeout(timer);
  }, []);
  return (
    <Loader
      fullscreen
      visible
      size="medium"
      label={isLong ? 'El restaurante tarda en contestar. Espera un momento...' : 'Procesando...'}
    />
  );
}

const styles = StyleSheet.create({
  close: { top: Spacer.spacer24, right: Spacer.spacer24 },
  title: { marginHorizontal: Spacer.spacer24, marginBottom: Spacer.spacer16 },
  footer: {
    alignItems: 'center',
    gap: Spacer.spacer16,
    paddingTop: Spacer.spacer16,
    paddingHorizontal: Spacer.spacer24,
  },
});
