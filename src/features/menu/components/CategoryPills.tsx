import { ScrollView, StyleSheet } from 'react-native';

import { PillsMenu } from '@/Components/Molecules/PillsMenu';
import { Spacer } from '@/theme';

/** The menu's categories in a row. `handleReset` is called on every press. */
export const CategoryPills = ({ handleReset }: { handleReset?: () => void }) => (
  <ScrollView
    horizontal
    showsHorizontalScrollIndicator={false}
    keyboardShouldPersistTaps="handled"
    contentContainerStyle={styles.pills}
  >
    <PillsMenu handleReset={handleReset} />
  </ScrollView>
);

const styles = StyleSheet.create({ pills: { paddingHorizontal: Spacer.spacer24 } });
