/*
 * Shows the member's standing: the arc of levels, the current level and points, what is missing
 * for the next level, and a link to how points are earned. The level and points come as props,
 * while the table of levels and the arc's balance come from the profile. On opening it also looks
 * the member up again for the expiring points. The parent is told the block's height at each
 * layout.
 */
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';

import { Loader } from '@/Components/Atoms/Loader';
import { Pressable } from '@/Components/Atoms/Pressable';
import { Text } from '@/Components/Atoms/Text';
import { getLevel, type UserLevel } from '@/core/appContext';
import { formatPoints } from '@/core/money';
import { SCREEN_NAMES, useNavigation } from '@/core/navigation';
import { useProfile } from '@/features/account';
import { Colors, Spacer } from '@/theme';

import { useExpiredPoints, usePartnerLevelInfo } from './hooks';
import { InfoPoints } from './InfoPoints';
import { expiringText, levelStarts } from './rules';
import { UserAnimatedLevel } from './UserAnimatedLevel';

const { white } = Colors.general.neutral;

// Holds the room of the texts to come, so that nothing below moves under a finger.
const unknownInfo = { info: ' ', description: ' ' };

interface PartnerLevelInfoProps {
  userLevel?: UserLevel;
  points?: string | number;
  /** Called with the block's height whenever it is laid out. */
  setComponentHeight: (height: number) => void;
}

/** The member's level and points, and the way to the next level. */
export function PartnerLevelInfo({
  userLevel,
  points = 0,
  setComponentHeight,
}: PartnerLevelInfoProps) {
  const navigation = useNavigation();
  const { loyalty, rankPoints } = useProfile();
  // Turns text into a number, so "1234" gives 1234. Anything that isn't a number gives 0 instead
  // of NaN.
  const balance = Number(points) || 0;
  // An unknown level is reckoned as bronze here, but getLevel and the link's params below still
  // receive it as undefined.
  const { pointsInfo, benefitLoader } = usePartnerLevelInfo(userLevel ?? 'bronze', balance);
  const { expiredPoints, getExpiredPoints } = useExpiredPoints();

  // getExpiredPoints is a new function at each render, so as a dependency it would repeat the
  // lookup after each one.
  useEffect(() => {
    void getExpiredPoints();
    // eslint-disable-next-line react-hooks/exhaustive-deps -- once for each opening
  }, []);

  // The arc is drawn only with a table of exactly three levels. Even then a start can be
  // undefined, when no tierLevel contains the expected name.
  const starts = levelStarts(rankPoints);
  // While the benefits load, InfoPoints is still laid out with blank texts, but transparent and
  // hidden from screen readers, and the loader lies over it. Taking it out would change the height
  // reported by onLayout. The expiry warning is inside the same view, so it is hidden for that
  // time too.
  return (
    <View
      style={styles.column}
      onLayout={({ nativeEvent }) => setComponentHeight(nativeEvent.layout.height)}
    >
      {rankPoints.length === 3 && (
        <UserAnimatedLevel
          bronce={starts.bronze}
          plata={starts.silver}
          oro={starts.gold}
          saldoPuntos={loyalty.saldoPuntos}
        />
      )}
      <View style={styles.figures}>
        {/* The club has no other title. */}
        <Figure isTitle label="Nivel actual" value={getLevel(userLevel)} style={styles.left} />
        <Figure label="Puntos" value={formatPoints(balance)} style={styles.right} />
      </View>
      <View style={styles.info}>
        <View aria-hidden={benefitLoader} style={benefitLoader && styles.unseen}>
          <InfoPoints
            {...(benefitLoader ? unknownInfo : pointsInfo)}
            alertDescription={expiringText(expiredPoints)}
          />
        </View>
        {benefitLoader && (
          <View style={styles.loader}>
            <Loader visible size="large" />
          </View>
        )}
      </View>
      <Pressable
        accessibilityRole="link"
        hitSlop={12}
        style={styles.link}
        onPress={() => navigation.navigate(SCREEN_NAMES.HOW_TO_OBTAIN_POINTS, { userLevel })}
      >
        <Text.Body size="m" strong underlined color={white}>
          ¿Cómo obtener puntos?
        </Text.Body>
      </Pressable>
    </View>
  );
}

interface FigureProps {
  label: string;
  value: string;
  style: object;
  isTitle?: boolean;
}

/**
 * Being accessible as a whole, the label and value are read together, as in "Puntos 1234". The
 * title figure is also announced as a first-level heading.
 */
const Figure = ({ label, value, style, isTitle }: FigureProps) => (
  <View
    accessible
    style={[styles.figure, style]}
    {...(isTitle && { role: 'heading', 'aria-level': 1 })}
  >
    <Text.Body size="m" color={Colors.club.primary.blue}>
      {label}
    </Text.Body>
    <Text.Heading size="l" strong color={white}>
      {value}
    </Text.Heading>
  </View>
);

/**
 * The negative margin of the figures undoes the column's padding, so the two halves span the full
 * width. Each half draws a border of 0.5 on its inner side, and together they form the dividing
 * line.
 */
const styles = StyleSheet.create({
  column: { alignItems: 'center', paddingHorizontal: Spacer.spacer24 },
  figures: {
    flexDirection: 'row',
    alignSelf: 'stretch',
    marginTop: Spacer.spacer16,
    marginHorizontal: -Spacer.spacer24,
  },
  figure: { flex: 1, borderColor: white },
  left: { alignItems: 'flex-end', paddingRight: Spacer.spacer12, borderRightWidth: 0.5 },
  right: { alignItems: 'flex-start', paddingLeft: Spacer.spacer12, borderLeftWidth: 0.5 },
  info: { width: '100%' },
  unseen: { opacity: 0 },
  loader: StyleSheet.absoluteFill,
  link: { marginVertical: Spacer.spacer16 },
});
