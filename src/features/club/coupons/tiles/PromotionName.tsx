/*
 * Draws a coupon's name in white on a coloured label, at most two lines long. `labels` holds the
 * look of four brands, keyed by the constants that `PromotionLogo` also uses, and the club's look
 * serves for the rest.
 */
import { StyleSheet, View } from 'react-native';

import { Text } from '@/Components/Atoms/Text';
import { Colors, type HeadlineSize, Spacer } from '@/theme';

import { DIZEREV, DORRELS, KIRO, PELLINI } from '../names';

interface Label {
  color: string;
  /**
   * Handed to the headline as its `themeName`.
   */
  font: string;
  size: HeadlineSize;
}

const { kiro, dorrels, npellini, general, club } = Colors;

const labels: Record<string, Label> = {
  [KIRO]: { color: kiro.primary[0], font: 'Kiro', size: 'xs' },
  [DORRELS]: { color: dorrels.primary.red[0], font: 'Dorrels', size: 'xs' },
  [PELLINI]: { color: npellini.primary.red[0], font: 'Pellini', size: 'xs' },
  [DIZEREV]: { color: general.neutral.black, font: 'Dizerev', size: 's' },
};
const clubLabel: Label = { color: club.primary.bluedark, font: 'Default', size: 'xs' };

interface PromotionNameProps {
  name?: string;
  brand?: string;
}

/** A coupon's name on a label in its brand's colour and lettering. */
export function PromotionName({ name, brand = '' }: PromotionNameProps) {
  // Without this the label's padding would leave a small coloured box on the tile.
  if (!name) return null;
  // A brand that isn't a key gives undefined, and `??` then picks the club's look.
  const { color, font, size } = labels[brand] ?? clubLabel;
  return (
    <View style={[styles.label, { backgroundColor: color }]}>
      <Text.Headline
        size={size}
        themeName={font}
        color={general.neutral.white}
        numberOfLines={2}
        ellipsizeMode="tail"
      >
        {name}
      </Text.Headline>
    </View>
  );
}

const styles = StyleSheet.create({
  label: {
    marginBottom: Spacer.spacer4,
    marginRight: Spacer.spacer4,
    padding: Spacer.spacer2,
  },
});
