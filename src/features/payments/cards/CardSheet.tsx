import { type ReactNode, type RefObject } from 'react';
import { StyleSheet, View } from 'react-native';

import { Button } from '@/Components/Atoms/Button';
import { Icon } from '@/Components/Atoms/Icon';
import { Text } from '@/Components/Atoms/Text';
import { BottomSheet, type BottomSheetHandle } from '@/Components/Organisms/BottomSheet';
import { Spacer } from '@/theme';

interface SheetQuestionProps {
  icon?: string;
  iconSize?: number;
  heading: string;
  /** One or more texts. */
  children: ReactNode;
  confirmLabel: string;
  onConfirm: () => void;
  declineLabel: string;
  onDecline: () => void;
}

/** What a sheet asks: a question, a yes and a no. */
export const SheetQuestion = ({ icon, iconSize = 80, ...question }: SheetQuestionProps) => (
  <View style={styles.content}>
    {icon && <Icon iconName={icon} width={iconSize} height={iconSize} />}
    <Text.Heading size="s" strong level={1} style={styles.text}>
      {question.heading}
    </Text.Heading>
    {question.children}
    <View style={styles.buttons}>
      <Button label={question.confirmLabel} onPress={question.onConfirm} />
      <Button mode="outlined" label={question.declineLabel} onPress={question.onDecline} />
    </View>
  </View>
);

interface CardSheetProps extends Omit<SheetQuestionProps, 'onDecline'> {
  onDecline?: () => void;
  bsRef: RefObject<BottomSheetHandle | null>;
  /** Each time that the sheet has closed, before what was answered is done. */
  onClose?: () => void;
}

/** Asks before something is done to a card or a bill. Each answer closes the sheet first. */
export const CardSheet = (props: CardSheetProps) => {
  const { bsRef, onConfirm, onDecline, onClose, ...question } = props;
  return (
    <BottomSheet ref={bsRef} onDismiss={onClose}>
      <SheetQuestion
        icon="payment"
        {...question}
        onConfirm={() => bsRef.current?.close(onConfirm)}
        onDecline={() => bsRef.current?.close(onDecline)}
      />
    </BottomSheet>
  );
};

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
