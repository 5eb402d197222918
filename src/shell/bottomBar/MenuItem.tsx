/*
 * Draws one pressable row of the menu, with an icon, a title and, if there is something to count,
 * a badge.
 */
import { StyleSheet } from 'react-native';

import { Badge } from '@/Components/Atoms/Badge';
import { Icon } from '@/Components/Atoms/Icon';
import { Text } from '@/Components/Atoms/Text';
import { View } from '@/Components/Atoms/View';
import { Colors, Spacer } from '@/theme';

interface MenuItemProps {
  icon: string;
  title: string;
  /** A count to show in a badge. */
  notifications?: string;
  onPress: () => void;
}

const { neutral } = Colors.general;

export function MenuItem({ icon, title, notifications, onPress }: MenuItemProps) {
  // The count arrives as text, and '0' is truthy, so it has to be ruled out explicitly. For
  // example '3' gives a badge and the spoken name 'Notificaciones, 3', while '0' or no count
  // leaves just the title.
  const hasBadge = !!notifications && notifications !== '0';
  return (
    <View
      row
      alignItemsCenter
      borderRadius="border8"
      pressedColor={neutral[200]}
      accessibilityRole="button"
      accessibilityLabel={hasBadge ? `${title}, ${notifications}` : title}
      onPress={onPress}
      style={styles.row}
    >
      <Icon iconName={icon} fill={neutral[600]} />
      <Text.Body size="l" style={styles.title}>
        {title}
      </Text.Body>
      {hasBadge && <Badge notification color="orange" label={notifications} />}
    </View>
  );
}

/**
 * The title takes up the free width, which pushes the badge to the row's end.
 */
const styles = StyleSheet.create({
  row: {
    minHeight: 44,
    gap: Spacer.spacer8,
    marginHorizontal: Spacer.spacer16,
    paddingHorizontal: Spacer.spacer8,
  },
  title: { flex: 1 },
});
