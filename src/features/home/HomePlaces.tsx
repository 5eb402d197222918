/*
 * Draws a still picture of the home's upper part: a coloured band, one slide and two rows of two
 * tiles. The home shows it while its real content is mounted but transparent.
 */
import { StyleSheet, View } from 'react-native';

import { Skeleton } from '@/Components/Atoms/Skeleton';
import { BorderRadius, Spacer, useThemeContext } from '@/theme';

/** Holds the places of the promotions and the four services until the home knows where they stand. */
export function HomePlaces() {
  const { backHome } = useThemeContext();
  // One element put in four places; React mounts a separate tile for each.
  const tile = <Skeleton height={52} borderRadius={BorderRadius.border8} style={styles.tile} />;
  return (
    <View aria-hidden style={styles.places}>
      <View style={[styles.band, { backgroundColor: backHome }]} />
      <View style={styles.slide}>
        <Skeleton width={316} height={198} borderRadius={BorderRadius.border8} />
      </View>
      <View style={styles.services}>
        <View style={styles.row}>
          {tile}
          {tile}
        </View>
        <View style={styles.row}>
          {tile}
          {tile}
        </View>
      </View>
    </View>
  );
}

/**
 * With no height of its own, the container lets its children overflow and pushes nothing down, so
 * the scroll view after it starts at the same top. The services block begins at 62 + 198 + 100 =
 * 360.
 */
const styles = StyleSheet.create({
  places: { height: 0 },
  band: { position: 'absolute', top: 0, left: 0, right: 0, height: 183 },
  slide: { alignItems: 'center', marginTop: 62 },
  services: { gap: Spacer.spacer8, padding: Spacer.spacer24, marginTop: 100 },
  row: { flexDirection: 'row', gap: Spacer.spacer8 },
  tile: { flex: 1 },
});
