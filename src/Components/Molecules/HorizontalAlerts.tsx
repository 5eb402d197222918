/*
 * Sets alerts side by side in one row, each a box with an icon and a small title above a strong
 * text. The boxes share the row's width equally unless containerStyle says otherwise, and one type
 * sets the background of them all through modesMap.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { Icon } from '@/Components/Atoms/Icon';
import { Text } from '@/Components/Atoms/Text';
import { BorderRadius, Colors, Spacer } from '@/theme';

import { type AlertMode, modesMap } from './AlertCard';

interface HorizontalAlertsProps {
  /**
   * The text also serves as React key, so it has to be unique within one row.
   */
  alerts?: { icon: string; title: string; text: string }[];
  containerStyle?: StyleProp<ViewStyle>;
  type?: AlertMode;
}

export function HorizontalAlerts({
  alerts = [],
  containerStyle,
  type = 'info',
}: HorizontalAlertsProps) {
  // An absent list counts as empty; neither leaves an empty row behind in the parent's layout.
  if (alerts.length === 0) return null;
  const { backgroundColor } = modesMap[type];

  return (
    <View style={styles.row}>
      {alerts.map(({ icon, title, text }) => (
        <View key={`${text}-alert`} style={[styles.box, { backgroundColor }, containerStyle]}>
          <View style={styles.title}>
            <Icon iconName={icon} width={18} height={18} fill={Colors.general.neutral[500]} />
            <Text.Body size="s" style={styles.shrink}>
              {title}
            </Text.Body>
          </View>
          <Text.Body size="l" strong>
            {text}
          </Text.Body>
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: Spacer.spacer8 },
  box: { flex: 1, padding: Spacer.spacer12, borderRadius: BorderRadius.border8 },
  title: { flexDirection: 'row', alignItems: 'center', gap: Spacer.spacer4 },
  shrink: { flexShrink: 1 },
});
