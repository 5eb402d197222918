import { StyleSheet, View } from 'react-native';

import { Button } from '@/Components/Atoms/Button';
import { AlertCard } from '@/Components/Molecules/AlertCard';
import { SCREEN_NAMES, useNavigation } from '@/core/navigation';
import { Colors, Spacer } from '@/theme';

/** Invites to read the code on the table, which gives the restaurant's own menu. */
export function QRRead({ alertDescription }: { alertDescription: string }) {
  const navigation = useNavigation();
  return (
    <View style={styles.panel}>
      <AlertCard mode="generic" description={alertDescription} sizeDescription="s" />
      <Button
        label="Leer QR de la carta"
        iconLeft="qr-reader"
        onPress={() => navigation.navigate(SCREEN_NAMES.QR_READER, { type: 'menu' })}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  panel: {
    gap: Spacer.spacer12,
    paddingHorizontal: Spacer.spacer24,
    paddingTop: Spacer.spacer12,
    // The bottom bar's round button reaches over its end.
    paddingBottom: Spacer.spacer24,
    backgroundColor: Colors.general.neutral.white,
    boxShadow: '0 -1px 4px #00000029',
  },
});
