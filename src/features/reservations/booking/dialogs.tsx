/*
 * Holds the dialogs that stop or question a booking: no tables in the days ahead, a change to
 * confirm, a refusal, and a request whose answer never came. They keep no state of their own: the
 * caller decides through visible which one shows, and hears of the choice through callbacks. Only
 * the last one acts by itself, as it can lead to the search by code or call the restaurant.
 */
import { Button } from '@/Components/Atoms/Button';
import { Dialog, Notice } from '@/Components/Organisms/Modal';
import { SCREEN_NAMES, useNavigation } from '@/core/navigation';
import { openLink } from '@/platform/links';

import type { ReservationRestaurantData } from '../records';

/** For how many days ahead restaurants take bookings. */
const RESERVATION_DATES_RANGE = 40;

interface NoAvailabilityProps {
  visible: boolean;
  onPressClose: () => void;
}

interface ModalReserveErrorProps extends NoAvailabilityProps {
  onPressChangeRestaurant: () => void;
}

export const ModalReserveError = (props: ModalReserveErrorProps) => (
  <Dialog visible={props.visible} onClose={props.onPressClose}>
    <Notice
      icon="calendar-x"
      title="No podemos avanzar con la reserva"
      text={`Durante los próximos ${RESERVATION_DATES_RANGE} días, el restaurante seleccionado no tiene disponibilidad para recibir a la cantidad de personas indicada. Prueba seleccionando otro restaurante.`}
    >
      <Button label="Cambiar restaurante" onPress={props.onPressChangeRestaurant} />
    </Notice>
  </Dialog>
);

interface ModalReserveEditProps extends NoAvailabilityProps {
  onPressKeepReserve: () => void;
  onPressCancelReserve: () => void;
}

/**
 * For a booking that is being changed: people either keep the one they have or cancel it, and
 * closing the dialog is a third outcome with its own callback.
 */
export const ModalReserveEdit = (props: ModalReserveEditProps) => (
  <Dialog visible={props.visible} onClose={props.onPressClose}>
    <Notice
      icon="calendar-x"
      title="No podemos continuar con la modifiación"
      text={`Durante los próximos ${RESERVATION_DATES_RANGE} días, el restaurante que seleccionaste no tiene disponibilidad.`}
    >
      <Button label="Mantener reserva" onPress={props.onPressKeepReserve} />
      <Button mode="outlined" label="Cancelar reserva" onPress={props.onPressCancelReserve} />
    </Notice>
  </Dialog>
);

interface AskedProps {
  visible: boolean;
  onConfirm: () => void;
  onClose: () => void;
}

/**
 * The Dialog gets no onClose here, unlike those above, so an answer comes through one of the two
 * buttons.
 */
export const ModalModifyReserve = ({ visible, onConfirm, onClose }: AskedProps) => (
  <Dialog visible={visible}>
    <Notice
      icon="calendar"
      title="Está modificando su reserva"
      text="¿Desea confirmar su nueva reserva?"
    >
      <Button label="CONFIRMAR RESERVA" onPress={onConfirm} />
      <Button mode="outlined" label="Volver" onPress={onClose} />
    </Notice>
  </Dialog>
);

/**
 * Shared with the alert that useBookOnce shows once the sheet is gone, so that people read the
 * same title either way. The tests look for the text of REFUSED word for word.
 */
export const REFUSED = 'La mesa no está reservada';
export const UNKNOWN = 'No sabemos si tu mesa está reservada';

interface ModalRefusedProps {
  visible: boolean;
  /** The booking was to take the place of another one. */
  isModifying: boolean;
  onClose: () => void;
}

/**
 * Whoever was changing a booking reads that it has not changed, rather than that they have no
 * table, since the former one is cancelled only after a new one is made.
 */
export const ModalRefused = ({ visible, isModifying, onClose }: ModalRefusedProps) => (
  <Dialog visible={visible}>
    <Notice
      icon="calendar-x"
      title={isModifying ? 'Tu reserva no ha cambiado' : REFUSED}
      text="No hemos podido hacer la reserva. Puedes volver a intentarlo, o cambiar el día o la hora: tus datos siguen aquí."
    >
      <Button label="Entendido" onPress={onClose} />
    </Notice>
  </Dialog>
);

/**
 * Takes onConfirm from AskedProps, but calls it only when isRepeating, as only then is there a
 * button to book again.
 */
interface ModalUnansweredProps extends AskedProps {
  /** People want to book once more: they may, once they are sure that no table is theirs. */
  isRepeating: boolean;
  restaurantData: ReservationRestaurantData;
  /** The address to which a code is sent. */
  email: string;
}

/** The platform may have booked the table without a word: only its e-mail or the restaurant know. */
export function ModalUnanswered(props: ModalUnansweredProps) {
  // One dialog for two moments: right after a request without an answer, and later, when people
  // try to book at the same restaurant again.
  const { visible, isRepeating, email, onConfirm, onClose } = props;
  const navigation = useNavigation();
  const { phone, reservationCode: former } = props.restaurantData;
  // Begins with a blank because it is glued to the sentence before it. With the former code 12 it
  // adds that booking 12 still stands; without a code it adds nothing. The text for repeating
  // leaves it out.
  const standing = former ? ` Tu reserva anterior, con el código ${former}, sigue en pie.` : '';
  return (
    <Dialog visible={visible} onClose={onClose}>
      <Notice
        icon="info"
        title={isRepeating ? 'Puede que ya tengas mesa aquí' : UNKNOWN}
        text={
          isRepeating
            ? 'No nos llegó la respuesta a tu última reserva. Si has recibido un código por email, la mesa es tuya. Reserva de nuevo solo si estás seguro de que no la tienes.'
            : `No nos ha llegado la respuesta del restaurante. Si la reserva se ha hecho, recibirás un código en ${email}. Compruébalo antes de volver a reservar.${standing}`
        }
      >
        <Button
          label="Tengo un código"
          onPress={() => {
            // Closes before it navigates, so that the dialog does not stay open over the search
            // screen.
            onClose();
            navigation.navigate(SCREEN_NAMES.SEARCH_RESERVE);
          }}
        />
        {!!phone && (
          <Button
            mode="outlined"
            iconLeft="phone"
            label="Llamar al restaurante"
            onPress={() => void openLink(`tel:${phone.replace(/\s/g, '')}`).catch(() => undefined)}
          />
        )}
        {isRepeating && (
          <Button mode="text" label="No la tengo, reservar de nuevo" onPress={onConfirm} />
        )}
      </Notice>
    </Dialog>
  );
}
