/*
 * Draws a black band with a fixed offer text and a button beside it. It keeps no state; a press of
 * the button goes straight to onPress, and the caller decides what follows.
 */
import { StyleSheet, View } from 'react-native';

import { Button } from '@/Components/Atoms/Button';
import { Text } from '@/Components/Atoms/Text';
import { Colors, Spacer } from '@/theme';

const white = Colors.general.neutral.white;

/** Invites a guest into the club. */
export function InvitationMessage({ onPress }: { onPress: () => void }) {
  return (
    <View style={styles.band}>
      <Text.Body size="s" strong color={white} style={styles.text}>
        {'Date de alta y obtén un 15% de\ndescuento en tu visita.'}
      </Text.Body>
      <Button
        size="small"
        mode="containedWhite"
        lightText
        label="Darme de alta"
        onPress={onPress}
      />
    </View>
  );
}

/**
 * With wrapping on, the button moves below the text where both do not fit side by side; minHeight
 * lets the band grow for that.
 */
const styles = StyleSheet.create({
  band: {
    minHeight: 70,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-around',
    flexWrap: 'wrap',
    gap: Spacer.spacer12,
    padding: Spacer.spacer16,
    // The bottom bar's round button reaches over its edge.
    paddingBottom: Spacer.spacer24,
    backgroundColor: Colors.club.neutral.black,
  },
  text: { flexShrink: 1 },
});
