/*
 * Draws a section whose header opens and closes the content below it. Whether it is open is kept
 * here and starts as closed; the parent can neither set it nor hear of it. The chevron, the rule
 * under the header and the expanded state for screen readers all follow from that one value.
 */
import { type ReactNode, useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { Icon } from '@/Components/Atoms/Icon';
import { Pressable } from '@/Components/Atoms/Pressable';
import { Text } from '@/Components/Atoms/Text';
import { BorderRadius, Colors, Spacer } from '@/theme';

const { neutral } = Colors.general;

interface CollapsableProps {
  title: string;
  subtitle?: string;
  /**
   * Only 'light-gray' changes the background; 'white' and no mode look the same.
   */
  mode?: 'light-gray' | 'white';
  /**
   * Mounted only while the section is open, so whatever state the children hold is lost on
   * closing.
   */
  children?: ReactNode;
  testID?: string;
  wrapperStyle?: StyleProp<ViewStyle>;
  /**
   * Goes to the pressable header, whereas wrapperStyle goes to the section around it. Both come
   * last and override the built-in styles.
   */
  mainContainerStyle?: StyleProp<ViewStyle>;
}

export function Collapsable({
  title,
  subtitle,
  mode,
  children,
  testID,
  wrapperStyle,
  mainContainerStyle,
}: CollapsableProps) {
  const [open, setOpen] = useState(false);
  // Names a part after the whole: with testID "faq", the title becomes "faq-title". Without a
  // testID the parts get none either, rather than one that begins with "undefined".
  const part = (name: string) => testID && `${testID}-${name}`;

  return (
    <View
      style={[styles.section, mode === 'light-gray' && styles.gray, wrapperStyle]}
      testID={testID}
    >
      <Pressable
        aria-expanded={open}
        onPress={() => setOpen(!open)}
        hitSlop={{ top: 4, bottom: 4 }}
        style={[
          styles.header,
          { minHeight: subtitle ? 58 : 36 },
          open && styles.ruled,
          mainContainerStyle,
        ]}
        testID={part('main-container')}
      >
        <View style={styles.titles}>
          <Text.Body size="m" strong testID={part('title')}>
            {title}
          </Text.Body>
          {!!subtitle && (
            <Text.Body size="m" color={neutral[500]} testID={part('subtitle')}>
              {subtitle}
            </Text.Body>
          )}
        </View>
        <Icon
          iconName={open ? 'chevron-up' : 'chevron-down'}
          fill={neutral[500]}
          style={styles.indicator}
          testID={part('indicator')}
        />
      </Pressable>
      {open && (
        <View style={styles.content} testID={part('children-container')}>
          {children}
        </View>
      )}
    </View>
  );
}

/**
 * The header has a border of 1 at all times, transparent while closed. Opening only colours it, so
 * the header does not change height, and the bottom padding is 1 less to make up for it.
 */
const styles = StyleSheet.create({
  section: { width: '100%', borderRadius: BorderRadius.border8, backgroundColor: neutral.white },
  gray: { backgroundColor: neutral[200] },
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    // The rule's own height is the header's too.
    paddingTop: Spacer.spacer8,
    paddingBottom: Spacer.spacer8 - 1,
    paddingHorizontal: Spacer.spacer12,
    borderBottomWidth: 1,
    borderBottomColor: 'transparent',
  },
  ruled: { borderBottomColor: neutral[300] },
  titles: { flex: 1, gap: Spacer.spacer2 },
  // Taller than the title, it takes no height of its own.
  indicator: { marginVertical: -Spacer.spacer4 },
  content: { paddingVertical: Spacer.spacer8, paddingHorizontal: Spacer.spacer16 },
});
