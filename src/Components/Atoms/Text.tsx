import { type ComponentProps } from 'react';
import { StyleSheet, Text as RNText } from 'react-native';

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

interface HeadingProps extends TextProps {
  size?: HeadingSize;
  strong?: boolean;
  color?: string;
}

function Heading({ size, strong, color, style, ...rest }: HeadingProps) {
  return (
    <RNText
      testID="text-heading"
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
      {...rest}
      style={[size && sizes[size], { color: color || defaultColor }, style]}
    />
  );
}

/** Holds runs of text and the sized texts below in one line of text. */
function PlainText({ style, ...rest }: TextProps) {
  return <RNText {...rest} style={[styles.plain, style]} />;
}

export const Text = Object.assign(PlainText, { Body, Heading, Headline });

const defaultColor = Colors.general.neutral[600];

const styles = StyleSheet.create({
  plain: { ...StyleSheet.flatten(generalStyles), color: defaultColor },
});
