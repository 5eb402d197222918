/*
 * Lays the coin of the member's level over its parent and replays its animation on a timer. The
 * level comes from the app context, and nothing is drawn while there is none.
 */
import { useEffect, useRef } from 'react';
import { StyleSheet, View } from 'react-native';

import { coinBronzeAnimation, coinGoldAnimation, coinSilverAnimation } from '@/artwork/animations';
import { useAppContextProvider } from '@/core/appContext';
import { Animation, type AnimationHandle } from '@/platform/animation';

const coins = {
  bronze: coinBronzeAnimation,
  silver: coinSilverAnimation,
  gold: coinGoldAnimation,
};

const TURNS_EVERY_MS = 7000;

/** The coin of the member's level, over its parent; it turns now and then. */
export function AnimatedCoin() {
  const { userLevel } = useAppContextProvider();
  const coin = useRef<AnimationHandle>(null);

  // One timer serves the component's whole life. It reads the ref at each tick, so it finds a coin
  // that appears later and does nothing without one.
  useEffect(() => {
    const timer = setInterval(() => coin.current?.play(), TURNS_EVERY_MS);
    return () => clearInterval(timer);
  }, []);

  const source = userLevel && coins[userLevel];
  if (!source) return null;
  return (
    <View style={styles.place}>
      <Animation ref={coin} source={source} autoPlay />
    </View>
  );
}

/**
 * The bottom must come after the spread, or absoluteFill would set it back to 0.
 */
const styles = StyleSheet.create({
  place: {
    ...StyleSheet.flatten(StyleSheet.absoluteFill),
    bottom: 13,
    alignItems: 'center',
    justifyContent: 'flex-end',
  },
});
