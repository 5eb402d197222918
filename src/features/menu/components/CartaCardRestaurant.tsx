/*
 * Shows a restaurant's name, with its picture beside it and a coloured status below when these are
 * given. It keeps no state: everything comes from the props.
 */
import { Image } from 'expo-image';
import { StyleSheet, View } from 'react-native';

import { Text } from '@/Components/Atoms/Text';
import { BorderRadius, Colors, Spacer } from '@/theme';

const { neutral, success } = Colors.general;

interface CartaCardRestaurantProps {
  /**
   * Cut off after two lines.
   */
  title: string;
  /**
   * When missing or empty, no picture is drawn and the texts take its room. It is hidden from
   * screen readers, as the title already names the restaurant.
   */
  image?: string;
  /** Whether it is open, and until or from when. */
  statusLabel?: string;
  /**
   * Only picks the colour behind the status. Left undefined it looks the same as closed, and
   * without a statusLabel it has no effect.
   */
  isOpen?: boolean;
}

/** The restaurant that the menu is for. */
export const CartaCardRestaurant = ({
  title,
  image,
  statusLabel,
  isOpen,
}: CartaCardRestaurantProps) => (
  <View style={styles.card}>
    {!!image && (
      <Image
        source={image}
        accessible={false}
        accessibilityLabel=""
        contentFit="cover"
        priority="high"
        style={styles.picture}
        testID="card-restaurant-image"
      />
    )}
    <View style={styles.texts}>
      <Text.Heading size="s" strong level={2} numberOfLines={2}>
        {title}
      </Text.Heading>
      {!!statusLabel && (
        <View
          style={[styles.status, { backgroundColor: isOpen ? success[0] : neutral[600] }]}
          testID="card-restaurant-status"
        >
          <Text.Body size="s" color={neutral.white} numberOfLines={2}>
            {statusLabel}
          </Text.Body>
        </View>
      )}
    </View>
  </View>
);

/**
 * The texts take the width the picture leaves, so long titles wrap, and the status can't grow
 * wider than that column.
 */
const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacer.spacer12,
    paddingHorizontal: Spacer.spacer24,
    paddingTop: Spacer.spacer16,
  },
  picture: {
    width: 56,
    height: 56,
    borderWidth: 1,
    borderRadius: BorderRadius.border4,
    borderColor: neutral[300],
  },
  texts: { flex: 1, alignItems: 'flex-start', gap: Spacer.spacer4 },
  status: { maxWidth: '100%', paddingHorizontal: Spacer.spacer8, paddingVertical: Spacer.spacer2 },
});
