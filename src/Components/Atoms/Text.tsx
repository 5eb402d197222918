import { type ComponentProps } from 'react';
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

type TextProps = ComponentProps<typeof RNText>;

/** A text that can be pressed is a link, also to a screen reader and to a browser's keyboard. */
function linkProps({ onPress }: TextProps): TextProps | undefined {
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
      {...linkProps(rest)}
      {...rest}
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
      {...linkProps(rest)}
      {...rest}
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
      {...linkProps(rest)}
      {...rest}
      style={[size && sizes[size], { color: color || defaultColor }, style]}
    />
  );
}

/** Holds runs of text and the sized texts below in one line of text. */
function PlainText({ style, ...rest }: TextProps) {
  return <RNText {...linkProps(rest)} {...rest} style={[styles.plain, style]} />;
}

export const Text = Object.assign(PlainText, { Body, Heading, Headline });

const defaultColor = Colors.general.neutral[600];

const styles = StyleSheet.create({
  plain: { ...StyleSheet.flatten(generalStyles), color: defaultColor },
});
