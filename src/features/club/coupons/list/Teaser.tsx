/*
 * Picks one picture among the teasers whose tier_level equals the member's level and shows it as a
 * button. While loading it shows a spinner; without a matching picture, a base address or the show
 * flag it draws nothing.
 */
import { useMemo, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { Loader } from '@/Components/Atoms/Loader';
import { Pressable } from '@/Components/Atoms/Pressable';
import { FullViewImage } from '@/Components/Molecules/FullViewImage';
import { config } from '@/core/config';
import { BorderRadius, Colors, Spacer } from '@/theme';

import type { PromotionTeaser } from '../types';

interface TeaserProps {
  data: PromotionTeaser[];
  /** The member's, as the register names it. */
  level: string;
  loading: boolean;
  show: boolean;
  onPress: () => void;
}

/** One of the club's pictures for the member's level, drawn by lot. It leads to the club. */
export function Teaser({ data, level, loading, show, onPress }: TeaserProps) {
  // React calls the function for the first render only, so the picture doesn't change from one
  // render to the next.
  const [lot] = useState(Math.random);
  const picture = useMemo(() => {
    if (!Array.isArray(data)) return undefined;
    const own = data.filter(({ tier_level }) => tier_level === level);
    // The lot is below 1, which keeps the index inside the list: 0.7 with 3 pictures gives
    // floor(2.1) = 2. In an empty list index 0 finds nothing, hence the optional access.
    return own[Math.floor(lot * own.length)]?.image;
  }, [data, level, lot]);
  const base = config('CMS_IMAGES_URL');

  if (loading) {
    return (
      <View style={styles.waiting}>
        <Loader visible size="large" />
      </View>
    );
  }
  if (!picture || !show || !base) return null;
  return (
    <View style={styles.row}>
      <Pressable accessibilityLabel="Ir a El club" onPress={onPress} style={styles.frame}>
        <FullViewImage source={base + picture} />
      </Pressable>
    </View>
  );
}

const styles = StyleSheet.create({
  waiting: { minHeight: 200, backgroundColor: Colors.GU_N_200 },
  row: { marginHorizontal: Spacer.spacer8, marginBottom: Spacer.spacer2 },
  frame: { overflow: 'hidden', borderRadius: BorderRadius.border16 },
});
