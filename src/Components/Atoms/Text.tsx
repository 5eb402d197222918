import { type ComponentProps, use } from 'react';
import { Platform, StyleSheet, Text as RNText } from 'react-native';

import {
  type BodySize,
  bodyStyles,
  Colors,
  generalStyles,
  getHeadlineStyles,
  type HeadingSize,
  headingStyles,
  type HeadlineSize,
  strongStyles,
  struckThroughStyles,
  underlinedStyles,
  useThemeContext,
} from '@/theme';

import { DialogTitle } from './dialog';

type RNTextProps = ComponentProps<typeof RNText>;
interface TextProps extends RNTextProps {
  /** Makes the text a heading: 1 is the title of a screen or dialog, 2 a section, and so on. */
  level?: 1 | 2 | 3;
}

/** What a text is to a screen reader, where it is more than text. */
function useMeaning({ level, ...rest }: TextProps) {
  const titleId = use(DialogTitle);
  if (!level && rest.role !== 'heading' && rest.accessibilityRole !== 'header') {
    return { ...linkProps(rest), ...rest };
  }
  // Phones know no levels. A heading without one is a section, or the title of its dialog.
  const own = level ?? (titleId ? 1 : 2);
  const heading = { role: 'heading', 'aria-level': own } as const;
  return { nativeID: own === 1 ? titleId : undefined, ...rest, ...heading };
}

/** A text that can be pressed is a link, also to a screen reader and to a browser's keyboard. */
function linkProps({ onPress }: RNTextProps): RNTextProps | undefined {
  if (!onPress) return undefined;
  const inBrowser = {
    tabIndex: 0,
    onKeyDown: (event: KeyboardEvent) => {
      if (event.key !== 'Enter') return;
      event.stopPropagation();
      onPress(event as never);
    },
  };
  return { accessibilityRole: 'link', ...(Platform.OS === 'web' && inBrowser) };
}

interface HeadingProps extends TextProps {
  size?: HeadingSize;
  strong?: boolean;
  color?: string;
}

function Heading({ size, strong, color, style, ...rest }: HeadingProps) {
  return (
    <RNText
      testID="text-heading"
      {...useMeaning(rest)}
      style={[
        { color: color || defaultColor },
        generalStyles,
        size && headingStyles[size],
        strong && strongStyles,
        style,
      ]}
    />
  );
}

interface BodyProps extends TextProps {
  size?: BodySize;
  strong?: boolean;
  color?: string;
  underlined?: boolean;
  struckThrough?: boolean;
}

function Body({ size, strong, color, underlined, struckThrough, style, ...rest }: BodyProps) {
  return (
    <RNText
      testID="text-body"
      {...useMeaning(rest)}
      style={[
        { color: color || defaultColor },
        generalStyles,
        size && bodyStyles[size],
        strong && strongStyles,
        underlined && underlinedStyles,
        struckThrough && struckThroughStyles,
        style,
      ]}
    />
  );
}

interface HeadlineProps extends TextProps {
  size?: HeadlineSize;
  color?: string;
  /** Whose headline font; the current theme's when not given. */
  themeName?: string;
}

function Headline({ size, color, themeName, style, ...rest }: HeadlineProps) {
  const { name } = useThemeContext();
  const sizes = getHeadlineStyles(themeName ?? name);
  return (
    <RNText
      testID="text-headline"
      {...useMeaning(rest)}
      style={[size && sizes[size], { color: color || defaultColor }, style]}
    />
  );
}

/** Holds runs of text and the sized texts below in one line of text. */
function PlainText({ style, ...rest }: TextProps) {
  return <RNText {...useMeaning(rest)} style={[styles.plain, style]} />;
}

export const Text = Object.assign(PlainText, { Body, Heading, Headline });

const defaultColor = Colors.general.neutral[600];

const styles = StyleSheet.create({
  plain: { ...StyleSheet.flatten(generalStyles), color: defaultColor },
});
