/*
 * Renders the summary of an order's costs. `orderSums` works out the figures in one call from the
 * order and the cost of its bags, and each figure then goes through `Sum`, which leaves its
 * wording to `amountText`. The total is an ordinary row in larger type below a divider.
 */
import { StyleSheet, View } from 'react-native';

import { Text } from '@/Components/Atoms/Text';
import { BorderRadius, Colors, Spacer } from '@/theme';

import { amountText, orderSums, type PricedOrder } from './sums';

const { neutral } = Colors.general;

interface OrderSumsProps {
  /**
   * May be absent; the rows are drawn all the same, from what `orderSums` gives for `undefined`.
   */
  order?: PricedOrder;
  /** What the order's plastic bags cost, in euros. */
  bags: number;
  /**
   * Decides whether the delivery row is drawn. It hides the row without changing the total, which
   * comes ready from `orderSums`.
   */
  withShipping: boolean;
  totalLabel: string;
}

export function OrderSums({ order, bags, withShipping, totalLabel }: OrderSumsProps) {
  const sums = orderSums(order, bags);
  return (
    <View style={styles.area}>
      <Text.Body size="l" strong level={2}>
        Resumen del pedido
      </Text.Body>
      <View style={styles.box}>
        <Sum label="Total Producto(s):" euros={sums.products} />
        <Sum label="Descuento:" euros={sums.discount} />
        {withShipping && <Sum label="Coste delivery:" euros={sums.shipping} />}
        <Sum label="Tasa envase Ley Plástico 07/2022:" euros={sums.bags} />
        <View style={styles.divider} />
        <Sum isTotal label={totalLabel} euros={sums.total} />
      </View>
    </View>
  );
}

interface SumProps {
  label: string;
  /**
   * Without an amount the row stays, and `amountText` supplies the text for `undefined`.
   */
  euros?: number;
  isTotal?: boolean;
}

/**
 * `accessible` joins the row into one element, so a screen reader reads the label together with
 * its amount. Words in place of an amount may shrink and wrap to the right, while a figure keeps
 * its full width.
 */
const Sum = ({ label, euros, isTotal }: SumProps) => (
  <View accessible style={styles.row}>
    <Text.Body size={isTotal ? 'l' : 'm'} strong={isTotal} style={styles.label}>
      {label}
    </Text.Body>
    <Text.Body
      size={isTotal ? 'l' : 'm'}
      strong
      style={euros === undefined ? styles.words : styles.amount}
    >
      {amountText(euros)}
    </Text.Body>
  </View>
);

const styles = StyleSheet.create({
  area: { gap: Spacer.spacer12 },
  box: {
    gap: Spacer.spacer8,
    padding: Spacer.spacer16,
    borderRadius: BorderRadius.border4,
    backgroundColor: neutral[200],
  },
  row: { flexDirection: 'row', justifyContent: 'space-between', gap: Spacer.spacer8 },
  label: { flexShrink: 1 },
  amount: { flexShrink: 0 },
  words: { flexShrink: 1, textAlign: 'right' },
  divider: { height: 1, backgroundColor: neutral[400] },
});
