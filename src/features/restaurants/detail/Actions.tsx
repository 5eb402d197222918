/*
 * Shows the buttons below a restaurant's details, chosen by the current flow: one to order for
 * those who take away, otherwise one to book and one to read the menu. Booking hands the
 * restaurant to the reservation state and opens the sheet. The menu opens if the one loaded
 * belongs to this restaurant; if not, a notice does.
 */
import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';

import { Button } from '@/Components/Atoms/Button';
import { AlertPopup } from '@/Components/Organisms/AlertPopup';
import { AppModal, type AppModalHandle } from '@/Components/Organisms/Modal';
import { ThemeIds } from '@/core/brands';
import { SCREEN_NAMES, useNavigation, useRoute } from '@/core/navigation';
import { FlowType } from '@/core/ordering/flowType';
import { useMenuFiltersNew, useMenuOf } from '@/features/menu';
import { useTAD } from '@/features/ordering';
import { bookedAt, useReservation } from '@/features/reservations';
import { Spacer } from '@/theme';

import type { RestaurantRecord } from '../record';
import { useOrderFrom } from '../useOrderFrom';

const BOOKING_SERVICE = '20';

/**
 * Takes both a code and the booking service. A missing code, '' and '-' all count as none:
 * 'kiro-centro' with service '20' can be booked, '-' can't.
 */
const takesBookings = ({ codReserva = '-', serviciosPorUnidad = [] }: RestaurantRecord) =>
  !['', '-'].includes(codReserva) &&
  serviciosPorUnidad.some(({ servicio }) => servicio === BOOKING_SERVICE);

interface ActionsProps {
  restaurant: RestaurantRecord;
  isOpen: boolean;
}

/** What can be done with the restaurant: order where people take away, else book and read the menu. */
export const Actions = (props: ActionsProps) => (
  <View style={styles.actions}>
    {useTAD().flowType === FlowType.TAKE_AWAY ? <Order {...props} /> : <Visit {...props} />}
  </View>
);

function Order({ restaurant, isOpen }: ActionsProps) {
  const { distance, prevroute } = useRoute<'RESTAURANT_DETAIL'>().params;
  const { orderFrom } = useOrderFrom();
  // People who came from another screen, such as ORDER_SCREEN, get no order button here. The
  // return stays below the hooks, which must run at every render.
  if (prevroute) return null;

  // The record's own distance goes first. If it is missing or 0, the route's is used, turned into
  // a number, and 0 if there is none.
  const order = () =>
    orderFrom({ ...restaurant, distance: restaurant.distance || Number(distance ?? 0) });
  return <Button label="Realizar pedido" disabled={!isOpen} onPress={order} />;
}

function Visit({ restaurant }: ActionsProps) {
  const navigation = useNavigation();
  const { initReservationWith } = useReservation();
  const { clearFilterByQuery, restaurantSelected, isLoading } = useMenuFiltersNew();
  const menuMissing = useRef<AppModalHandle>(null);
  const { marca, lineaDeNegocio: line, codigoPos } = restaurant;
  const { isOwn, ask } = useMenuOf(line, codigoPos);
  // True until the loaded menu is this restaurant's and complete. Without a business line or a
  // codigoPos there is no menu to wait for, so this doesn't hold the button back.
  const isMenuAwaited = !!line && !!codigoPos && (!isOwn || isLoading);

  // The restaurant is set before the sheet opens, so the sheet finds it in the state.
  const book = () => {
    initReservationWith(bookedAt(restaurant));
    navigation.navigate(SCREEN_NAMES.RESERVATION_BOTTOM_SHEET);
  };
  // A query left from an earlier visit would narrow the menu, so it is cleared first. The menu
  // must be this restaurant's and name a shop; anything else opens the notice.
  const readMenu = () => {
    clearFilterByQuery();
    if (isOwn && restaurantSelected?.IdTienda)
      navigation.navigate(SCREEN_NAMES.MENU, { line, restaurant: codigoPos });
    else menuMissing.current?.open();
  };
  // Closing also asks for the menu again, so that the next press may find it.
  const closeNotice = () => {
    menuMissing.current?.close();
    ask();
  };

  return (
    <>
      <Button
        label="Reservar"
        iconLeft="calendar"
        disabled={!takesBookings(restaurant)}
        onPress={book}
      />
      <Button
        label="Consultar la carta"
        mode="outlined"
        iconLeft="menu-restaurant"
        disabled={isMenuAwaited || !marca || marca === ThemeIds.Kiro_XN}
        onPress={readMenu}
      />
      <AppModal ref={menuMissing} hideClose onRequestClose={closeNotice}>
        <AlertPopup
          topCloseButton
          iconName="info"
          heading="Ha ocurrido un error"
          description="Por el momento no se puede consultar esta carta, intenta con otro de nuestros restaurantes."
          btnText="Carta no disponible"
          onPress={closeNotice}
        />
      </AppModal>
    </>
  );
}

const styles = StyleSheet.create({
  actions: {
    gap: Spacer.spacer16,
    paddingHorizontal: Spacer.spacer24,
    paddingBottom: Spacer.spacer24,
  },
});
