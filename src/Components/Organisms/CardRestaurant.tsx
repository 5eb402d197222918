/*
 * Draws a restaurant with its picture, badges, address and phone, either as a list row or as a
 * bordered card. The details link depends on shared state, a feature flag and the current flow
 * type, not on props. It is laid over the card as a sibling of the pressable area, so the two are
 * lined up by hand: the text column leaves room below for the link, and the link's left edge is
 * computed from the picture's side. `disabled` stops presses on the card but not on the link.
 */
import { type ComponentProps, memo } from 'react';
import { PixelRatio, StyleSheet, useWindowDimensions, View as Box } from 'react-native';

import { Badge } from '@/Components/Atoms/Badge';
import { Icon } from '@/Components/Atoms/Icon';
import { Link } from '@/Components/Atoms/Link';
import { Pressable } from '@/Components/Atoms/Pressable';
import { Text } from '@/Components/Atoms/Text';
import { View } from '@/Components/Atoms/View';
import { RemoteImage } from '@/Components/Molecules/RemoteImage';
import { neighbours } from '@/Components/neighbours';
import { takeAwayFlagSelector } from '@/core/featureFlags';
import { FlowType } from '@/core/ordering/flowType';
import { useAppSelector } from '@/core/store';
import { Colors, Spacer } from '@/theme';

const { neutral } = Colors.general;
/**
 * Part of the window's width that the picture's side takes when no size is given.
 */
const PICTURE_SHARE = 0.3294;
/**
 * An `imageUrl` with this value counts as having no picture.
 */
const NO_IMAGE = 'no-image';
/**
 * Used both as the texts' left margin and in the link's left offset, so the link starts where the
 * texts do.
 */
const TEXT_GAP = 12;
/**
 * At a font scale of 1; it is multiplied by the scale before room is left for the link.
 */
const LINK_HEIGHT = 20;

export enum CardVariant {
  /** The card on the map. */
  ALL_BORDERS = 'allBorders',
  /** A row of the list. */
  BORDER_BOTTOM = 'borderBottom',
}

export interface CardRestaurantProps {
  onPress?: () => void;
  imageUrl?: string;
  title?: string;
  location?: string;
  phoneNumber?: string;
  variant?: CardVariant;
  /** Side of the square picture. */
  imageSize?: number;
  /**
   * Each is spread into a `Badge`, and its label is also read out as part of the card's label. An
   * empty array leaves out the whole row with its margin.
   */
  badges: ComponentProps<typeof Badge>[];
  /** Out of hours: it takes no orders now. */
  disabled?: boolean;
  onPressLink?: () => void;
}

