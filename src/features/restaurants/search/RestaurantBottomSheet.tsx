/*
 * Shows the card of the restaurant chosen on the map in a sheet at the bottom of the screen. It
 * keeps no state of its own: the sheet is visible as long as `marker` is set, and the card gets
 * the same callbacks as in the list.
 */
import { StyleSheet, View } from 'react-native';

import { CardVariant } from '@/Components/Organisms/CardRestaurant';
import { FooterBottomSheet } from '@/Components/Organisms/FooterBottomSheet';
import { Spacer } from '@/theme';

import type { RestaurantRecord } from '../record';
import { type OpenRestaurant, RestaurantCard } from './RestaurantCard';

interface RestaurantBottomSheetProps extends OpenRestaurant {
  /** The one chosen on the map. */
  marker?: RestaurantRecord;
  /**
   * Has to clear `marker`, or the sheet stays visible.
   */
  onClose: () => void;
}

export const RestaurantBottomSheet = ({ marker, onClose, ...open }: RestaurantBottomSheetProps) => (
  <FooterBottomSheet visible={!!marker} label={marker?.nombre} onClose={onClose}>
    {marker && (
      <View style={styles.card}>
        <RestaurantCard restaurant={marker} variant={CardVariant.ALL_BORDERS} {...open} />
      </View>
    )}
  </FooterBottomSheet>
);

const styles = StyleSheet.create({
  card: {
    paddingTop: Spacer.spacer48,
    paddingHorizontal: Spacer.spacer16,
    paddingBottom: Spacer.spacer24,
  },
});
