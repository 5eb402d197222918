/*
 * Draws a framed header that can be pressed, with content below it that is visible only while
 * open. It holds no state: the owner passes in whether it is open, hears of each press and decides
 * what changes.
 */
import { type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { Icon } from '@/Components/Atoms/Icon';
import { Pressable } from '@/Components/Atoms/Pressable';
import { Text } from '@/Components/Atoms/Text';
import { BorderRadius, Colors, Spacer } from '@/theme';

const { neutral, success } = Colors.general;

interface WrapperPayProps {
  titleButton: string;
  open?: boolean;
  /** Shows whether it is open, where there is something to open. */
  showIcon?: boolean;
  /**
   * Greys the title and blocks the press, but does not hide content that is already open.
   */
  disabled?: boolean;
  /**
   * Receives the state at the moment of the press, not the wanted one: a closed panel reports
   * false, and the owner has to turn it round.
   */
  onPress: (isOpen: boolean) => void;
  /** Keep what they hold while they are hidden. */
  children?: ReactNode;
}

/** A choice in a frame, which may open to more. */
export function WrapperPay(props: WrapperPayProps) {
  const { titleButton, open = false, showIcon, disabled, onPress, children } = props;
  return (
    <View style={[styles.panel, open && styles.open]}>
      <Pressable
        aria-expanded={children ? open : undefined}
        disabled={disabled}
        onPress={() => onPress(open)}
        style={styles.header}
      >
        <Text.Body
          size="l"
          strong={open}
          color={disabled ? neutral[400] : neutral.black}
          style={styles.title}
        >
          {titleButton}
        </Text.Body>
        {showIcon && (
          <Icon
            iconName={open ? 'chevron-down' : 'chevron-right'}
            width={22}
            height={25}
            fill={neutral[500]}
          />
        )}
      </Pressable>
      {!!children && <View style={[styles.content, !open && styles.hidden]}>{children}</View>}
    </View>
  );
}

/**
 * Later entries in a style array win, so open replaces the border colour of panel, and hidden
 * takes content out of the layout.
 */
const styles = StyleSheet.create({
  panel: { borderWidth: 1, borderRadius: BorderRadius.border8, borderColor: neutral[300] },
  open: { borderColor: success[0] },
  header: { flexDirection: 'row', alignItems: 'center', padding: Spacer.spacer16 },
  title: { flex: 1 },
  content: { paddingHorizontal: Spacer.spacer16, paddingBottom: Spacer.spacer16 },
  hidden: { display: 'none' },
});
