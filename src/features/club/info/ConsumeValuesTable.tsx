/*
 * Draws a titled table with one row for each benefit record: an icon, the record's name and its
 * value in points. The name both labels the row and picks its icon, and pointsText rewrites the
 * value before it is shown. The records come in as a prop, so loading and choosing them is the
 * caller's part.
 */
import { StyleSheet, View } from 'react-native';

import { Icon } from '@/Components/Atoms/Icon';
import { Text } from '@/Components/Atoms/Text';
import { BorderRadius, Colors, Spacer } from '@/theme';

import type { BenefitRecord } from '../benefits';

const { neutral } = Colors.general;

/**
 * Keyed by the record's Name, letter for letter. A name that isn't listed gets the 'take-away'
 * icon, so a renamed record loses its own icon without any error.
 */
const icons: Record<string, string> = {
  Desayuno: 'coffee-steam',
  Merienda: 'breakfast',
  'Comida o cena': 'restaurant',
  'A domicilio': 'orders',
  'A recoger': 'take-away',
};

/** "120 pts." is written "120 puntos." */
export const pointsText = (value?: string) => {
  // A missing value becomes an empty string, and one that already says "puntos" is left as it is,
  // so the word is never added twice.
  if (!value || value.includes('puntos')) return value ?? '';
  // Only a "pts" or "pts." at the very end is cut, with the spaces before it. A bare "120" also
  // becomes "120 puntos."
  return `${value.replace(/\s*pts\.?$/, '')} puntos.`;
};

export function ConsumeValuesTable({ consumeValues }: { consumeValues: BenefitRecord[] }) {
  // Without records the blue heading would stand over nothing. Name is the key of the rows, so
  // names must differ within the list.
  if (!consumeValues.length) return null;
  return (
    <View style={styles.table}>
      <View style={styles.head}>
        <Text.Body size="l" strong color={neutral.white} role="heading">
          Valor de los consumos
        </Text.Body>
      </View>
      {consumeValues.map(({ Name, OMN_BenefitValue__c: value }) => (
        <View key={Name} accessible style={styles.row}>
          <Icon iconName={icons[Name] ?? 'take-away'} fill={Colors.club.primary.blue} />
          <Text.Body size="m" color={neutral[600]} style={styles.label}>
            {Name}
          </Text.Body>
          <Text.Body size="m" strong>
            {pointsText(value)}
          </Text.Body>
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  table: {
    marginTop: Spacer.spacer24,
    overflow: 'hidden',
    borderWidth: 1,
    borderColor: neutral[300],
    borderRadius: BorderRadius.border8,
  },
  head: {
    paddingVertical: Spacer.spacer8,
    paddingLeft: Spacer.spacer16,
    marginBottom: Spacer.spacer8,
    backgroundColor: Colors.club.primary.blue,
  },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacer.spacer12,
    paddingHorizontal: Spacer.spacer12,
    paddingVertical: Spacer.spacer8,
    borderBottomWidth: 1,
    borderColor: neutral[200],
  },
  label: { flex: 1 },
});
