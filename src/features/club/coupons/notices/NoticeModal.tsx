/*
 * Lays a card with a close icon, a scroll area for the children and a button over a backdrop. It
 * keeps no open or closed state: visible is fixed, so the notice goes away only when the parent
 * answers onClose by no longer rendering it.
 */
import { type ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { Button } from '@/Components/Atoms/Button';
import { Icon } from '@/Components/Atoms/Icon';
import { FadingModal } from '@/Components/Organisms/Modal';
import { BorderRadius, Colors, Spacer } from '@/theme';

interface NoticeModalProps {
  label: string;
  /**
   * Called by the icon, by the button and by the modal's own request to close.
   */
  onClose: () => void;
  children?: ReactNode;
}

/** A white card over the screen, shown while mounted. What is long scrolls between its two ways out. */
export const NoticeModal = ({ label, onClose, children }: NoticeModalProps) => (
  <FadingModal label={label} visible onRequestClose={onClose}>
    <View style={styles.backdrop}>
      <View accessibilityViewIsModal style={styles.card}>
        <Icon
          iconName="close"
          width={20}
          height={20}
          accessibilityLabel="Cerrar"
          onPress={onClose}
          style={styles.close}
        />
        <ScrollView bounces={false} style={styles.content}>
          {children}
        </ScrollView>
        <Button duduv label="Cerrar" onPress={onClose} />
      </View>
    </View>
  </FadingModal>
);

/**
 * The card stops at 80% of the height. The content may shrink but not grow, so a short text makes
 * a small card, and a long one leaves room for icon and button.
 */
const styles = StyleSheet.create({
  backdrop: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: Spacer.spacer32,
    backgroundColor: Colors.general.shade.dark[3],
  },
  card: {
    width: '100%',
    maxWidth: 480,
    maxHeight: '80%',
    gap: Spacer.spacer16,
    padding: Spacer.spacer24,
    borderRadius: BorderRadius.border8,
    backgroundColor: Colors.general.neutral.white,
  },
  close: { alignSelf: 'flex-end' },
  content: { flexGrow: 0, flexShrink: 1 },
});
