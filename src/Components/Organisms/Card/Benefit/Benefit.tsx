/*
 * Draws a card with a benefit's picture, its text and, on request, a lock. The level and the
 * member's state together give the accent colour, which goes to the named icon or to the picture
 * from an address. The text is measured after layout, and the result moves the named icon to the
 * top beside a long text.
 */
import { memo, useState } from 'react';
import { type LayoutChangeEvent, PixelRatio, StyleSheet } from 'react-native';

import { Icon } from '@/Components/Atoms/Icon';
import { Text } from '@/Components/Atoms/Text';
import { View } from '@/Components/Atoms/View';
import { Colors } from '@/theme';

import { OnlineImageIcon } from './OnlineImageIcon';

const { neutral } = Colors.general;
/**
 * The height of one line at font scale 1; `measure` counts lines with it, so it has to match the
 * text's real line height.
 */
const LINE_HEIGHT = 20;
/**
 * An alpha of about 30 % (77 of 255), appended to a colour; this needs a six-digit hex colour.
 */
const FADED = '4D';

const { gold, silver, bronze } = Colors.club.accessories;

const accents: Record<string, string | undefined> = { gold, silver, bronze };
const textColors: Record<string, string | undefined> = {
  locked: neutral[500],
  passed: neutral[400],
};

/**
 * Only silver and bronze fade once passed; gold and the blue fallback keep their full colour.
 */
export function accentColor(variant?: string, state?: string) {
  const color = accents[variant ?? ''] ?? Colors.club.primary.blue;
  return state === 'passed' && (variant === 'silver' || variant === 'bronze')
    ? color + FADED
    : color;
}

export interface BenefitProps {
  text: string;
  /**
   * With neither this nor `iconURL`, an empty square of 28 keeps the text in the same place.
   */
  icon?: string;
  iconURL?: string;
  /** The level whose colour the icon takes; any other value gives the club's blue. */
  variant?: 'gold' | 'silver' | 'bronze' | (string & {});
  /** How the member stands to that level; any other value is the unlocked look. */
  state?: 'locked' | 'passed' | (string & {});
  white?: boolean;
  /**
   * The lock is closed only for `locked`; `passed` and other states show it open.
   */
  showLock?: boolean;
}

export const Benefits = memo(function Benefits({
  text,
  icon,
  iconURL,
  variant,
  state,
  white,
  showLock,
}: BenefitProps) {
  const [isLong, setIsLong] = useState(false);
  // Divides by the font scale too: a height of 60 at scale 1 and one of 90 at scale 1.5 both make
  // three lines, the most that the text shows.
  const measure = ({ nativeEvent: { layout } }: LayoutChangeEvent) =>
    setIsLong(Math.round(layout.height / (LINE_HEIGHT * PixelRatio.getFontScale())) >= 3);
  const accent = accentColor(variant, state);

  return (
    <View row alignItemsCenter style={[styles.card, white && styles.white]}>
      {!!icon && (
        <View style={[isLong && styles.top, state === 'passed' && styles.faded]}>
          <Icon iconName={icon} fill={accent} width={28} height={28} />
        </View>
      )}
      {!!iconURL && <OnlineImageIcon url={iconURL} color={accent} />}
      {!icon && !iconURL && <View width={28} height={28} />}
      <View flex1 marginLeft="spacer12">
        <Text.Body
          size="m"
          numberOfLines={3}
          color={textColors[state ?? ''] ?? neutral[600]}
          onLayout={measure}
        >
          {text}
        </Text.Body>
      </View>
      {showLock && (
        <View marginLeft="spacer12">
          <Icon
            iconName={state === 'locked' ? 'lock' : 'lock-open'}
            accessibilityLabel={state === 'locked' ? 'Bloqueado' : 'Desbloqueado'}
            fill={neutral[500]}
            width={16}
            height={16}
          />
        </View>
      )}
    </View>
  );
});

const styles = StyleSheet.create({
  card: {
    padding: 12,
    borderWidth: 1,
    borderRadius: 8,
    borderColor: neutral[200],
    backgroundColor: neutral[100],
  },
  white: { borderColor: neutral[300], backgroundColor: neutral.white },
  top: { alignSelf: 'flex-start' },
  faded: { opacity: 0.3 },
});
