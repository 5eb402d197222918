/*
 * Draws the home screen's header, which changes as the page scrolls. Over the first 56 points the
 * avatar and the bell slide out and fade, while the logo comes in from the right and a shadow
 * appears. `alongScroll` works out each of these values from the one shared scroll offset, inside
 * animated styles, so scrolling needs no React render. The session decides whether the guest sees
 * an avatar and a standing with level and points.
 */
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { type SharedValue, useAnimatedStyle } from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { Badge } from '@/Components/Atoms/Badge';
import { Icon } from '@/Components/Atoms/Icon';
import { Logo } from '@/Components/Atoms/Logo';
import { Pressable } from '@/Components/Atoms/Pressable';
import { SvgDrawing } from '@/Components/Atoms/Svg';
import { Text } from '@/Components/Atoms/Text';
import { neighbours } from '@/Components/neighbours';
import { TourGuideZone } from '@/Components/Organisms/TourGuide';
import { Colors } from '@/theme';

import { svg } from './svg';

const { neutral } = Colors.general;

/** Height of the bar, and the way that the page scrolls while the header changes. */
export const HEADER_HEIGHT = 56;

/**
 * The type admits undefined so that a key without an entry has to be handled; bronze stands in for
 * it.
 */
const levels: Record<string, { icon: string; word: string } | undefined> = {
  gold: { icon: 'avatar-tier-gold', word: 'Oro' },
  silver: { icon: 'avatar-tier-silver', word: 'Plata' },
};
/**
 * Covers every level other than gold and silver, an empty one included.
 */
const bronze = { icon: 'avatar-tier-bronze', word: 'Bronce' };

/**
 * Rounds the right corners only, as the highlighted zone starts at the screen's left edge.
 */
const tourZoneCorners = { borderTopRightRadius: 8, borderBottomRightRadius: 8 };

/** The straight line from a value at the top of the page to one after the header's height. */
export function alongScroll(offset: number, start: number, end: number) {
  'worklet';
  // Only the far end is clamped: an offset of 900 counts as 56, but a negative one from pulling
  // the page down carries the line on beyond `start`. From 12 to 16 at an offset of 14 gives 12 +
  // 4 * 14 / 56 = 13. The worklet mark lets the animated styles call this on the UI thread.
  return start + ((end - start) * Math.min(offset, HEADER_HEIGHT)) / HEADER_HEIGHT;
}

/**
 * The numbers arrive as text, ready to show. For `notifications` exactly "0" means that nothing is
 * unread, and hides the badge.
 */
export interface HeaderHomeProps {
  tierLever?: string;
  points: string;
  /** How many notifications are unread. */
  notifications: string;
  onNotificationsPress: () => void;
  onVelariPress: () => void;
  /**
   * Owned by the page, which writes its scroll position here; the header only reads it.
   */
  scrollOffsetY: SharedValue<number>;
}

/**
 * Memoised, which helps only if the parent passes the same callbacks and the same shared value
 * from one render to the next.
 */
