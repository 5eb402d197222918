import { StyleSheet, View } from 'react-native';

import { Button } from '@/Components/Atoms/Button';
import { Text } from '@/Components/Atoms/Text';
import { SCREEN_NAMES, useNavigation } from '@/core/navigation';
import { Colors, Spacer } from '@/theme';

/** Invites a guest into the club. */
export function SignUpAlert() {
  const navigation = useNavigation();
  return (
    <View style={styles.strip}>
      <Text.Body size="m" color={Colors.general.neutral.white} style={styles.text}>
        Date de alta y obtén un 15% de descuento en tu visita.
      </Text.Body>
      <Button
        velari
        mode="containedWhite"
        size="small"
        label="Darme de alta"
        onPress={() => navigation.navigate(SCREEN_NAMES.AUTH, { screen: SCREEN_NAMES.SIGN_UP })}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  strip: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    gap: Spacer.spacer16,
    paddingTop: Spacer.spacer12,
    // The bottom bar's round button reaches over its edge.
    paddingBottom: Spacer.spacer20,
    paddingHorizontal: Spacer.spacer24,
    backgroundColor: Colors.general.neutral.black,
  },
  // Below this width the button goes under the text.
  text: { flexGrow: 1, flexShrink: 1, flexBasis: 150 },
});
