import { type ReactNode, type RefObject, useRef } from 'react';
import { StyleSheet, View } from 'react-native';

import { Button } from '@/Components/Atoms/Button';
import { Icon } from '@/Components/Atoms/Icon';
import { Text } from '@/Components/Atoms/Text';
import { BottomSheet, type BottomSheetHandle } from '@/Components/Organisms/BottomSheet';
import { Spacer } from '@/theme';

interface CardSheetProps {
  bsRef: RefObject<BottomSheetHandle | null>;
  icon?: string;
  iconSize?: number;
  heading: string;
  /** One or more texts. */
  children: ReactNode;
  confirmLabel: string;
  onConfirm: () => void;
  /** Closes the sheet. */
  declineLabel: string;
  onDecline?: () => void;
  /** Each time that the sheet has closed. */
  onClose?: () => void;
}

/** Asks before something is done to a card or a bill: a question, a yes and a no. */
export function CardSheet(props: CardSheetProps) {
  const { bsRef, icon = 'payment', iconSize = 80, heading, children } = props;
  const { confirmLabel, onConfirm, declineLabel, onDecline, onClose } = props;
  const isDeclined = useRef(false);
  const decline = () => {
    isDeclined.current = true;
    bsRef.current?.close();
  };
  const dismiss = () => {
    if (isDeclined.current) onDecline?.();
    isDeclined.current = false;
    onClose?.();
  };
  return (
    <BottomSheet ref={bsRef} onDismiss={dismiss}>
      <View style={styles.content}>
        <Icon iconName={icon} width={iconSize} height={iconSize} />
        <Text.Heading size="s" strong level={1} style={styles.text}>
          {heading}
        </Text.Heading>
        {children}
        <View style={styles.buttons}>
          <Button label={confirmLabel} onPress={onConfirm} />
          <Button mode="outlined" label={declineLabel} onPress={decline} />
        </View>
      </View>
    </BottomSheet>
  );
}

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