export const HeaderHome = memo(function HeaderHome({
  tierLever = '',
  points,
  notifications,
  onNotificationsPress,
  onVelariPress,
  scrollOffsetY,
}: HeaderHomeProps) {
  const { top } = useSafeAreaInsets();
  const { isLoggedIn } = neighbours.useUserSession();
  const level = levels[tierLever] ?? bronze;
  // Used both as the visible line and in the button's label, so the two can't differ.
  const standing = `${level.word} • ${points} puntos`;
  // The word mark's gap at the top of the page: 12 after the avatar, or 16 from the screen's edge
  // for a guest, who has no avatar. Both end at 16, so for a guest it doesn't move.
  const clubMargin = isLoggedIn ? 12 : 16;

  // Fades a layer of its own behind the white ground, so that the shadow can change without making
  // the bar see-through.
  const shadow = useAnimatedStyle(() => ({ opacity: alongScroll(scrollOffsetY.get(), 0, 1) }));
  // The avatar is 32 wide, so a margin of -32 puts it just outside the left edge. It then takes up
  // no room in the row, and the word mark ends 16 from that edge.
  const avatar = useAnimatedStyle(() => ({
    marginLeft: alongScroll(scrollOffsetY.get(), 16, -32),
    opacity: alongScroll(scrollOffsetY.get(), 1, 0),
  }));
  const club = useAnimatedStyle(() => ({
    marginLeft: alongScroll(scrollOffsetY.get(), clubMargin, 16),
  }));
  const bell = useAnimatedStyle(() => ({
    right: alongScroll(scrollOffsetY.get(), 16, -24),
    opacity: alongScroll(scrollOffsetY.get(), 1, 0),
    // Once gone it must not take the touches meant for what is seen there.
    pointerEvents: scrollOffsetY.get() >= HEADER_HEIGHT ? ('none' as const) : ('auto' as const),
  }));
  // Runs opposite to the bell: the logo starts 100 beyond the right edge and arrives at 16 as the
  // bell goes.
  const logo = useAnimatedStyle(() => ({
    right: alongScroll(scrollOffsetY.get(), -100, 16),
    opacity: alongScroll(scrollOffsetY.get(), 0, 1),
  }));

  return (
    <View style={styles.header}>
      <View style={[styles.inset, { height: top }]} />
      <View style={styles.bar}>
        <Animated.View style={[StyleSheet.absoluteFill, styles.shadow, shadow]} />
        <View style={styles.ground}>
          <TourGuideZone
            zone={1}
            text="Accede a tu Velari desde aquí"
            borderRadius={tourZoneCorners}
          >
            <Pressable
              onPress={onVelariPress}
              accessibilityLabel={isLoggedIn ? `Velari, ${standing}` : 'Velari'}
              style={styles.row}
            >
              {isLoggedIn && (
                <Animated.View style={avatar}>
                  <Icon iconName={level.icon} width={32} height={32} />
                </Animated.View>
              )}
              <Animated.View style={[styles.club, club]}>
                <SvgDrawing xml={svg.velari} />
                {isLoggedIn && (
                  <Text.Body size="xs" testID="header-title-small" style={styles.standing}>
                    {standing}
                  </Text.Body>
                )}
              </Animated.View>
            </Pressable>
          </TourGuideZone>

          <Animated.View style={[styles.right, styles.logo, logo]}>
            <Logo whiteBackground height={32} />
          </Animated.View>
          <Animated.View style={[styles.right, bell]}>
            <Pressable
              onPress={onNotificationsPress}
              accessibilityLabel={
                notifications === '0'
                  ? 'Notificaciones'
                  : `Notificaciones, ${notifications} sin leer`
              }
              hitSlop={{ left: 12, right: 16 }}
              style={styles.row}
            >
              {notifications !== '0' && (
                <View style={styles.badge}>
                  <Badge notification color="orange" label={notifications} />
                </View>
              )}
              <Icon iconName="notification" fill={neutral[600]} />
            </Pressable>
          </Animated.View>
        </View>
      </View>
    </View>
  );
});

/**
 * `ground` clips whatever slides past its edges. The bell and the logo are placed absolutely at
 * the same end, so neither pushes the other, and the logo lets touches through.
 */
const styles = StyleSheet.create({
  header: { zIndex: 1 },
  inset: { backgroundColor: neutral.white },
  bar: { height: HEADER_HEIGHT },
  shadow: { backgroundColor: neutral.white, boxShadow: '0px 2px 3.84px #00000040' },
  ground: {
    flex: 1,
    flexDirection: 'row',
    justifyContent: 'space-between',
    overflow: 'hidden',
    backgroundColor: neutral.white,
  },
  row: { height: HEADER_HEIGHT, flexDirection: 'row', alignItems: 'center' },
  club: { marginRight: 16 },
  standing: { marginTop: 4 },
  right: { position: 'absolute', top: 0, height: HEADER_HEIGHT, justifyContent: 'center' },
  logo: { pointerEvents: 'none' },
  badge: { marginRight: 8 },
});
