/*
 * Lists the guests, day, hour and comment of the reservation held in the store, and opens the
 * booking sheet to change them all at once. The screen edits nothing itself: it passes the stored
 * data on as params and watches the stored status. When that becomes completed, it moves to the
 * confirmation.
 */
import { useEffect, useEffectEvent } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { Button } from '@/Components/Atoms/Button';
import { Icon } from '@/Components/Atoms/Icon';
import { Loader } from '@/Components/Atoms/Loader';
import { Text } from '@/Components/Atoms/Text';
import { Header } from '@/Components/Organisms/Header';
import { useShadowsOnScroll } from '@/Components/Templates/useShadowsOnScroll';
import { SCREEN_NAMES, useNavigation } from '@/core/navigation';
import { Colors, Spacer } from '@/theme';

import { ReservationStatus } from '../records';
import { shownDate } from '../rules';
import { useReservation } from '../useReservation';
import { EstablishmentInfo } from './details';

/** What a booking consists of, and the way to change it. */
export function ModifyReservationScreen() {
  const navigation = useNavigation();
  // The names passed in are the fields this screen reads from the store; components that need
  // nothing but the actions call the same hook without names.
  const { reservationData, restaurantData, reservationStatus, isLoading } = useReservation(
    'reservationData',
    'restaurantData',
    'reservationStatus',
    'isLoading',
  );
  const { shadows, ...scrolling } = useShadowsOnScroll();

  // Navigates without params, so the confirmation gets no code from here and depends on what
  // useBooking finds without one.
  const confirm = useEffectEvent(() => navigation.navigate(SCREEN_NAMES.RESERVE_CONFIRMATION));
  // Runs on mount and whenever the status changes. A status that is already completed on arrival
  // therefore leads straight on to the confirmation.
  useEffect(() => {
    if (reservationStatus === ReservationStatus.completed) confirm();
  }, [reservationStatus]);

  // The titles serve as React keys below, so they have to stay distinct. The date is stored as
  // "2024-07-10" and shown as "10/7/2024"; the other values are shown as they are stored.
  const options = [
    { title: 'Personas', icon: 'users', value: reservationData.assistants },
    { title: 'Fecha', icon: 'calendar', value: shownDate(reservationData.date) },
    { title: 'Hora', icon: 'clock', value: reservationData.hour },
    { title: 'Comentarios', icon: 'comment', value: reservationData.reservationData.comment },
  ];
  // EstablishmentInfo draws nothing unless both name and address are filled, so the list can
  // follow the question directly. The loader covers the whole screen while isLoading holds, the
  // button included.
  return (
    <View style={styles.screen}>
      <Header
        title="Modificar reserva"
        size="medium"
        white
        logo
        shadow={shadows.top}
        backAction={() => navigation.goBack()}
      />
      <ScrollView bounces={false} showsVerticalScrollIndicator={false} {...scrolling}>
        <Text.Body size="m" style={styles.question}>
          ¿Qué cambios necesitas hacer en tu reserva?
        </Text.Body>
        <EstablishmentInfo
          restaurantName={restaurantData.name}
          restaurantAddress={restaurantData.address}
          marginHorizontal="spacer24"
          marginBottom="spacer16"
        />
        {options.map(({ title, icon, value }) => (
          <View key={title} style={styles.option}>
            <Icon iconName={icon} fill={neutral[500]} />
            <View style={styles.texts}>
              <Text.Body size="m" strong>
                {title}
              </Text.Body>
              <Text.Body size="m" color={neutral[500]}>
                {value}
              </Text.Body>
            </View>
          </View>
        ))}
      </ScrollView>
      <View style={styles.band}>
        <Button
          mode="outlined"
          iconLeft="edit"
          label="Modificar todo"
          onPress={() =>
            navigation.push(SCREEN_NAMES.RESERVATION_BOTTOM_SHEET, {
              restaurantData,
              reservationData,
            })
          }
        />
      </View>
      <Loader visible={isLoading} fullscreen size="medium" label="Procesando..." />
    </View>
  );
}

/**
 * Has to stand above the styles, which read it while the module loads. The component above may use
 * it all the same, since it runs later, when it renders.
 */
const { neutral } = Colors.general;

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: neutral.white },
  question: { margin: Spacer.spacer24 },
  option: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacer.spacer12,
    minHeight: 58,
    marginHorizontal: Spacer.spacer24,
  },
  texts: { flexShrink: 1 },
  band: {
    minHeight: '10%',
    justifyContent: 'center',
    paddingTop: Spacer.spacer12,
    paddingBottom: Spacer.spacer24,
    paddingHorizontal: Spacer.spacer24,
  },
});