export const CardRestaurant = memo(function CardRestaurant({
  onPress,
  imageUrl,
  title,
  location,
  phoneNumber,
  variant = CardVariant.BORDER_BOTTOM,
  imageSize,
  badges,
  disabled = false,
  onPressLink,
}: CardRestaurantProps) {
  const { width } = useWindowDimensions();
  const { flowType } = neighbours.useTAD();
  const takeAwayFlag = useAppSelector(takeAwayFlagSelector);
  // In a window 400 wide the side is about 132. With `||`, an `imageSize` of 0 also falls back to
  // this share.
  const side = imageSize || width * PICTURE_SHARE;
  // Both are needed: the flag being on and the flow being take-away. The same value draws the link
  // and reserves its room, so the two cannot disagree.
  const hasLink = takeAwayFlag.enable && flowType === FlowType.TAKE_AWAY;
  const hasPicture = !!imageUrl && imageUrl !== NO_IMAGE;
  const isRow = variant === CardVariant.BORDER_BOTTOM;
  // The link is absolutely placed and pushes nothing away, so the texts need this bottom padding
  // to stay clear of it. At a font scale of 1.5 it is 30 plus the spacer.
  const linkRoom = LINK_HEIGHT * PixelRatio.getFontScale() + Spacer.spacer8;
  // Passed both as placeholder and as the missing picture. A disabled card passes it only as the
  // missing one, and only when there was an address to load.
  const noPicture = <Icon iconName="picture-slash" width={36} height={36} />;

  return (
    <Box style={[styles.card, isRow ? styles.bottomBorder : styles.borders]}>
      <Pressable
        onPress={onPress}
        disabled={disabled}
        accessibilityLabel={[
          title,
          disabled && 'Fuera de horario',
          ...badges.map(({ label }) => label),
          location,
          phoneNumber,
        ]
          .filter(Boolean)
          .join(', ')}
        aria-disabled={disabled}
        dimmed={false}
        style={({ pressed }) => [
          styles.content,
          isRow && styles.rowContent,
          pressed && styles.pressed,
        ]}
      >
        <Box style={[styles.cover, isRow && styles.rounded, { minWidth: side, minHeight: side }]}>
          <RemoteImage
            source={hasPicture ? imageUrl : undefined}
            opacity={disabled ? 0.5 : 1}
            placeholder={!disabled && noPicture}
            missing={(!disabled || hasPicture) && noPicture}
            style={styles.picture}
          />
          {disabled && (
            <Box style={styles.band}>
              <Text.Body size="m" strong color={neutral.white} style={styles.closed}>
                Fuera de horario
              </Text.Body>
            </Box>
          )}
        </Box>
        <Box style={[styles.texts, hasLink && { paddingBottom: linkRoom }]}>
          <Text.Body size="l" strong color={neutral[600]} numberOfLines={2} ellipsizeMode="tail">
            {title}
          </Text.Body>
          <View marginTop="spacer8">
            {badges.length > 0 && (
              <View row wrap marginBottom="spacer4">
                {badges.map((badge, place) => (
                  <View key={`badge-${place}`} marginRight="spacer4">
                    <Badge {...badge} />
                  </View>
                ))}
              </View>
            )}
            <Text.Body size="s" color={neutral[500]} numberOfLines={2} ellipsizeMode="tail">
              {location}
            </Text.Body>
            <Text.Body size="s" color={neutral[500]} numberOfLines={1} ellipsizeMode="tail">
              {phoneNumber}
            </Text.Body>
          </View>
        </Box>
      </Pressable>
      {/* Beside the pressable area, not in it: a link inside a button is lost to screen readers. */}
      {hasLink && (
        <Box style={[styles.link, { left: side + TEXT_GAP }, isRow && styles.linkInRow]}>
          <Link
            label="Más detalles"
            accessibilityLabel={title && `Más detalles de ${title}`}
            rightIcon="chevron-right"
            onPress={onPressLink}
          />
        </Box>
      )}
    </Box>
  );
});

/**
 * The picture fills `cover` absolutely and gives it no size, hence the inline minimum width and
 * height; `cover` can still stretch with taller texts, and its hidden overflow clips the picture
 * to the rounded corners. `linkInRow` repeats the spacers of `rowContent`, because the link lies
 * outside that padding; change them together.
 */
const styles = StyleSheet.create({
  card: { borderColor: neutral[300], borderRadius: 4, backgroundColor: neutral.white },
  borders: { borderWidth: 1 },
  bottomBorder: { borderBottomWidth: 1 },
  content: { flexDirection: 'row' },
  rowContent: { paddingLeft: Spacer.spacer16, paddingVertical: Spacer.spacer8 },
  pressed: { backgroundColor: neutral[200] },
  cover: { overflow: 'hidden' },
  rounded: { borderRadius: 8 },
  picture: { ...StyleSheet.absoluteFill, backgroundColor: neutral[200] },
  band: {
    position: 'absolute',
    bottom: 0,
    left: 0,
    right: 0,
    alignItems: 'center',
    backgroundColor: neutral[500],
  },
  closed: { textAlign: 'center' },
  texts: { flex: 1, marginLeft: TEXT_GAP, marginTop: 4, marginRight: 16, marginBottom: 8 },
  link: { position: 'absolute', bottom: 8 },
  linkInRow: { marginLeft: Spacer.spacer16, marginBottom: Spacer.spacer8 },
});
