/*
 * Draws a wide tile that can be pressed, with an optional icon to the left of its label. The mode,
 * together with white and disabled, goes through tileColors(), which picks ground, icon and label
 * colours from the club and brand palettes given here. TilePressable wraps the result and handles
 * presses, also those on a disabled tile. Only the "brand" mode uses the headline font, whose size
 * comes from the theme and the window's width instead of from the size prop.
 */
import { useWindowDimensions } from 'react-native';

import { type BodySize, Colors, Spacer, useThemeContext } from '@/theme';

import { Icon } from '../Icon';
import { Text } from '../Text';
import { View } from '../View';
import { TilePressable, type TileProps } from './TilePressable';
import { tileColors } from './tiles';

const { blue, bluedark } = Colors.club.primary;

const SMALL = 360;

/** The brand's font as large as its longest words fit into half the width of a phone. */
function useLabelSize() {
  const { name } = useThemeContext();
  // A width of exactly 360 is no longer small. Below it Dizerev and Pellini both drop to "xs";
  // from there on Dizerev takes "m" and Pellini "s", like the other brands at any width.
  const isSmall = useWindowDimensions().width < SMALL;
  const isWide = name === 'Dizerev' || name === 'Pellini';
  if (isSmall && isWide) return 'xs';
  return name === 'Dizerev' ? 'm' : 's';
}

interface BrandTypoProps extends TileProps {
  /** Of the label, but for a brand's, which has the brand's own headline font. */
  size?: BodySize;
}

/** A wide tile: an icon beside its label. */
export function BrandTypo({ icon, mode = 'general', white, size = 'l', ...rest }: BrandTypoProps) {
  // Called in every mode, since hooks must run in the same order on each render, though only
  // "brand" uses the result.
  const labelSize = useLabelSize();
  // A theme that leaves btnPrimary undefined gets its primary colour.
  const { primary, btnPrimary = primary } = useThemeContext();
  // Read from rest but left in it, because TilePressable needs both: the label as the spoken name,
  // disabled to choose what a press does.
  const { label, disabled } = rest;
  const colors = tileColors({
    mode,
    white,
    disabled,
    club: { ground: bluedark, ink: blue, iconOnWhite: blue },
    brand: { ground: btnPrimary, iconOnWhite: btnPrimary },
  });
  // Shared by both fonts. flexShrink lets a long label wrap beside the icon instead of running out
  // of the tile; without an icon the margin goes, too.
  const labelProps = {
    color: colors.label,
    style: { marginLeft: icon ? Spacer.spacer8 : 0, flexShrink: 1 },
  };

  return (
    <TilePressable {...rest}>
      <View
        row
        alignItemsCenter
        padding="spacer12"
        paddingVertical={size === 'l' ? 'spacer12' : 'spacer8'}
        shadow={!disabled}
        borderRadius="border2"
        backgroundColor={colors.ground}
        borderWidth={disabled && white ? 1 : 0}
        borderColor={Colors.general.neutral[400]}
        style={{ flexGrow: 1, paddingRight: Spacer.spacer4 }}
      >
        {icon ? <Icon iconName={icon} fill={colors.icon} width={28} height={28} /> : null}
        {mode === 'brand' ? (
          <Text.Headline
            size={labelSize}
            color={labelProps.color}
            style={[labelProps.style, { lineHeight: 28 }]}
          >
            {label}
          </Text.Headline>
        ) : (
          <Text.Body size={size} strong {...labelProps}>
            {label}
          </Text.Body>
        )}
      </View>
    </TilePressable>
  );
}
