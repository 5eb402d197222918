/*
 * Draws one page of the onboarding: the picture above, with a strip of logos below it if the slide
 * has one, and the title and description underneath. The page takes exactly the size measured by
 * the screen, which is also the length the list uses for its offsets. The artwork flexes into
 * whatever height the text leaves.
 */
import { Image } from 'expo-image';
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { Text } from '@/Components/Atoms/Text';
import { Colors, Spacer } from '@/theme';

import { LogoStrip } from './LogoStrip';
import { type OnboardingSlideContent } from './slides';

interface OnboardingSlideProps {
  /**
   * Must match the page length given to the list, or the slides would drift away from the scroll
   * positions.
   */
  layout: { width: number; height: number };
  slide: OnboardingSlideContent;
  /**
   * Reserves 318 instead of 278 for the text, 40 more than on the other slides.
   */
  firstSlide: boolean;
  /** The others wait at the sides, also for a screen reader. */
  current: boolean;
}

/**
 * `layout` and `slide` keep their identity between steps, so a change of step redraws only the
 * slides whose `current` flips.
 */
export const OnboardingSlide = memo(function OnboardingSlide({
  layout,
  slide: { picture, logos, title, desc },
  firstSlide,
  current,
}: OnboardingSlideProps) {
  const { top } = useSafeAreaInsets();
  return (
    <View
      aria-hidden={!current}
      importantForAccessibility={current ? 'auto' : 'no-hide-descendants'}
      style={[styles.slide, layout]}
    >
      <View style={[styles.artwork, { paddingTop: top + HEADER }]}>
        <Image
          source={picture}
          contentFit="contain"
          accessible={false}
          accessibilityLabel=""
          style={styles.picture}
        />
        {logos && (
          <View style={styles.logos}>
            <LogoStrip name={logos} />
          </View>
        )}
      </View>
      <View style={[styles.text, { minHeight: firstSlide ? 318 : 278 }]}>
        <Text.Heading size="xl" strong color={white} accessibilityRole="header">
          {title}
          <Text.Heading size="xl" strong color={Colors.club.primary.blue}>
            .
          </Text.Heading>
        </Text.Heading>
        <Text.Body size="l" color={white} style={styles.desc}>
          {desc.map(({ text, bold }) => (
            <Text.Body key={text} size="l" color={white} strong={bold}>
              {text}
            </Text.Body>
          ))}
        </Text.Body>
      </View>
    </View>
  );
});

const white = Colors.general.neutral.white;
/** What the screen's own header covers, below the status bar. */
const HEADER = 48;

const styles = StyleSheet.create({
  slide: { overflow: 'hidden' },
  artwork: { flex: 1, minHeight: 0 },
  picture: { flex: 1, minHeight: 0 },
  // About a third, so that a small phone still shows the food.
  logos: {
    height: '36%',
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: Spacer.spacer12,
    paddingTop: Spacer.spacer8,
  },
  text: {
    padding: Spacer.spacer32,
    // Room for the buttons that stand over it.
    paddingBottom: 80,
  },
  desc: { marginTop: Spacer.spacer16 },
});
