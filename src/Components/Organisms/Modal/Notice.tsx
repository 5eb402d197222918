/*
 * Builds the inside of a dialog: an optional icon, heading and text, then the buttons. Message
 * returns a bare fragment, so it can be used alone in a parent that does the centring, while
 * Notice supplies such a parent.
 */
import { type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { Icon } from '@/Components/Atoms/Icon';
import { Text } from '@/Components/Atoms/Text';
import { Spacer } from '@/theme';

interface MessageProps {
  icon?: string;
  iconColor?: string;
  /**
   * Used for both width and height.
   */
  iconSize?: number;
  title?: string;
  text?: ReactNode;
}

/** What a dialog says, one below the other: its box centres them. */
export const Message = ({ icon, iconColor, iconSize = 80, title, text }: MessageProps) => (
  <>
    {!!icon && <Icon iconName={icon} fill={iconColor} width={iconSize} height={iconSize} />}
    {!!title && (
      <Text.Heading size="s" strong level={1} style={styles.title}>
        {title}
      </Text.Heading>
    )}
    {!!text && (
      <Text.Body size="m" style={styles.text}>
        {text}
      </Text.Body>
    )}
  </>
);

/**
 * All props except children are handed on to Message, so a prop added to MessageProps passes
 * through without a change here.
 */
interface NoticeProps extends MessageProps {
  /** The buttons. */
  children: ReactNode;
}

/** A dialog's message above its buttons. */
export const Notice = ({ children, ...message }: NoticeProps) => (
  <View style={styles.box}>
    <Message {...message} />
    <View style={styles.buttons}>{children}</View>
  </View>
);

/**
 * The box centres its children, which would shrink the button area to its content; width 100%
 * keeps it as wide as the box.
 */
const styles = StyleSheet.create({
  box: {
    alignItems: 'center',
    paddingHorizontal: Spacer.spacer24,
    paddingTop: Spacer.spacer32,
    paddingBottom: Spacer.spacer24,
  },
  title: { marginTop: Spacer.spacer24, textAlign: 'center' },
  text: { marginTop: Spacer.spacer16, textAlign: 'center' },
  buttons: { width: '100%', marginTop: Spacer.spacer24, gap: Spacer.spacer12 },
});
