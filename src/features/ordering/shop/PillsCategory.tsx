/*
 * Draws the categories as a row of pills that scrolls sideways, and marks the one whose id matches
 * the selected category. It keeps no selection itself: presses go up, and the new choice comes
 * back as a prop.
 */
import { ScrollView, StyleSheet } from 'react-native';

import { Pill } from '@/Components/Atoms/Pill';
import { Spacer } from '@/theme';

import type { StoreCategory } from '../store/service';

interface PillsCategoryProps {
  categories: StoreCategory[];
  selectedCategory?: StoreCategory;
  /**
   * Called for the selected pill as well, so the caller decides whether that clears the choice.
   */
  setPillCategories: (id: string) => void;
}

export const PillsCategory = ({
  categories,
  selectedCategory,
  setPillCategories,
}: PillsCategoryProps) => (
  <ScrollView
    horizontal
    showsHorizontalScrollIndicator={false}
    keyboardShouldPersistTaps="handled"
    contentContainerStyle={styles.pills}
  >
    {categories.map(({ id, title }) => (
      <Pill
        key={id}
        variant="solid"
        label={title?.translations?.es}
        selected={id === selectedCategory?.id}
        onPress={() => setPillCategories(id)}
      />
    ))}
  </ScrollView>
);

const styles = StyleSheet.create({
  pills: { gap: Spacer.spacer8, paddingHorizontal: Spacer.spacer24 },
});
