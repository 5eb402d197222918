import { usePreventRemove } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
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
import { useForm } from '@/core/forms';
import { SCREEN_NAMES, useNavigation, useRoute } from '@/core/navigation';
import { useProfile, useUserSession } from '@/features/account';
import { showAlert } from '@/platform/alert';
import { useKeyboardVisible } from '@/platform/keyboard';
import { RestaurantTheme, Spacer } from '@/theme';

import type { ReservationDraft } from '../records';
import { isPast } from '../rules';
import { useReservation } from '../useReservation';
import {
  ModalModifyReserve,
  ModalRefused,
  ModalReserveEdit,
  ModalReserveError,
  ModalUnanswered,
} from './dialogs';
import { guestOf, guestRules, knownGuest } from './form';
import { ReserveAssistants } from './ReserveAssistants';
import { ReserveCalendar } from './ReserveCalendar';
import { ReserveListHours } from './ReserveListHours';
import { ReservePersonalData } from './ReservePersonalData';
import { useBookOnce } from './useBookOnce';

const STEPS = 4;
const LONG_WAIT = 8000;

/** Books a table in four steps: how many, which day, at what hour, and who. */
export const ReservationBottomSheetScreen = () => (
  <RestaurantTheme brandId={useReservation('restaurantData').restaurantData.brandId}>
    <BookingSheet />
  </RestaurantTheme>
);

function BookingSheet() {
  const navigation = useNavigation();
  const { params } = useRoute<'RESERVATION_BOTTOM_SHEET'>();
  const replaced = params?.restaurantData && params;
  const { height } = useWindowDimensions();
  const keyboardVisible = useKeyboardVisible();
  const { screenIndex, from, onHandlePagination } = usePager();
  const [missing, setMissing] = useState<'none' | 'failed'>();
  const sheet = useRef<BottomSheetTemplateHandle>(null);
  const reservation = useReservation(
    'reservationData',
    'restaurantData',
    'zones',
    'isLoading',
    'isLoadingCreate',
    'isLoadingZones',
  );
  const { reservationData, zones, isLoading, isLoadingCreate } = reservation;
  const guest = useGuestForm(replaced?.reservationData ?? reservationData);
  const booking = useBookOnce(replaced);

  const begin = useEffectEvent(() => {
    // A browser's way forward leads back here after the sheet has been left.
    if (!replaced) return reservation.addStep('brand', reservation.restaurantData.name);
    reservation.clearStep('assistants');
    reservation.clearStep('hour');
    reservation.clearStep('date');
    reservation.initReservationWith({ ...replaced.restaurantData, reservationCode: '' });
  });
  /** However people leave, the booking that was on screen before is there again. */
  const end = useEffectEvent(() => {
    reservation.clearSteps();
    reservation.clearModifyReservation();
  });
  useEffect(() => {
    begin();
    return () => end();
  }, []);

  // Whoever left now would not learn whether the table is booked.
  usePreventRemove(isLoadingCreate, () => undefined);
  const isAsked = useRef(false);
  const leave = () => {
    if (isLoadingCreate || isAsked.current) return;
    isAsked.current = true;
    showAlert({
      title: '¿Deseas salir?',
      message: 'Si cancelas este proceso perderás toda la información',
      buttons: [
        {
          text: 'Sí, salir',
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

  const cancelReplaced = () => {
    const confirmation = SCREEN_NAMES.RESERVE_CONFIRMATION;
    const isUnderneath = navigation.getState().routes.some(({ name }) => name === confirmation);
    if (isUnderneath) navigation.popTo(confirmation, { cancelReservation: true }, { merge: true });
    else navigation.goBack();
  };

  const { date, hour } = reservationData;
  const isDayOver = usePresent(now => isPast({ date, hour: '' }, now));
  const isHourOver = usePresent(now => isPast({ date, hour }, now));
  const isIncomplete = [
    reservationData.assistants <= 0,
    !date || isDayOver,
    !hour || isHourOver,
    reservation.isLoadingZones || !guest.isValid || isHourOver,
  ][screenIndex];

  const confirm = () => {
    reservation.addStep('reservationData', guestOf(guest.values, zones.zones));
    void booking.submit();
  };
  const turnTo = (target: number, kind: 'back' | 'continue') => {
    setMissing(undefined);
    if (screenIndex === STEPS - 1 && kind === 'continue') confirm();
    else onHandlePagination(target);
  };
  const backToPeople = (reason: 'none' | 'failed') => {
    onHandlePagination(-1);
    setMissing(reason);
  };

  const dialog = { onPressClose: () => setMissing(undefined) };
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
        {screenIndex === 0 && <ReserveAssistants hasFailed={missing === 'failed'} />}
        {screenIndex === 1 && <ReserveCalendar onMissing={backToPeople} />}
        {screenIndex === 2 && <ReserveListHours />}
        {screenIndex === 3 && <ReservePersonalData form={guest} />}
      </Pager>
      {!keyboardVisible && (
        <View style={styles.footer}>
          {screenIndex === STEPS - 1 && isHourOver && (
            <AlertCard
              mode="error"
              description="La hora que elegiste ya ha pasado. Vuelve atrás y elige otra."
            />
          )}
          <Stepper length={STEPS} step={screenIndex + 1} />
          <ButtonsReserve
            screenIndex={screenIndex}
            onlyOne={screenIndex === 0}
            nextLabel={screenIndex === STEPS - 1 ? 'CONFIRMAR' : 'Continuar'}
            disabledNextButton={isIncomplete}
            handlePress={turnTo}
          />
        </View>
      )}
      {isLoadingCreate ? (
        <Creating />
      ) : (
        <Loader fullscreen visible={isLoading} size="medium" label="Procesando..." />
      )}

      {replaced ? (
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
        isModifying={!!replaced}
        visible={booking.question === 'refused'}
        onClose={booking.close}
      />
      <ModalUnanswered
        visible={booking.question === 'unanswered' || booking.question === 'repeat'}
        isRepeating={booking.question === 'repeat'}
        former={booking.former}
        onConfirm={() => void booking.book()}
        onClose={booking.close}
      />
    </BottomSheetTemplate>
  );
}

function useGuestForm({ reservationData: last }: ReservationDraft) {
  const { zones } = useReservation('zones');
  const { isLoggedIn } = useUserSession();
  const { profile, contact } = useProfile();
  const [known] = useState(() => knownGuest(last, profile, contact));
  return useForm(known, guestRules({ isLoggedIn, zones: zones.zones }));
}

function Creating() {
  const [isLong, setIsLong] = useState(false);
  useEffect(() => {
    const timer = setTimeout(() => setIsLong(true), LONG_WAIT);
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
