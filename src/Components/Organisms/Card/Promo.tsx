/*
 * Draws a promotion as a pressable tile with a picture, brand chip, tags and three texts, and lays
 * a share icon over its top right corner when asked. Tile and icon are siblings in one box, so
 * `disabled` reaches the tile alone and the icon takes its own presses. The component holds no
 * state; `memo` skips a render only while each prop keeps its identity, which a fresh `tags` array
 * or `onPress` function breaks.
 */
import { memo } from 'react';
import { StyleSheet } from 'react-native';

import { Badge } from '@/Components/Atoms/Badge';
import { Icon } from '@/Components/Atoms/Icon';
import { Pressable } from '@/Components/Atoms/Pressable';
import { Text } from '@/Components/Atoms/Text';
import { View } from '@/Components/Atoms/View';
import { BrandChip, chipNames } from '@/Components/Molecules/BrandChip';
import { RemoteImage } from '@/Components/Molecules/RemoteImage';
import { ShareIcon } from '@/Components/Molecules/ShareIcon';
import { Colors, Spacer } from '@/theme';

const { neutral } = Colors.general;
const PICTURE = 100;

export interface PromoProps {
  image?: string;
  title: string;
  subTitle: string;
  info: string;
  /**
   * Null and undefined both leave out the chip and the brand's name in the spoken label.
   */
  brand?: 'dorrels' | 'kiro' | 'pellini' | 'dizerev' | 'club' | null;
  tags?: string[];
  onPress?: () => void;
  /** Shows the share icon. */
  onShare?: unknown;
  disabled?: boolean;
}

export const Promo = memo(function Promo({
  image,
  title,
  subTitle,
  info,
  brand,
  tags,
  onPress,
  onShare,
  disabled,
}: PromoProps) {
  // Colours the title and subtitle only; `info` stays at neutral 500 whether the card is disabled
  // or not.
  const color = disabled ? neutral[400] : neutral[600];

  // The label reads brand, tags, title, subtitle and info in that order, without the empty ones.
  // With no brand and the tag 'Bronce' it begins 'Bronce, -5%'. The tags' keys include their place
  // because two tags may have the same text.
  const tile = (
    <Pressable
      onPress={onPress}
      disabled={disabled}
      accessibilityLabel={[brand && chipNames[brand], ...(tags ?? []), title, subTitle, info]
        .filter(Boolean)
        .join(', ')}
      aria-disabled={!!disabled}
      dimmed={false}
      style={({ pressed }) => [styles.card, pressed && styles.pressed]}
    >
      <View row>
        <View style={disabled && styles.grey}>
          <RemoteImage
            source={image}
            style={styles.picture}
            placeholder={<Icon iconName="discounts" width={64} height={64} fill={neutral[400]} />}
          />
        </View>
        <View flex1 marginLeft="spacer12">
          <View row alignItemsCenter wrap style={[styles.top, !!onShare && styles.besideShare]}>
            {!!brand && <BrandChip brand={brand} size="small" />}
            {tags?.map((tag, place) => (
              <View
                key={`${tag}-${place}`}
                marginRight="spacer4"
                marginLeft={brand ? 'spacer8' : 'spacer4'}
              >
                <Badge outlined color="generic" label={tag} />
              </View>
            ))}
          </View>
          <Text.Heading size="l" strong color={color}>
            {title}
          </Text.Heading>
          <Text.Body size="l" strong color={color}>
            {subTitle}
          </Text.Body>
          <Text.Body size="s" color={neutral[500]}>
            {info}
          </Text.Body>
        </View>
      </View>
      <View marginTop="spacer8" height={1} backgroundColor={neutral[300]} />
    </Pressable>
  );

  // The share icon lies on the card, not in it: a button inside a button is lost to screen readers.
  return (
    <View width={360} maxWidth="100%">
      {tile}
      {!!onShare && (
        <View style={styles.share}>
          <ShareIcon width={20} height={20} body={`${title} ${subTitle}`} />
        </View>
      )}
    </View>
  );
});

/**
 * `top` has a minimum height so that the title keeps its place when there is neither chip nor tag.
 * `besideShare` makes that row wrap before it runs under the share icon, which is absolutely
 * placed and takes no room itself.
 */
const styles = StyleSheet.create({
  card: {
    paddingHorizontal: Spacer.spacer16,
    paddingTop: Spacer.spacer8,
    backgroundColor: neutral.white,
  },
  pressed: { backgroundColor: neutral[100] },
  grey: { filter: 'grayscale(1)' },
  picture: {
    width: PICTURE,
    height: PICTURE,
    borderWidth: 1,
    borderRadius: 4,
    borderColor: neutral[300],
  },
  top: { minHeight: 20, marginBottom: Spacer.spacer4 },
  besideShare: { paddingRight: 24 },
  // The icon has 4 points of room around it; the icon itself lines up with the chip and the edge.
  share: { position: 'absolute', top: Spacer.spacer4, right: Spacer.spacer12 },
});
