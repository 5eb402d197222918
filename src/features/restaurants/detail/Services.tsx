/*
 * Shows services as small icons with their names, in rows that wrap, or a sentence when there are
 * none.
 */
import { Image } from 'expo-image';
import { StyleSheet, View } from 'react-native';

import { Text } from '@/Components/Atoms/Text';
import { Colors, Spacer } from '@/theme';

import type { ShownService } from '../rules';

export function Services({ data }: { data: ShownService[] }) {
  if (!data.length) return <Text.Body size="m">No conocemos sus servicios.</Text.Body>;
  return (
    <View style={styles.services}>
      {data.map(({ name, icon }, i) => (
        <View key={i} style={styles.service}>
          <Image source={icon} accessibilityLabel="" contentFit="contain" style={styles.icon} />
          <Text.Body size="s" color={Colors.general.neutral[500]} style={styles.name}>
            {name}
          </Text.Body>
        </View>
      ))}
    </View>
  );
}

/**
 * Four items of minimum width take 4 × 23% = 92% of a row, so they fit as long as the three gaps
 * need no more than the other 8%. A long name widens its item up to a full row, and `flexShrink`
 * then makes the text wrap beside the icon.
 */
const styles = StyleSheet.create({
  services: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    columnGap: Spacer.spacer12,
    rowGap: Spacer.spacer16,
  },
  // Wider where the name needs it.
  service: { flexDirection: 'row', alignItems: 'center', minWidth: '23%', maxWidth: '100%' },
  icon: { width: 20, height: 20, marginRight: Spacer.spacer4 },
  name: { flexShrink: 1 },
});
