/*
 * Draws the bar at the top of a screen, together with the strip behind the system's status bar.
 * One set of colours, picked from the props and the theme, paints the strip and the bar and
 * decides whether the status bar's icons are dark or light. The bar itself is a row: a leading
 * button, a middle part with title and logo, and a trailing help button or mark. A medium title
 * follows below that row.
 */
import { type ReactNode } from 'react';
import { Platform, StatusBar, StyleSheet, useWindowDimensions, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { Icon } from '@/Components/Atoms/Icon';
import { Logo } from '@/Components/Atoms/Logo';
import { Pressable, touchSlop } from '@/Components/Atoms/Pressable';
import { Text } from '@/Components/Atoms/Text';
import { View as Box } from '@/Components/Atoms/View';
import { Colors, Spacer, type ThemeColors, useThemeContext } from '@/theme';

const { general, club } = Colors;

interface HeaderProps {
  /**
   * Any title that isn't empty pushes the logo to the far end of the bar, even when `size` keeps
   * the text itself out of the bar.
   */
  title?: string;
  /** "small" puts the title in the bar, "medium" below it; without a size no title shows. */
  size?: 'small' | 'medium';
  white?: boolean;
  duduv?: boolean;
  backAction?: () => void;
  menuAction?: () => void;
  /**
   * Recolours the small title and the leading icon. The medium title keeps the content colour, and
   * so does the help icon unless `helpIconFill` is given.
   */
  titleColor?: string;
  logo?: boolean;
  logoWhite?: boolean;
  /**
   * Takes the logo's place, and is drawn only while `logo` is off.
   */
  customLogo?: ReactNode;
  /**
   * Has an effect only without a title, since a title spreads the middle part to both ends.
   */
  centered?: boolean;
  shadow?: boolean;
  helpAction?: () => void;
  helpIcon?: string;
  helpIconFill?: string;
  /**
   * What a screen reader says for the help button; "Ayuda" by default.
   */
  helpLabel?: string;
  /** Keeps the room of both buttons, with a mark in place of the help button. */
  actions?: boolean;
}

/**
 * Picks the bar's colours in a fixed order: `white` wins over `duduv`, and the theme counts only
 * when neither is set. `isLight` describes the background, so a true value asks for dark status
 * bar icons.
 */
function headerColors(theme: ThemeColors, white?: boolean, duduv?: boolean) {
  const { neutral } = general;
  if (white) return { content: neutral[600], background: neutral.white, isLight: true };
  // `isLight` is left undefined here, which counts as false and gives light icons on the blue.
  if (duduv) return { content: neutral.white, background: club.gradients.blue.start };
  // Pellini's bar is beige, on which the white of the other brands cannot be read.
  const isLight = theme.name === 'Pellini';
  return {
    isLight,
    content: isLight ? neutral[600] : theme.headerContent,
    background: theme.headerBackground,
  };
}

/**
 * The window width at which the small title stops growing with the system's font size. The limit
 * is the width divided by this, and never under 1: a window of 400 allows 400 / 320 = 1.25 times
 * the normal size, one of 320 or less allows none.
 */
const SMALLEST = 320;

/**
 * Follows each platform's own back symbol: a chevron on iOS, an arrow elsewhere.
 */
const backIcon = Platform.OS === 'ios' ? 'chevron-left' : 'arrow-left';

export function Header(props: HeaderProps) {
  const { title, size, white, duduv, backAction, menuAction, logo, customLogo, actions } = props;
  const theme = useThemeContext();
  const { top } = useSafeAreaInsets();
  const { width } = useWindowDimensions();
  const { content, background, isLight } = headerColors(theme, white, duduv);
  const backgroundColor = { backgroundColor: background };
  // Kept apart from `content`, because the medium title, the mark and the help icon don't follow
  // `titleColor`.
  const barColor = props.titleColor ?? content;
  // Undefined when neither action is given. The leading slot then disappears, unless `actions`
  // keeps it as an empty space.
  const leadingAction = backAction ?? menuAction;

  return (
    <View style={styles.header}>
      <StatusBar
        backgroundColor={background}
        barStyle={isLight ? 'dark-content' : 'light-content'}
      />
      <View style={[styles.statusBar, { height: top }, backgroundColor]} />
      <Box barShadow={props.shadow} style={[styles.body, backgroundColor]}>
        <View style={styles.bar}>
          {(leadingAction || actions) && (
            <View style={styles.leading}>
              {leadingAction && (
                <HeaderButton
                  icon={menuAction ? 'menu' : backIcon}
                  label={backAction ? 'Volver' : 'Menú'}
                  color={barColor}
                  onPress={leadingAction}
                />
              )}
            </View>
          )}
          <View
            style={[
              styles.middle,
              !!title && styles.apart,
              !title && props.centered && styles.centered,
            ]}
          >
            {!!title && (
              <Text.Heading
                size="s"
                color={barColor}
                numberOfLines={2}
                // A long word and the logo fill the bar of the smallest phones.
                maxFontSizeMultiplier={Math.max(1, width / SMALLEST)}
                level={size === 'small' && title.trim() ? 1 : undefined}
                style={styles.title}
                testID="header-title-small"
              >
                {size === 'small' ? title : ''}
              </Text.Heading>
            )}
            {logo && !customLogo && (
              <View testID="header-logo">
                <Logo duduv={duduv} whiteBackground={white} whiteLogo={props.logoWhite} />
              </View>
            )}
            {!logo && customLogo && <View testID="header-logo">{customLogo}</View>}
          </View>
          {actions && !(title && logo) && (
            <View style={[styles.mark, { backgroundColor: content }]} />
          )}
          {!actions && props.helpAction && (
            <View style={styles.trailing}>
              <HeaderButton
                icon={props.helpIcon}
                label={props.helpLabel ?? 'Ayuda'}
                color={props.helpIconFill ?? content}
                onPress={props.helpAction}
              />
            </View>
          )}
        </View>
        {size === 'medium' && (
          <Text.Heading size="m" color={content} level={1} style={styles.mediumTitle}>
            {title}
          </Text.Heading>
        )}
      </Box>
    </View>
  );
}

interface HeaderButtonProps {
  icon?: string;
  label: string;
  color: string;
  onPress: () => void;
}

/**
 * The box is as small as the icon, 24 by 24, so `hitSlop` takes touches around it without changing
 * the layout. The label is needed because the icon has no text to read out.
 */
const HeaderButton = ({ icon, label, color, onPress }: HeaderButtonProps) => (
  <Pressable aria-label={label} onPress={onPress} hitSlop={touchSlop(24)} style={styles.button}>
    <Icon iconName={icon} fill={color} />
  </Pressable>
);

/**
 * `leading` and `mark` have the same width of 24 as a button, so the bar keeps its measures
 * whether a slot holds a button or not.
 */
const styles = StyleSheet.create({
  // Above the content that follows, so that the shadow falls on it.
  header: { zIndex: 1 },
  statusBar: { zIndex: 1 },
  body: { paddingVertical: Spacer.spacer8 },
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: 32,
    paddingHorizontal: Spacer.spacer24,
  },
  button: { width: 24, height: 24 },
  leading: { width: 24, height: 24, marginRight: Spacer.spacer16 },
  middle: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: Spacer.spacer8 },
  apart: { justifyContent: 'space-between' },
  centered: { justifyContent: 'center' },
  title: { flexShrink: 1 },
  trailing: { marginLeft: Spacer.spacer16 },
  mark: { width: 24, height: 24 },
  mediumTitle: { marginTop: Spacer.spacer8, paddingHorizontal: Spacer.spacer24 },
});
