/*
 * Draws one level's card: a heading with its name and range of points, the benefits passed in as
 * children, and a hint below. How the member stands to the level is worked out by the caller and
 * arrives as levelState. The card combines it with the session to choose the mark, the border and
 * the wording of the hint, which the gold card leaves out.
 */
import { type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { Icon } from '@/Components/Atoms/Icon';
import { Text } from '@/Components/Atoms/Text';
import { getLevel, type UserLevel } from '@/core/appContext';
import { useUserSession } from '@/features/account';
import { BorderRadius, Colors, Spacer } from '@/theme';

import { type LevelState, rangeText } from './levels';

const { neutral, success } = Colors.general;

/**
 * Each state has its icon, colour and spoken label. The label is the only text that tells a screen
 * reader how the member stands to the level.
 */
const marks = {
  unlocked: { icon: 'check-circle-fill', color: success[0], label: 'Tu nivel' },
  locked: { icon: 'lock', color: neutral[600], label: 'Nivel por alcanzar' },
  passed: { icon: 'lock-open', color: neutral[600], label: 'Nivel superado' },
};

interface LevelSlideProps {
  userLevel?: UserLevel;
  slideLevel: UserLevel;
  from: number;
  /**
   * Missing for the highest level, whose range then reads as open-ended.
   */
  to?: number;
  levelState: LevelState;
  children: ReactNode;
}

/** The card of one level: its points, how the member stands to it, its benefits. */
export function LevelSlide({
  userLevel,
  slideLevel,
  from,
  to,
  levelState,
  children,
}: LevelSlideProps) {
  const { isLoggedIn } = useUserSession();
  // levelState is "unlocked" for every card when there is no member level, so without this
  // condition a visitor would see all three marked as their own.
  const mark = userLevel && isLoggedIn ? marks[levelState] : undefined;
  // Compares the object itself, so the highlighted border appears only together with the "Tu
  // nivel" mark, never for a visitor.
  return (
    <View style={[styles.card, mark === marks.unlocked && styles.current]}>
      <View style={styles.heading}>
        <Icon iconName={`avatar-tier-${slideLevel}`} width={32} height={32} />
        <View style={styles.names}>
          <Text.Body size="l" strong color={neutral.black}>
            {`Nivel ${getLevel(slideLevel)}`}
          </Text.Body>
          <Text.Body size="s" color={neutral.black}>
            {rangeText({ from, to })}
          </Text.Body>
        </View>
        {mark && <Icon iconName={mark.icon} fill={mark.color} accessibilityLabel={mark.label} />}
      </View>
      <View style={styles.content}>{children}</View>
      {slideLevel !== 'gold' && (
        <Text.Body size="s" style={styles.hint}>
          {isLoggedIn && levelState === 'passed'
            ? 'Ya has superado este nivel. Aprovecha los beneficios de tu nivel actual.'
            : 'Suma más puntos y sube de nivel para conseguir más beneficios'}
        </Text.Body>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  card: {
    flex: 1,
    paddingVertical: Spacer.spacer16,
    borderWidth: 1,
    borderRadius: BorderRadius.border8,
    borderColor: neutral[300],
    backgroundColor: neutral[100],
  },
  current: { borderColor: success[0] },
  heading: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacer.spacer8,
    paddingHorizontal: Spacer.spacer16,
  },
  names: { flex: 1 },
  content: {
    marginTop: Spacer.spacer16,
    paddingHorizontal: Spacer.spacer16,
    gap: Spacer.spacer8,
  },
  hint: {
    marginTop: 'auto',
    paddingTop: Spacer.spacer16,
    paddingHorizontal: Spacer.spacer16,
    textAlign: 'center',
  },
});
