import { useRef } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';

import { Badge, Icon, Text } from '@/Components';
import { BorderRadius, Colors, Spacer } from '@/theme';

interface MenuItemProps {
  icon?: string;
  title: string;
  /** A count to show in a badge. */
  notifications?: string;
  onPress?: () => void;
}

const { neutral } = Colors.general;

export function MenuItem({ icon, title, notifications, onPress }: MenuItemProps) {
  const hasBadge = !!notifications && notifications !== '0';
  // The row answers the touch, not its end. A screen reader's press has no touch.
  const touched = useRef(false);
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={hasBadge ? `${title}, ${notifications}` : title}
      disabled={!onPress}
      onPressIn={() => {
        touched.current = true;
        onPress?.();
      }}
      onPress={() => {
        if (!touched.current) onPress?.();
        touched.current = false;
      }}
      style={({ pressed }) => [styles.row, pressed && styles.pressed]}
    >
      {icon && <Icon iconName={icon} fill={neutral[600]} />}
      <Text.Body size="l" style={styles.title}>
        {title}
      </Text.Body>
      {hasBadge && (
        <View>
          <Badge notification color="orange" label={notifications} />
        </View>
      )}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: 44,
    gap: Spacer.spacer8,
    marginHorizontal: Spacer.spacer16,
    paddingHorizontal: Spacer.spacer8,
    borderRadius: BorderRadius.border8,
  },
  pressed: { backgroundColor: neutral[200] },
  title: { flex: 1 },
});
