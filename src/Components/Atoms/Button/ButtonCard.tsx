/*
 * Draws a tile that can be pressed, with its icon above the label. tileColors() picks the colours
 * from the mode and the palettes given here, and TilePressable handles presses and the disabled
 * state. The club's mode, "velari", differs in shape as well as in colour.
 */
import { Colors, Spacer, useThemeContext } from '@/theme';

import { Icon } from '../Icon';
import { Text } from '../Text';
import { View } from '../View';
import { TilePressable, type TileProps } from './TilePressable';
import { tileColors } from './tiles';

const { 200: n200, 400: n400 } = Colors.general.neutral;
const { blue, bluedark } = Colors.club.primary;

/** A square tile: a large icon above its label. */
export function ButtonCard({ icon, mode = 'general', white, ...rest }: TileProps) {
  // Each of the two falls back on primary by itself, so a theme may set just one: the first is the
  // ground of a coloured tile, the second the icon on a white one.
  const { primary, cardBtnPrimary = primary, cardBtnPrimaryWhiteBg = primary } = useThemeContext();
  const { label, disabled } = rest;
  // The club's ground is blue with bluedark ink, the reverse of BrandTypo's.
  const colors = tileColors({
    mode,
    white,
    disabled,
    club: { ground: blue, ink: bluedark, iconOnWhite: blue },
    brand: { ground: cardBtnPrimary, iconOnWhite: cardBtnPrimaryWhiteBg },
  });
  // Decides the larger icon, the rounder corners and the space above the label together.
  const club = mode === 'velari';
  const iconSize = club ? 40 : 28;

  return (
    <TilePressable {...rest}>
      <View
        padding="spacer12"
        shadow={!disabled}
        borderRadius={club ? 'border8' : 'border2'}
        backgroundColor={colors.ground}
        borderWidth={white ? 1 : 0}
        borderColor={disabled ? n400 : n200}
      >
        <Icon iconName={icon} fill={colors.icon} width={iconSize} height={iconSize} />
        <Text.Body
          size="l"
          strong
          color={colors.label}
          style={{ marginTop: club ? Spacer.spacer8 : 22 }}
        >
          {label}
        </Text.Body>
      </View>
    </TilePressable>
  );
}
