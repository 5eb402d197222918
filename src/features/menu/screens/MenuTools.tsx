import { StyleSheet, View } from 'react-native';

import { config, type ConfigKey } from '@/core/config';
import { Colors, Spacer, useThemeContext } from '@/theme';

import { Allergens } from '../components/Allergens';
import { CategoryPills } from '../components/CategoryPills';
import { ItemFinder } from '../components/ItemFinder';

const allergenPages: Record<string, ConfigKey | undefined> = {
  Dorrels: 'ALLERGENS_DORRELS_URL',
  Kiro: 'ALLERGENS_KIRO_URL',
  Pellini: 'ALLERGENS_PELLINI_URL',
  Dizerev: 'ALLERGENS_DIZEREV_URL',
};

/** What people find dishes with. */
export function MenuTools() {
  const page = allergenPages[useThemeContext().name];
  return (
    <View style={styles.tools}>
      <ItemFinder />
      <CategoryPills />
      {page && (
        <View style={styles.allergens}>
          <Allergens text="Alérgenos" link={config(page)} />
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  tools: {
    gap: Spacer.spacer16,
    paddingVertical: Spacer.spacer16,
    backgroundColor: Colors.general.neutral.white,
  },
  allergens: { flexDirection: 'row', paddingHorizontal: Spacer.spacer24 },
});
