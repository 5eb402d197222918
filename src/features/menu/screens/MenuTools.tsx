/*
 * Stacks the search box, the category pills and the allergens in one column. It takes no props, so
 * Menu can create the element once, outside its render.
 */
import { StyleSheet, View } from 'react-native';

import { Allergens } from '@/Components/Molecules/Allergens';
import { Colors, Spacer } from '@/theme';

import { CategoryPills } from '../components/CategoryPills';
import { ItemFinder } from '../components/ItemFinder';

/** What people find dishes with. */
export function MenuTools() {
  return (
    <View style={styles.tools}>
      <ItemFinder />
      <CategoryPills />
      <Allergens style={styles.allergens} />
    </View>
  );
}

const styles = StyleSheet.create({
  tools: {
    gap: Spacer.spacer16,
    paddingVertical: Spacer.spacer16,
    backgroundColor: Colors.general.neutral.white,
  },
  allergens: { paddingHorizontal: Spacer.spacer24 },
});
