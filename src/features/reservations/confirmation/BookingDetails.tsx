/*
 * Shows the box with everything about a finished booking: where it is, how to get there or call,
 * the table, and the comments. The texts come from data, while booking only adds the id that leads
 * to the restaurant's page. Whatever is not known, such as location, phone or comments, leaves its
 * row out.
 */
import { StyleSheet } from 'react-native';

import { Link } from '@/Components/Atoms/Link';
import { Text } from '@/Components/Atoms/Text';
import { ShareIcon } from '@/Components/Molecules/ShareIcon';
import { SCREEN_NAMES, useNavigation } from '@/core/navigation';
import { formatPhoneNumber } from '@/core/text';
import { openDirections } from '@/platform/directions';
import { openLink } from '@/platform/links';
import { Spacer } from '@/theme';

import type { Booking } from '../records';
import { Detail, DetailsBox, Establishment, Table } from './details';
import { type ConfirmationData, peopleText, shareTextOf } from './rules';

interface BookingDetailsProps {
  data: ConfirmationData;
  booking: Booking;
}

// A device without an application for it stays where it is.
const nothing = () => undefined;

export function BookingDetails({ data, booking: { detail } }: BookingDetailsProps) {
  const navigation = useNavigation();
  const { restaurantData, reservationData } = data;
  const { name, fullAddress, location } = restaurantData;
  // Formatted for reading, and with its blanks taken out again for the tel: link, so 600 111 222
  // is dialled as 600111222.
  const phone = formatPhoneNumber(restaurantData.phone);
  // Comes from the booking's detail, not from restaurantData; without it there is no link to the
  // restaurant's page.
  const id = detail.centroCostosSap;
  return (
    <DetailsBox>
      <ShareIcon body={shareTextOf(data)} style={styles.share} />
      <Establishment name={name} address={fullAddress} />
      {location && (
        <Link
          leftIcon="pin"
          label="¿Cómo llegar?"
          onPress={() => openDirections(location).catch(nothing)}
        />
      )}
      {!!phone && (
        <Link
          leftIcon="phone"
          label={phone}
          accessibilityLabel={`Llamar al ${phone}`}
          onPress={() => openLink(`tel:${phone.replace(/ /g, '')}`).catch(nothing)}
        />
      )}
      {id && (
        <Link
          leftIcon="info"
          label="Ver más info del restaurante"
          onPress={() => navigation.navigate(SCREEN_NAMES.RESTAURANT_DETAIL, { id })}
        />
      )}
      <Table reservation={reservationData} people={peopleText(reservationData.assistants)} />
      {!!reservationData.comments && (
        <>
          <Detail icon="comment" label="Comentarios:" />
          <Text.Body size="m" style={styles.comments}>
            {reservationData.comments}
          </Text.Body>
        </>
      )}
    </DetailsBox>
  );
}

/**
 * The share button is taken out of the flow and laid over the top right corner, so it takes no
 * room from the rows. It comes first in the box, so zIndex is what keeps it above the rows drawn
 * after it.
 */
const styles = StyleSheet.create({
  share: { position: 'absolute', zIndex: 1, top: Spacer.spacer12, right: Spacer.spacer12 },
  comments: { marginLeft: Spacer.spacer32 },
});
