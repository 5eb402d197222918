import { type ReactNode, type RefObject } from 'react';
import { StyleSheet, View } from 'react-native';

import { Button } from '@/Components/Atoms/Button';
import { Icon } from '@/Components/Atoms/Icon';
import { Text } from '@/Components/Atoms/Text';
import { BottomSheet, type BottomSheetHandle } from '@/Components/Organisms/BottomSheet';
import { Spacer } from '@/theme';

interface CardSheetProps {
  bsRef: RefObject<BottomSheetHandle | null>;
  heading: string;
  /** One or more texts. */
  children: ReactNode;
  confirmLabel: string;
  onConfirm: () => void;
  /** Closes the sheet. */
  declineLabel: string;
  /** Each time that the sheet has closed. */
  onClose?: () => void;
}

/** Asks about a card: a question, a yes and a no. */
export const CardSheet = ({
  bsRef,
  heading,
  children,
  confirmLabel,
  onConfirm,
  declineLabel,
  onClose,
}: CardSheetProps) => (
  <BottomSheet ref={bsRef} onDismiss={onClose}>
    <View style={styles.content}>
      <Icon iconName="payment" width={80} height={80} />
      <Text.Heading size="s" strong level={1} style={styles.text}>
        {heading}
      </Text.Heading>
      {children}
      <View style={styles.buttons}>
        <Button label={confirmLabel} onPress={onConfirm} />
        <Button mode="outlined" label={declineLabel} onPress={() => bsRef.current?.close()} />
      </View>
    </View>
  </BottomSheet>
);

export const SheetText = ({ children }: { children: ReactNode }) => (
  <Text.Body size="m" style={styles.text}>
    {children}
  </Text.Body>
);

const styles = StyleSheet.create({
  content: { alignItems: 'center', gap: Spacer.spacer16, paddingHorizontal: Spacer.spacer24 },
  text: { textAlign: 'center' },
  buttons: { alignSelf: 'stretch', gap: Spacer.spacer12 },
});
