/*
 * Draws a coloured card with an icon, a one-line title and, where given, a description of up to
 * two lines and a second icon that can be pressed. The mode picks one pair of colours for the
 * whole card.
 */
import { StyleSheet, View } from 'react-native';

import { Icon } from '@/Components/Atoms/Icon';
import { Text } from '@/Components/Atoms/Text';
import { BorderRadius, Colors, Spacer } from '@/theme';

const { success, danger, neutral } = Colors.general;
/**
 * ground fills the card and ink colours its texts and icons. The keys are also the type of the
 * mode prop, so a new row here is at once a mode that callers may pass.
 */
const modes = {
  success: { ground: success[100], ink: success[300] },
  error: { ground: danger[300], ink: neutral[200] },
  generic: { ground: neutral[200], ink: neutral[600] },
};

interface OrderAlertCardProps {
  title: string;
  description?: string;
  iconLeft: string;
  /** Drawn as a button. */
  iconRigth?: string;
  /** What that button does, for a screen reader. */
  labelIconRight?: string;
  /**
   * Has no effect without iconRigth, since the icon that takes the press is then not drawn.
   */
  onPressIconRight?: () => void;
  mode: keyof typeof modes;
  /**
   * Left out, the icons stay at the top beside the title; 'center' comes later in the style array
   * and overrides that alignment.
   */
  positionIcon?: 'center';
}

/** Tells of the promotion that an order has. */
export function OrderAlertCard({
  title,
  description,
  iconLeft,
  iconRigth,
  labelIconRight,
  onPressIconRight,
  mode,
  positionIcon,
}: OrderAlertCardProps) {
  const { ground, ink } = modes[mode];
  return (
    <View
      style={[
        styles.card,
        { backgroundColor: ground },
        positionIcon === 'center' && styles.centred,
      ]}
    >
      <Icon iconName={iconLeft} fill={ink} />
      <View style={styles.texts}>
        <Text.Body size="l" strong color={ink} numberOfLines={1}>
          {title}
        </Text.Body>
        {!!description && (
          <Text.Body size="m" color={ink} numberOfLines={2}>
            {description}
          </Text.Body>
        )}
      </View>
      {iconRigth && (
        <Icon
          iconName={iconRigth}
          fill={ink}
          accessibilityLabel={labelIconRight}
          onPress={onPressIconRight}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'flex-start',
    padding: Spacer.spacer16,
    borderRadius: BorderRadius.border8,
  },
  centred: { alignItems: 'center' },
  texts: { flex: 1, marginLeft: Spacer.spacer12, marginRight: Spacer.spacer8 },
});
