import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';

import { Button } from '@/Components/Atoms/Button';
import { Icon } from '@/Components/Atoms/Icon';
import { Text } from '@/Components/Atoms/Text';
import { FadingModal, ModalTemplate } from '@/Components/Organisms/Modal';
import { Spacer } from '@/theme';

export interface PaymentModalProps {
  visible?: boolean;
  icon?: { name: string; fill?: string };
  heading?: string;
  description?: string;
  /** What the button and the close cross do, once. */
  onButtonPress: () => void;
}

/** The message box of the screens that take a payment. */
export const PaymentModal = ({ visible, ...message }: PaymentModalProps) =>
  visible ? <Message {...message} /> : null;

function Message({ icon, heading, description, onButtonPress }: PaymentModalProps) {
  const isClosed = useRef(false);
  const close = () => {
    if (isClosed.current) return;
    isClosed.current = true;
    onButtonPress();
  };
  return (
    <FadingModal visible onRequestClose={close}>
      <ModalTemplate onClosePress={close}>
        <View style={styles.content}>
          {icon && <Icon iconName={icon.name} fill={icon.fill} width={80} height={80} />}
          {!!heading && (
            <Text.Heading size="s" strong level={1} style={styles.text}>
              {heading}
            </Text.Heading>
          )}
          {!!description && (
            <Text.Body size="m" style={styles.text}>
              {description}
            </Text.Body>
          )}
          <Button duduv label="Entendido" onPress={close} />
        </View>
      </ModalTemplate>
    </FadingModal>
  );
}

const styles = StyleSheet.create({
  content: {
    alignItems: 'center',
    gap: Spacer.spacer16,
    marginHorizontal: Spacer.spacer24,
    marginBottom: Spacer.spacer24,
  },
  text: { textAlign: 'center' },
});
