/*
 * Draws the membership card: level and points on a gradient at the left, the QR code and member
 * number on a white panel at the right. Level and points come from the app context, the number
 * from the caller. The level picks a word and a gradient from `looks`. `MemberCode` is mounted
 * only for a number made of digits alone, and is keyed by it, so another member starts with fresh
 * state and a fresh request.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet, View } from 'react-native';

import { Logo } from '@/Components/Atoms/Logo';
import { Text } from '@/Components/Atoms/Text';
import { useAppContextProvider } from '@/core/appContext';
import { BorderRadius, Colors, Spacer } from '@/theme';

import { MemberCode } from './MemberCode';

const { gradients, neutral: clubNeutral } = Colors.club;
const { neutral } = Colors.general;

/**
 * Keyed by the `userLevel` of the app context; a new level needs an entry here to get its own word
 * and colours.
 */
const looks = {
  bronze: { word: 'BRONCE', gradient: gradients.bronze },
  silver: { word: 'PLATA', gradient: gradients.silver },
  gold: { word: 'ORO', gradient: gradients.gold },
};
const unknownLevel = { word: 'BRONCE', gradient: gradients.gold };

/**
 * The number stays a string because it is printed as given, even where it can't be turned into a
 * code: "10.5" is still shown under an empty code area.
 */
interface VelariCardProps {
  /** The member number. */
  memberID: string;
  /**
   * Reaches the outer view with "-wrapper" added: "card" becomes "card-wrapper". Without it the
   * view gets no test ID.
   */
  testID?: string;
}

/** The club's membership card, as it is shown at the restaurant. */
export function VelariCard({ memberID, testID }: VelariCardProps) {
  const { userLevel, userPoints } = useAppContextProvider();
  // A level that is undefined or null, as well as one without an entry in `looks`, ends at
  // `unknownLevel`, so there is a gradient to read colours from.
  const { word, gradient } = (userLevel && looks[userLevel]) ?? unknownLevel;
  return (
    <View style={styles.wrapper} testID={testID && `${testID}-wrapper`}>
      <LinearGradient
        colors={[gradient.start, gradient.end]}
        locations={[0, 0.7]}
        start={{ x: 0, y: 1 }}
        end={{ x: 1, y: 0 }}
        style={styles.card}
      >
        <View style={styles.standing}>
          <View style={styles.level}>
            <Logo duduv black />
            <Text.Body size="m" color={clubNeutral.black}>
              Nivel{' '}
              <Text.Body size="m" strong color={clubNeutral.black}>
                {word}
              </Text.Body>
            </Text.Body>
          </View>
          <View accessible>
            <Text.Body size="m" color={clubNeutral.black}>
              Puntos
            </Text.Body>
            <Text.Heading size="l" color={clubNeutral.black} numberOfLines={1} adjustsFontSizeToFit>
              {userPoints}
            </Text.Heading>
          </View>
        </View>
        <View style={styles.panel}>
          <View style={styles.code}>
            {/^\d+$/.test(memberID) && <MemberCode key={memberID} member={Number(memberID)} />}
          </View>
          <Text.Body size="s" numberOfLines={2} style={styles.number}>
            {`Nº de socio/a: ${memberID}`}
          </Text.Body>
        </View>
      </LinearGradient>
    </View>
  );
}

/**
 * The `code` area keeps a height of 144, the size `MemberCode` gives its QR code, so the panel
 * doesn't jump when a loader, a retry link or nothing at all takes its place. `standing` takes the
 * width that the fixed 168 of `panel` leaves, and its points shrink to stay on one line.
 */
const styles = StyleSheet.create({
  // On the narrowest phones it reaches into the margins rather than shrink its code.
  wrapper: {
    alignSelf: 'center',
    width: '100%',
    minWidth: 312,
    minHeight: 218,
    borderRadius: BorderRadius.border16,
    backgroundColor: neutral.white,
    boxShadow: '0 2px 6px #00000033',
  },
  card: {
    flexGrow: 1,
    flexDirection: 'row',
    justifyContent: 'space-between',
    gap: Spacer.spacer8,
    padding: Spacer.spacer16,
    borderWidth: 1,
    borderColor: neutral[300],
    borderRadius: BorderRadius.border16,
    overflow: 'hidden',
  },
  standing: { flex: 1, justifyContent: 'space-between' },
  level: { alignItems: 'flex-start', gap: Spacer.spacer4 },
  panel: {
    width: 168,
    padding: Spacer.spacer12,
    borderRadius: BorderRadius.border8,
    backgroundColor: neutral.white,
  },
  code: { height: 144, alignItems: 'center', justifyContent: 'center' },
  number: { marginTop: Spacer.spacer4, textAlign: 'center' },
});
