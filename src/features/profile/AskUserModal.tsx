/*
 * Asks a question in a bottom sheet, with one button to confirm and one to cancel. The caller owns
 * the sheet through the ref it passes in, so nothing here opens it, and both buttons close it
 * through that same ref. Confirming hands the caller's callback to the close call, whereas
 * cancelling closes without one, so the caller isn't told of a cancel.
 */
import { type ReactNode, type RefObject } from 'react';
import { StyleSheet, View } from 'react-native';

import { Button } from '@/Components/Atoms/Button';
import { Icon } from '@/Components/Atoms/Icon';
import { Text } from '@/Components/Atoms/Text';
import { BottomSheet, type BottomSheetHandle } from '@/Components/Organisms/BottomSheet';
import { Colors, Spacer } from '@/theme';

interface AskUserModalProps {
  /**
   * Also what the caller opens the sheet with. While it holds null a press on either button does
   * nothing, so onConfirmPress isn't called either.
   */
  askUserModalRef: RefObject<BottomSheetHandle | null>;
  /** Above the texts, which then stand in the middle. */
  icon?: string;
  title: string;
  /**
   * A node rather than a string, so that a caller can set part of the sentence in bold.
   */
  description: ReactNode;
  confirmText: string;
  cancelText: string;
  /** Once the sheet has closed. */
  onConfirmPress: () => void;
}

/** Asks before something that can't be undone. */
export function AskUserModal(props: AskUserModalProps) {
  const { askUserModalRef, icon, title, description, confirmText, cancelText, onConfirmPress } =
    props;
  // Undefined without an icon, which React Native ignores in a style, so the texts then keep their
  // default alignment.
  const text = icon && styles.centred;
  return (
    <BottomSheet ref={askUserModalRef}>
      <View style={styles.content}>
        {icon && (
          <Icon
            iconName={icon}
            width={80}
            height={80}
            fill={Colors.general.neutral[400]}
            style={styles.icon}
          />
        )}
        <Text.Heading size="s" strong level={1} style={text}>
          {title}
        </Text.Heading>
        <Text.Body size="m" style={[styles.description, text]}>
          {description}
        </Text.Body>
        <Button
          duduv
          label={confirmText}
          onPress={() => askUserModalRef.current?.close(onConfirmPress)}
        />
        <View style={styles.cancel}>
          <Button
            duduv
            mode="text"
            size="medium"
            label={cancelText}
            onPress={() => askUserModalRef.current?.close()}
          />
        </View>
      </View>
    </BottomSheet>
  );
}

const styles = StyleSheet.create({
  content: { marginHorizontal: Spacer.spacer24 },
  icon: { alignSelf: 'center', marginBottom: Spacer.spacer24 },
  centred: { textAlign: 'center' },
  description: { marginTop: Spacer.spacer16, marginBottom: Spacer.spacer24 },
  cancel: { marginTop: Spacer.spacer8 },
});
