/*
 * Shows what a table's bill comes to and what is still owed on it. The amounts come either from a
 * ticket that already carries a payment or from a summary made earlier. From them the paid sum is
 * worked out, and the rows are drawn by a part that other screens can also use by itself. A ticket
 * that can't be read gives a sentence in place of figures, and no ticket gives nothing.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { Text } from '@/Components/Atoms/Text';
import { AlertCard } from '@/Components/Molecules/AlertCard';
import { centsToEuros, eurosToCents, formatEuros } from '@/core/money';
import { Colors, Spacer } from '@/theme';

import {
  amountsOf,
  isReadable,
  type PosTicket,
  type TicketAmounts,
  type TicketSummary,
} from '../bills/records';

interface PayInfoProps {
  /**
   * Leaves out only the "Pagado" row: the pending amount still counts what was paid.
   */
  hidePaymen?: boolean;
  ticket?: TicketSummary;
  /** In its place, a ticket on which a payment was found. */
  ticketPayed?: PosTicket;
}

/** Nothing when the ticket doesn't tell of each payment how much it was. */
const paidOf = ({ FormasPago = [] }: PosTicket) => {
  // Adding in cents avoids the rounding errors of fractions: 10.10 and 5.20 become 1010 + 520 =
  // 1630, so 16.30. An amount of 0 stays 0 and counts as known; only a missing one stays
  // undefined.
  const cents = FormasPago.map(({ Importe }) => Importe && eurosToCents(Importe));
  // One unknown amount makes the whole sum unknown, as a partial sum would pass for the full one.
  // An empty list gives 0, not undefined.
  return cents.includes(undefined)
    ? undefined
    : centsToEuros(cents.reduce<number>((sum, paid = 0) => sum + paid, 0));
};

/** What a ticket comes to, and what is left to pay. */
export function PayInfo({ hidePaymen, ticket, ticketPayed }: PayInfoProps) {
  if (ticketPayed && !isReadable(ticketPayed))
    return (
      <Text.Body size="m">
        En este momento no podemos mostrar lo que queda por pagar. Consulta a tu camarero/a.
      </Text.Body>
    );
  // When both are given, `ticketPayed` wins and `ticket` is not looked at.
  const amounts = ticketPayed ? amountsOf(ticketPayed) : ticket?.payment;
  if (!amounts) return null;
  // `??` keeps a paid sum of 0. The difference serves when there is no `ticketPayed` or one of its
  // payments has no amount: 20 to pay with 5 pending gives 15.
  const paid = (ticketPayed && paidOf(ticketPayed)) ?? amounts.pay - amounts.pending;
  return <Totals {...amounts} paid={hidePaymen ? undefined : paid} />;
}

interface TotalsProps extends Pick<TicketAmounts, 'beforeDiscount' | 'discount' | 'pending'> {
  /**
   * In euros, as a positive number. Undefined drops the row, while 0 still shows it.
   */
  paid?: number;
  style?: StyleProp<ViewStyle>;
}

/**
 * A negative `pending` means too much was paid: -3 is shown as 3 under "Pagado de más", with a
 * warning, while 0 stays an ordinary pending amount. The paid sum is subtracted from 0 because
 * `-paid` would turn 0 into -0, which can be printed with a minus sign.
 */
export const Totals = ({ beforeDiscount, discount, paid, pending, style }: TotalsProps) => (
  <View style={[styles.totals, style]}>
    <Row label="Total:" euros={beforeDiscount} />
    <Row label="Descuento:" euros={discount} />
    {paid !== undefined && <Row label="Pagado:" euros={0 - paid} />}
    <View style={styles.line} />
    {pending < 0 ? (
      <>
        <Row label="Pagado de más:" euros={-pending} strong />
        <AlertCard
          mode="warning"
          description="Se ha pagado más de lo que costaba la cuenta. El restaurante devolverá la diferencia: consulta a tu camarero/a."
        />
      </>
    ) : (
      <Row label="Pendiente por pagar:" euros={pending} strong />
    )}
  </View>
);

/**
 * `accessible` makes the row one element for screen readers, so that a label is read together with
 * its amount.
 */
const Row = ({ label, euros, strong }: { label: string; euros: number; strong?: boolean }) => (
  <View accessible style={styles.row}>
    <Text.Body size={strong ? 'l' : 'm'} strong={strong}>
      {label}
    </Text.Body>
    <Text.Body size={strong ? 'l' : 'm'} strong={strong}>
      {formatEuros(euros)}
    </Text.Body>
  </View>
);

/**
 * Wrapping lets an amount drop below its label when large text leaves no room beside it.
 */
const styles = StyleSheet.create({
  totals: { gap: Spacer.spacer8 },
  row: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'space-between',
    columnGap: Spacer.spacer8,
  },
  line: { height: 1, backgroundColor: Colors.general.neutral[300] },
});
