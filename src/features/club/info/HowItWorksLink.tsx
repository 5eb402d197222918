/*
 * Shows a full-width row with a question and an arrow, and opens the HOW_VELARI_WORKS screen when
 * pressed. It takes no props and has no margins or background, which are left to the parent.
 */
import { StyleSheet } from 'react-native';

import { Icon } from '@/Components/Atoms/Icon';
import { Text } from '@/Components/Atoms/Text';
import { View } from '@/Components/Atoms/View';
import { SCREEN_NAMES, useNavigation } from '@/core/navigation';
import { Colors, Spacer } from '@/theme';

/** A row that leads to the explanation of the club. */
export function HowItWorksLink() {
  const navigation = useNavigation();
  return (
    <View
      row
      alignItemsCenter
      justifyContentBetween
      accessibilityRole="link"
      style={styles.row}
      onPress={() => navigation.navigate(SCREEN_NAMES.HOW_VELARI_WORKS)}
    >
      <Text.Body size="l">¿Cómo funciona Velari?</Text.Body>
      <Icon iconName="chevron-right" fill={Colors.general.neutral[600]} />
    </View>
  );
}

/**
 * A minimum instead of a fixed height lets the row grow when the text is enlarged.
 */
const styles = StyleSheet.create({
  row: { minHeight: 44, paddingHorizontal: Spacer.spacer24 },
});
