/*
 * Draws the facts of a booking as labelled rows with icons, for reuse in several views. Detail is
 * the basic row; Establishment and Table build on it, and EstablishmentInfo puts an Establishment
 * in its grey box. Nothing here formats a date or a count: values arrive ready to show.
 */
import { type ReactNode } from 'react';
import { StyleSheet } from 'react-native';

import { Icon } from '@/Components/Atoms/Icon';
import { Text } from '@/Components/Atoms/Text';
import { View, type ViewProps } from '@/Components/Atoms/View';
import { BorderRadius, Colors, Spacer } from '@/theme';

import type { ConfirmationData } from './rules';

const { neutral } = Colors.general;

/** The grey box in which a booking is told. */
export const DetailsBox = ({ children, ...outside }: ViewProps) => (
  <View {...outside} style={styles.box}>
    {children}
  </View>
);

interface DetailProps {
  icon: string;
  label: string;
  value?: ReactNode;
}

/**
 * A value that is falsy leaves the label alone, which is how Establishment uses the row as a
 * heading. An empty hour shows just "Hora:", and a count of 0 would be left out too.
 */
export const Detail = ({ icon, label, value }: DetailProps) => (
  <View row style={styles.detail}>
    <Icon iconName={icon} fill={neutral[500]} />
    <Text.Body size="m" style={styles.text}>
      {label} {!!value && <Text.Body strong>{value}</Text.Body>}
    </Text.Body>
  </View>
);

/**
 * Returns a fragment, so its lines become direct children of the box and get the box's gap between
 * them.
 */
export const Establishment = ({ name, address }: { name: string; address: string }) => (
  <>
    <Detail icon="shop" label="Establecimiento" />
    <Text.Body size="l" strong>
      {name}
    </Text.Body>
    <Text.Body size="m">{address}</Text.Body>
  </>
);

/**
 * people is a node of its own instead of being read from reservation, so a caller can pass the
 * bare number, as the cancel sheet does, or something richer.
 */
interface TableProps {
  reservation: ConfirmationData['reservationData'];
  people: ReactNode;
}

/** For how many, when and where, under the restaurant. */
export const Table = ({ reservation: { date, hour, zone }, people }: TableProps) => (
  <>
    <View style={styles.divider} />
    <Detail icon="users" label="Personas:" value={people} />
    <Detail icon="calendar" label="Fecha:" value={date} />
    <Detail icon="clock" label="Hora:" value={hour} />
    {!!zone && <Detail icon="terrace" label="Zona de preferencia:" value={zone} />}
  </>
);

/**
 * Takes just the two margins from ViewProps. They travel on to DetailsBox, which sets its own
 * style after them, so callers can place the box but not restyle it.
 */
interface EstablishmentInfoProps extends Pick<ViewProps, 'marginBottom' | 'marginHorizontal'> {
  restaurantName?: string;
  restaurantAddress?: string;
}

/**
 * Needs both texts: with an empty or undefined name or address, the whole box is left out rather
 * than half filled.
 */
export const EstablishmentInfo = ({
  restaurantName,
  restaurantAddress,
  ...outside
}: EstablishmentInfoProps) =>
  restaurantName && restaurantAddress ? (
    <DetailsBox {...outside}>
      <Establishment name={restaurantName} address={restaurantAddress} />
    </DetailsBox>
  ) : null;

const styles = StyleSheet.create({
  box: {
    gap: Spacer.spacer8,
    padding: Spacer.spacer16,
    borderRadius: BorderRadius.border4,
    backgroundColor: neutral[200],
  },
  detail: { alignItems: 'center', gap: Spacer.spacer8 },
  text: { flexShrink: 1 },
  divider: { height: 1, marginVertical: Spacer.spacer8, backgroundColor: neutral[300] },
});
