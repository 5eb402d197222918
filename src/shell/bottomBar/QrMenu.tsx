/*
 * Shows the QR sheet: the club card for a member with a number, and below it, for guests too, a
 * button that opens the QR reader. The parent controls the visibility and is told through
 * `dismiss` to close, both by the sheet itself and by the reader's button. The login also picks
 * the title, which names the card for members and the reader for guests.
 */
import { StyleSheet, View as RNView } from 'react-native';

import { Icon } from '@/Components/Atoms/Icon';
import { Text } from '@/Components/Atoms/Text';
import { View } from '@/Components/Atoms/View';
import { VelariCard } from '@/Components/Molecules/VelariCard';
import { FooterBottomSheet } from '@/Components/Organisms/FooterBottomSheet';
import { navigate, SCREEN_NAMES } from '@/core/navigation';
import { useProfile } from '@/features/account';
import { Colors, Spacer } from '@/theme';

import type { SheetProps } from './tabs';

const { neutral } = Colors.general;

export function QrMenu({
  visible,
  dismiss,
  footerHeight,
  isLoggedIn,
}: SheetProps & { isLoggedIn: boolean }) {
  // Read for guests as well, but the card needs both a login and a partnerId. While a member's
  // number is missing, the card and the second heading are left out and the reader's button stands
  // alone.
  const { partnerId } = useProfile().contact;
  return (
    <FooterBottomSheet
      visible={visible}
      title={isLoggedIn ? 'Tarjeta Velari' : 'Lector QR'}
      footerHeight={footerHeight}
      onClose={dismiss}
    >
      <RNView style={styles.content}>
        {isLoggedIn && !!partnerId && (
          <>
            <VelariCard memberID={String(partnerId)} />
            <Text.Heading size="s" strong level={2} style={styles.reader}>
              Lector QR
            </Text.Heading>
          </>
        )}
        <View
          row
          alignItemsCenter
          shadow
          padding="spacer16"
          borderRadius="border2"
          backgroundColor={neutral.white}
          borderWidth={1}
          borderColor={neutral[300]}
          accessibilityRole="button"
          onPress={() => {
            // Closes the sheet as part of the same press, so that it isn't left open over the
            // reader.
            dismiss();
            navigate(SCREEN_NAMES.QR_READER, { type: 'any' });
          }}
        >
          <Icon iconName="qr-reader" width={32} height={32} fill={neutral[600]} />
          <Text.Heading size="s" color={neutral[600]} style={styles.label}>
            Escanear código
          </Text.Heading>
        </View>
      </RNView>
    </FooterBottomSheet>
  );
}

const styles = StyleSheet.create({
  content: { paddingHorizontal: Spacer.spacer24, paddingBottom: Spacer.spacer32 },
  reader: { marginTop: Spacer.spacer32, marginBottom: 14 },
  label: { marginLeft: Spacer.spacer16 },
});
