/*
 * Draws a strip of banners that advances on a timer, follows a finger and can run in a loop.
 * Movement goes through one shared value, place, counted in slides: the timer, the pan gesture and
 * the keyboard focus write it, and every Slide works out its own position from it. Two shared
 * flags keep the timer off while a finger holds the strip and keep a swipe from counting as a
 * press.
 */
import { useEffect, useMemo } from 'react';
import { Platform, StyleSheet, useWindowDimensions, View } from 'react-native';
import { Gesture, GestureDetector } from 'react-native-gesture-handler';
import { Easing, useReducedMotion, useSharedValue, withTiming } from 'react-native-reanimated';

import { type PictureSource } from '@/Components/Molecules/RemoteImage';

import { parallaxLayout } from './parallaxLayout';
import { Slide } from './Slide';
import { useIsShown } from './useIsShown';

const HEIGHT = 200;
const SWIPE_DURATION = 300;

export interface BannerItem<D = unknown> {
  image: PictureSource;
  description?: D;
}

export interface SliderImagesProps<D> {
  images?: BannerItem<D>[];
  autoPlay?: boolean;
  /** Milliseconds between two advances. */
  autoPlayInterval?: number;
  /** Milliseconds that an advance takes. */
  scrollAnimationDuration?: number;
  loop?: boolean;
  /** Is given the banner's description. */
  onPress?: (description: D) => void;
}

/**
 * An array of never fits the images of any D, so one constant can serve as the default.
 */
const none: never[] = [];

export function SliderImages<D = unknown>({
  images = none,
  autoPlay = true,
  autoPlayInterval = 4000,
  scrollAnimationDuration = 1500,
  loop = true,
  onPress,
}: SliderImagesProps<D>) {
  const { width } = useWindowDimensions();
  const isShown = useIsShown();
  const isMotionReduced = useReducedMotion();
  /** The place in the middle; it keeps counting when a loop starts again. */
  const place = useSharedValue(0);
  /** Where the finger took hold of it. */
  const start = useSharedValue(0);
  const isHeld = useSharedValue(false);
  // Unlike isHeld it stays set when the gesture ends, since the click that follows has to see it;
  // the next touch clears it.
  const wasSwiped = useSharedValue(false);

  // Counts the banners given, not the slides drawn: two banners in a loop make four slides, of
  // which indexes 2 and 3 are the repeats.
  const count = images.length;
  // A loop of two needs a neighbour on each side.
  const slides = loop && count === 2 ? [...images, ...images] : images;
  const canMove = count > 1;
  const advances = autoPlay && canMove && isShown && !isMotionReduced;

  useEffect(() => {
    if (!advances) return;
    const timer = setInterval(() => {
      // Rounding starts the advance from the nearest whole slide, so a strip resting at 2 goes to
      // 3.
      const next = Math.round(place.get()) + 1;
      // A held strip only skips this tick; the timer runs on. Without a loop the last slide is the
      // end: with three banners, a next of 3 is refused.
      if (isHeld.get() || (!loop && next >= count)) return;
      place.set(
        withTiming(next, {
          duration: scrollAnimationDuration,
          easing: Easing.inOut(Easing.cubic),
        }),
      );
    }, autoPlayInterval);
    return () => clearInterval(timer);
  }, [advances, autoPlayInterval, scrollAnimationDuration, loop, count, place, isHeld]);

  const swipe = useMemo(() => {
    return Gesture.Pan()
      .runOnJS(true)
      .enabled(canMove)
      .activeOffsetX([-10, 10])
      .failOffsetY([-10, 10])
      .onBegin(() => wasSwiped.set(false))
      .onStart(() => {
        // The pan starts only after 10 points sideways, so a plain tap never gets here and still
        // counts as a press.
        start.set(place.get());
        isHeld.set(true);
        wasSwiped.set(true);
      })
      .onUpdate(({ translationX }) => place.set(start.get() - translationX / (width / 2)))
      .onEnd(({ translationX, velocityX }) => {
        const from = start.get();
        // A tenth of a second of the release speed is added to the drag. On a width of 400,
        // starting from 2, a drag of -60 at a speed of -500 gives 2 + 110 / 200 = 2.55, which
        // rounds to 3.
        const thrown = from - (translationX + velocityX * 0.1) / (width / 2);
        // However hard the throw, the strip goes at most one slide from where it was taken hold
        // of. The start is rounded because a finger can catch the strip between two slides.
        const target = Math.min(
          Math.max(Math.round(thrown), Math.round(from) - 1),
          Math.round(from) + 1,
        );
        const last = loop ? target : Math.min(Math.max(target, 0), count - 1);
        place.set(withTiming(last, { duration: SWIPE_DURATION }));
      })
      .onFinalize(() => isHeld.set(false));
  }, [canMove, count, loop, width, place, start, isHeld, wasSwiped]);

  // translateSpace comes to width / 2 - 199.5, the same amount that Slide takes back, so the two
  // must change together. A width of 390 gives -4.5 in both.
  const layout = useMemo(() => {
    const centerOffset = width / 2 - 139.5;
    return parallaxLayout(
      { centerOffset, vertical: false },
      {
        parallaxScrollingScale: 2.3,
        parallaxAdjacentItemScale: 1.7,
        parallaxScrollingOffset: 169,
        gap: 40,
        translateSpace: centerOffset - 60,
      },
    );
  }, [width]);

  // Who moves through the banners with a keyboard sees the one that has the focus.
  const bringToMiddle = (index: number) => {
    // Chooses the turn of the loop nearest to the present place. With three slides and place at 7,
    // index 0 gets two turns and the strip moves to 6 instead of running back to 0.
    const turns = loop ? Math.round((place.get() - index) / slides.length) : 0;
    place.set(withTiming(index + turns * slides.length, { duration: SWIPE_DURATION }));
  };

  if (!count) return null;

  return (
    <GestureDetector gesture={swipe}>
      <View style={[styles.strip, { width }]}>
        {slides.map((banner, index) => (
          <Slide
            key={index}
            image={banner.image}
            index={index}
            total={slides.length}
            label={`Promoción ${(index % count) + 1} de ${count}`}
            isRepeated={index >= count}
            loop={loop && canMove}
            windowWidth={width}
            place={place}
            layout={layout}
            onFocus={() => bringToMiddle(index)}
            onPress={
              onPress &&
              (() => {
                // A browser reports the end of a swipe as a click.
                if (!wasSwiped.get()) onPress(banner.description as D);
              })
            }
          />
        ))}
      </View>
    </GestureDetector>
  );
}

const styles = StyleSheet.create({
  strip: {
    height: HEIGHT,
    // A browser would scroll hidden overflow to a banner that gets the focus.
    overflow: Platform.OS === 'web' ? ('clip' as 'hidden') : 'hidden',
    alignSelf: 'center',
  },
});
