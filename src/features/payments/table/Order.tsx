import { type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { Link } from '@/Components/Atoms/Link';
import { Text } from '@/Components/Atoms/Text';
import { CurrencyFormat } from '@/core/money';
import { Spacer } from '@/theme';

import type { TicketSummary } from '../ticketsRecords';

interface OrderProps {
  products: TicketSummary['products'];
  /** Reads the ticket anew. */
  onPress: () => void;
}

/** What has been served. */
export function Order({ products, onPress }: OrderProps) {
  const served = products.filter(product => product !== undefined);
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

const Row = ({ cells, strong }: { cells: ReactNode[]; strong?: boolean }) => (
  <View accessible style={styles.row}>
    {cells.map((cell, i) => (
      <Text.Body key={i} size="m" strong={strong} style={columns[i]}>
        {cell}
      </Text.Body>
    ))}
  </View>
);

const styles = StyleSheet.create({
  order: { gap: Spacer.spacer8 },
  title: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'space-between',
  },
  row: { flexDirection: 'row', gap: Spacer.spacer8 },
  units: { width: 32, textAlign: 'center' },
  product: { flex: 1, maxWidth: 175, marginRight: 'auto' },
  amount: { minWidth: 64, textAlign: 'right' },
});
const columns = [styles.units, styles.product, styles.amount, styles.amount];
