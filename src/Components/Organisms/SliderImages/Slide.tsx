import { StyleSheet, View } from 'react-native';
import Animated, { type SharedValue, useAnimatedStyle } from 'react-native-reanimated';

import { Pressable } from '@/Components/Atoms/Pressable';
import { type PictureSource, RemoteImage } from '@/Components/Molecules/RemoteImage';

import { type parallaxLayout } from './parallaxLayout';

interface SlideProps {
  image: PictureSource;
  index: number;
  total: number;
  label: string;
  /** Drawn a second time to fill the loop. */
  isRepeated: boolean;
  loop: boolean;
  windowWidth: number;
  /** Index of the slide in the middle, with the way that the strip has moved. */
  place: SharedValue<number>;
  layout: ReturnType<typeof parallaxLayout>;
  onPress?: () => void;
  onFocus: () => void;
}

export function Slide({
  image,
  index,
  total,
  label,
  isRepeated,
  loop,
  windowWidth,
  place,
  layout,
  onPress,
  onFocus,
}: SlideProps) {
  // The layout moves everything aside by an amount that grows with the window; taking it back
  // keeps the banner in the middle of any window.
  const aside = windowWidth / 2 - 199.5;
  const parallax = useAnimatedStyle(() => {
    let position = index - place.get();
    if (loop) {
      const turn = (position + total / 2) % total;
      position = (turn < 0 ? turn + total : turn) - total / 2;
    }
    const { transform, zIndex } = layout(position);
    // Whole numbers, as browsers want them; of two slides far out the nearer one lies above.
    return { transform, zIndex: Math.round((zIndex - Math.abs(position)) * 10) };
  });

  const picture = (
    <View style={styles.shadow}>
      {/* The picture is drawn larger than its box. */}
      <RemoteImage
        source={image}
        contentFit="contain"
        allowDownscaling={false}
        style={styles.picture}
      />
    </View>
  );
  return (
    <Animated.View
      aria-hidden={isRepeated}
      style={[styles.slide, { width: windowWidth / 2, left: windowWidth / 4 - aside }, parallax]}
    >
      {onPress ? (
        <Pressable
          onPress={onPress}
          onFocus={onFocus}
          tabIndex={isRepeated ? -1 : 0}
          accessibilityLabel={label}
          style={styles.box}
        >
          {picture}
        </Pressable>
      ) : (
        <View accessible role="img" accessibilityLabel={label} style={styles.box}>
          {picture}
        </View>
      )}
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  slide: {
    position: 'absolute',
    top: 0,
    height: '100%',
    alignItems: 'center',
    justifyContent: 'center',
    // Slides overlap: only the pictures take touches.
    pointerEvents: 'box-none',
  },
  box: { width: '70%', height: '43%', alignItems: 'center', justifyContent: 'center' },
  shadow: { height: '100%', aspectRatio: 1.6, borderRadius: 4, boxShadow: '2px 2px 1px #0000001A' },
  // A browser would drag the picture itself out of the page.
  picture: { width: '100%', height: '100%', borderRadius: 4, pointerEvents: 'none' },
});
