/*
 * Picks a wordmark by theme, fills in its colours and hands the finished SVG text to SvgDrawing.
 * The drawings carry placeholders such as `{red}`, which `wordmark` replaces before anything is
 * drawn. Size and dimming are settled afterwards in Logo.
 */
import { type StyleProp, type ViewStyle } from 'react-native';

import { logo } from '@/artwork/logos/wordmarks';
import { Colors, type Theme, type ThemeColors, useThemeContext } from '@/theme';

import { SvgDrawing } from './Svg';

export interface LogoProps {
  /** The club's wordmark instead of the brand's. */
  duduv?: boolean;
  /** With `duduv`: the dark drawing. */
  black?: boolean;
  /** On a light ground the drawing takes its colours; otherwise it is white. */
  whiteBackground?: boolean;
  /** Pellini's in white. */
  whiteLogo?: boolean;
  disabled?: boolean;
  customTheme?: Theme;
  width?: number;
  height?: number;
  accessibilityLabel?: string;
  testID?: string;
  style?: StyleProp<ViewStyle>;
}

export function Logo({
  customTheme,
  width,
  height,
  accessibilityLabel,
  testID,
  style,
  ...look
}: LogoProps) {
  const current = useThemeContext();
  // A custom theme wins over the one from the context; the hook above runs in either case.
  const { name } = customTheme?.colors ?? current;
  const drawing = wordmark(name, look);

  // Dimming rewrites the text `opacity="1"`, so only shapes that carry it turn paler. A width of 0
  // counts as not given: Pellini then gets 96, and a brand missing from `widths` gets 107.
  return (
    <SvgDrawing
      xml={look.disabled ? drawing.replaceAll('opacity="1"', 'opacity="0.5"') : drawing}
      width={width || (look.duduv ? 93 : (widths[name] ?? 107))}
      height={height || 32}
      {...{ accessibilityLabel, testID, style }}
    />
  );
}

const widths: Partial<Record<ThemeColors['name'], number>> = { Dizerev: 93, Pellini: 96 };

const { white } = Colors.general.neutral;

function wordmark(name: ThemeColors['name'], look: LogoProps): string {
  const onGround = (color: string) => (look.whiteBackground ? color : white);
  // Tested before the theme's name, so the club's wordmark is the same under every brand.
  if (look.duduv) {
    if (look.black) return logo.velariBlack;
    return logo.velari.replaceAll('{black}', onGround(Colors.club.neutral.black));
  }
  switch (name) {
    case 'Dorrels':
      return logo.dorrels
        .replaceAll('{blue}', onGround(Colors.dorrels.primary.blue[0]))
        .replaceAll('{red}', onGround(Colors.dorrels.primary.red[0]));
    // Heeds `whiteLogo` alone; `whiteBackground` changes nothing here.
    case 'Pellini':
      return logo.npellini.replaceAll(
        '{color}',
        look.whiteLogo ? white : Colors.npellini.primary.green[0],
      );
    case 'Dizerev':
      return logo.dizerev;
    // Any name without a case of its own gets this drawing.
    default:
      return logo.kiro.replaceAll('{primary}', onGround(Colors.kiro.primary[0]));
  }
}
