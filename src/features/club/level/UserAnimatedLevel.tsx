/*
 * Draws the member's progress as an animated arc around the coin, with the three levels named at
 * its left, top and right. The balance and the starts of the levels are turned into a frame, and
 * the arc plays from its beginning up to that frame. It plays again when the frame changes or the
 * app becomes active.
 */
import { useEffect, useRef } from 'react';
import { AppState, StyleSheet, View } from 'react-native';

import { levelProgressFrame, progressBarAnimation } from '@/artwork/animations';
import { Text } from '@/Components/Atoms/Text';
import { Animation, type AnimationHandle } from '@/platform/animation';
import { Colors, Spacer } from '@/theme';

import { AnimatedCoin } from './AnimatedCoin';

interface UserAnimatedLevelProps {
  /** The points at which each level begins. */
  bronce?: number;
  /**
   * Without a start, the level keeps its name but loses its line of points.
   */
  plata?: number;
  oro?: number;
  saldoPuntos: number;
}

/** The member's way through the three levels, as an arc round the coin. */
export function UserAnimatedLevel({ bronce, plata, oro, saldoPuntos }: UserAnimatedLevelProps) {
  const arc = useRef<AnimationHandle>(null);
  const frame = levelProgressFrame(saldoPuntos, { bronze: bronce, silver: plata, gold: oro });

  // The effect depends on the frame and not on the balance, so a new balance that leads to the
  // same frame doesn't replay the arc.
  useEffect(() => {
    const play = () => arc.current?.play(0, frame);
    play();
    const listener = AppState.addEventListener('change', state => {
      if (state === 'active') play();
    });
    // Without this, a listener from an earlier frame would go on playing the arc to its old end,
    // alongside the new one.
    return () => listener.remove();
  }, [frame]);

  return (
    <View style={styles.column}>
      <LevelInfo name="Plata" points={plata} align="center" />
      <View style={styles.row}>
        <LevelInfo name="Bronce" points={bronce} align="right" side />
        <View style={styles.arc}>
          <Animation ref={arc} source={progressBarAnimation} />
          <AnimatedCoin />
        </View>
        <LevelInfo name="Oro" points={oro} mark="+" align="left" side />
      </View>
    </View>
  );
}

interface LevelInfoProps {
  name: string;
  points?: number;
  /**
   * Written straight after the number, as in "2001+ pts" for a level with no upper end.
   */
  mark?: string;
  align: 'left' | 'center' | 'right';
  /**
   * Set for the labels beside the arc. They share the width left over equally and get a spacer
   * towards the arc.
   */
  side?: boolean;
}

/**
 * The spacer comes first, which puts it next to the arc for the label on the right. The label on
 * the left is reversed to get the same. Points are compared with undefined because a level may
 * start at 0, and "0 pts" must be shown.
 */
const LevelInfo = ({ name, points, mark = '', align, side }: LevelInfoProps) => (
  <View style={[styles.level, side && styles.side, align === 'right' && styles.reversed]}>
    {side && <View style={styles.distance} />}
    <View style={styles.label}>
      <Text.Body
        size="s"
        strong
        color={Colors.general.neutral.white}
        numberOfLines={1}
        style={{ textAlign: align }}
      >
        {name.toUpperCase()}
      </Text.Body>
      {points !== undefined && (
        <Text.Body
          size="xs"
          color={Colors.general.info[0]}
          numberOfLines={1}
          style={{ textAlign: align }}
        >
          {`${points}${mark} pts`}
        </Text.Body>
      )}
    </View>
  </View>
);

/**
 * Used twice, and the two belong together: the arc reaches this far into the labels on both sides,
 * and the spacer keeps their text clear of it by the same width.
 */
const CORNER = 12;

const styles = StyleSheet.create({
  column: { alignSelf: 'stretch', gap: Spacer.spacer4 },
  // To the edges of the screen, where a narrow phone needs the room for the names.
  row: { flexDirection: 'row', marginHorizontal: -Spacer.spacer24 },
  level: { flexDirection: 'row', alignItems: 'flex-end', justifyContent: 'center' },
  reversed: { flexDirection: 'row-reverse' },
  side: { flex: 1, justifyContent: 'flex-start' },
  label: { flexShrink: 0 },
  // Gives way where large letters need the corner beside the arc's end.
  distance: { width: CORNER, flexShrink: 1 },
  arc: { marginHorizontal: -CORNER },
});
