/*
 * Lists a ticket's products as a table, with the number of units in the heading and a link that
 * asks the parent to read the ticket again. The header and the products go through the same `Row`.
 * No state is kept here: count and rows are worked out from `products` at each render.
 */
import { type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { Link } from '@/Components/Atoms/Link';
import { Text } from '@/Components/Atoms/Text';
import { CurrencyFormat } from '@/core/money';
import { Spacer } from '@/theme';

import type { TicketSummary } from '../bills/records';

interface OrderProps {
  products: TicketSummary['products'];
  /** Reads the ticket anew. */
  onPress: () => void;
}

/** What has been served. */
export function Order({ products, onPress }: OrderProps) {
  // An undefined entry would break the destructuring in the sum and in the rows below.
  const served = products.filter(product => product !== undefined);
  // Adds up units and not lines: a row of 2 and a row of 3 give 5. An empty list gives 0.
  const count = served.reduce((sum, { quantity }) => sum + quantity, 0);
  return (
    <View style={styles.order}>
      <View style={styles.title}>
        <Text.Body size="l" strong role="heading">
          Mi pedido ({count})
        </Text.Body>
        <Link label="Actualizar" leftIcon="reload" onPress={onPress} />
      </View>
      <Row strong cells={['Un.', 'Producto', 'Precio', 'Importe']} />
      {served.map(({ quantity, name, price, amount }, i) => (
        <Row key={i} cells={[quantity, name, CurrencyFormat(price), CurrencyFormat(amount)]} />
      ))}
    </View>
  );
}

/**
 * Cells go by position: the first is the units, the second the product, and what follows are
 * amounts. The header's four cells leave 'Precio' and 'Importe' as amounts, which sit in a view of
 * their own so that they move to the next line together.
 */
const Row = ({ cells, strong }: { cells: ReactNode[]; strong?: boolean }) => {
  const [units, product, ...amounts] = cells;
  return (
    <View accessible style={styles.row}>
      <Text.Body size="m" strong={strong} style={styles.units}>
        {units}
      </Text.Body>
      <Text.Body size="m" strong={strong} style={styles.product}>
        {product}
      </Text.Body>
      <View style={styles.amounts}>
        {amounts.map((amount, i) => (
          <Text.Body key={i} size="m" strong={strong} style={styles.amount}>
            {amount}
          </Text.Body>
        ))}
      </View>
    </View>
  );
};

/**
 * Each row is laid out on its own, so the least widths of units and amounts are what keeps the
 * columns in line from one row to the next.
 */
const styles = StyleSheet.create({
  order: { gap: Spacer.spacer8 },
  title: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'space-between',
  },
  // Where there is no room for them, the amounts stand below.
  row: { flexDirection: 'row', flexWrap: 'wrap', gap: Spacer.spacer8 },
  units: { minWidth: 28, textAlign: 'center' },
  product: { flexGrow: 1, flexShrink: 1, flexBasis: 88, maxWidth: 175 },
  amounts: { flexDirection: 'row', gap: Spacer.spacer8, marginLeft: 'auto' },
  amount: { minWidth: 64, textAlign: 'right' },
});
