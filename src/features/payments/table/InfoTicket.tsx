/*
 * Draws where a ticket was opened and its details, in two cards that share their frame and the
 * small `Name` and `Moment` rows. The long card takes the whole restaurant and adds its address;
 * the short one needs only the name, and lets its details wrap side by side.
 */
import { type StyleProp, StyleSheet, type TextStyle, View } from 'react-native';

import { Icon } from '@/Components/Atoms/Icon';
import { Loader } from '@/Components/Atoms/Loader';
import { Text } from '@/Components/Atoms/Text';
import { addressFormat } from '@/core/text';
import { BorderRadius, Colors, Spacer } from '@/theme';

import type { TicketSummary } from '../bills/records';
import type { PayAndGoRestaurant } from '../bills/usePayAndGo';

/**
 * Both may still be on their way: without a restaurant there is only a loader, and without a
 * ticket the card is drawn with no details under its line.
 */
interface InfoTicketProps {
  restaurant?: PayAndGoRestaurant;
  ticket?: Pick<TicketSummary, 'infoTicket'>;
}

/** Where and since when a ticket has been open. */
export function InfoTicket({ restaurant, ticket }: InfoTicketProps) {
  if (!restaurant) return <Loader visible size="medium" />;
  const { name, address: street, location, postalCode } = restaurant;
  return (
    <View style={styles.card}>
      <Name numberOfLines={1}>{name}</Name>
      <Text.Body size="m" numberOfLines={2}>
        {addressFormat({ street, location, postalCode })}
      </Text.Body>
      <View style={styles.line} />
      {ticket?.infoTicket.map(info => (
        <Moment key={info.text} {...info} valueStyle={styles.value} />
      ))}
    </View>
  );
}

/** The same in short. */
export const PlaceCard = ({
  restaurant,
  ticket,
}: {
  /**
   * May be undefined while the restaurant is still loading; the card is drawn all the same, with
   * the icon and no name.
   */
  restaurant?: string;
  ticket: TicketSummary;
}) => (
  <View style={styles.card}>
    <Name>{restaurant}</Name>
    <View style={styles.line} />
    <View style={styles.opening}>
      {ticket.infoTicket.map(info => (
        <Moment key={info.text} {...info} />
      ))}
    </View>
  </View>
);

/**
 * The text takes the room that the icon leaves, so a long name is cut or wrapped inside the row.
 * `style` stands after the spread, so props can't override it.
 */
const Name = (text: { numberOfLines?: number; children?: string }) => (
  <View style={styles.row}>
    <Icon iconName="shop" fill={neutral[600]} />
    <Text.Body size="m" strong {...text} style={styles.text} />
  </View>
);

type MomentProps = TicketSummary['infoTicket'][number] & { valueStyle?: StyleProp<TextStyle> };

/**
 * `accessible` makes the row one element for screen readers, so that label and value are read
 * together. Only the long card passes `valueStyle`, which pushes the value to the right edge; in
 * the short card it follows its label.
 */
const Moment = ({ icon, text, value, valueStyle }: MomentProps) => (
  <View accessible style={styles.row}>
    <Icon iconName={icon} fill={neutral[600]} />
    <Text.Body size="m">{text}</Text.Body>
    <Text.Body size="m" strong numberOfLines={1} style={valueStyle}>
      {value}
    </Text.Body>
  </View>
);

/**
 * The components above read these constants only when they render, after the whole module has run,
 * so they may be declared below them.
 */
const { neutral } = Colors.general;
const styles = StyleSheet.create({
  card: {
    gap: Spacer.spacer8,
    padding: Spacer.spacer16,
    borderWidth: 1,
    borderRadius: BorderRadius.border8,
    borderColor: neutral[300],
  },
  row: { flexDirection: 'row', alignItems: 'center', gap: Spacer.spacer8 },
  text: { flex: 1 },
  line: { height: 1, backgroundColor: neutral[300] },
  value: { flex: 1, textAlign: 'right' },
  opening: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between', gap: 8 },
});
