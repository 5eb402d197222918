import { type StyleProp, type ViewStyle } from 'react-native';
import { type SvgProps } from 'react-native-svg';

import { iconSvg } from '@/artwork/icons';
import { Colors } from '@/theme';

import { Pressable, touchSlop } from './Pressable';
import { SvgDrawing } from './Svg';

export interface IconProps extends Omit<SvgProps, 'fill' | 'stroke' | 'style' | 'onPress'> {
  iconName?: string;
  /** A colour, or the path of one in the palettes: "dorrels.primary.red.0". */
  fill?: string;
  stroke?: string;
  style?: StyleProp<ViewStyle>;
  onPress?: () => void;
  disabled?: boolean;
}

export function Icon({
  iconName = '',
  fill = Colors.general.neutral[400],
  stroke = 'none',
  width = 24,
  height = 24,
  onPress,
  disabled,
  accessibilityLabel,
  testID,
  style,
  ...rest
}: IconProps) {
  const xml = iconSvg(iconName === 'dorrelsmareval' ? 'dorrels' : iconName);
  if (!xml) return null;

  const drawing = {
    ...rest,
    xml: outlined(xml, paletteColor(stroke)),
    color: paletteColor(fill),
    width,
    height,
  };
  if (!onPress) return <SvgDrawing {...drawing} {...{ accessibilityLabel, testID, style }} />;

  const side = Math.min(Number(width) || 24, Number(height) || 24);
  return (
    <Pressable
      {...{ accessibilityLabel, testID, disabled, onPress }}
      style={[{ width, height } as ViewStyle, style]}
      hitSlop={touchSlop(side)}
    >
      <SvgDrawing {...drawing} />
    </Pressable>
  );
}

const { general, kiro, pellini, dizerev, dorrels } = Colors;
const palettes = { general, kiro, pellini, dizerev, dorrels };

/** Text that leads to no single colour of the palettes is a colour itself. */
export function paletteColor(text: string): string {
  if (text === 'none') return 'transparent';
  const found = text
    .split(/[.[\]]+/)
    .filter(Boolean)
    .reduce<unknown>((level, key) => Object(level)[key], palettes);
  return typeof found === 'string' ? found : text;
}

// The pictures take their colour from `color`, outlines included, unless the outline has its own.
const outlined = (xml: string, stroke: string) =>
  stroke === 'transparent'
    ? xml
    : xml.replace(/stroke="(currentColor|none)"/g, `stroke="${stroke}"`);
