/*
 * Draws a full-width row that opens the promotions screen, telling it whether the coupons may be
 * chosen or just seen. The caller can hook in its own step before the navigation.
 */
import { StyleSheet } from 'react-native';

import { Icon } from '@/Components/Atoms/Icon';
import { Pressable } from '@/Components/Atoms/Pressable';
import { Text } from '@/Components/Atoms/Text';
import { SCREEN_NAMES, useNavigation } from '@/core/navigation';
import { Colors, Spacer } from '@/theme';

interface LinkPromoProps {
  text: string;
  /** The promotions can be seen, and not chosen yet. */
  readOnly: boolean;
  /**
   * Runs before the navigation and is not awaited, so a promise it returns does not delay the
   * screen.
   */
  onPress?: () => void;
}

/** Leads to the member's promotions for the order at hand. */
export function LinkPromo({ text, readOnly, onPress }: LinkPromoProps) {
  const navigation = useNavigation();
  // readOnly travels as a route parameter; it does not disable the row itself.
  const open = () => {
    onPress?.();
    navigation.navigate(SCREEN_NAMES.DELIVERY_APPLY_OFFER, { readOnly });
  };
  const color = Colors.general.info[0];
  return (
    <Pressable accessibilityLabel={text} onPress={open} style={styles.row}>
      <Icon iconName="promotion" fill={color} />
      <Text.Body size="l" strong color={color} style={styles.text}>
        {text}
      </Text.Body>
      <Icon iconName="chevron-right" fill={color} />
    </Pressable>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacer.spacer12,
    marginTop: Spacer.spacer24,
  },
  text: { flex: 1 },
});
