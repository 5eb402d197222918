/*
 * Pages through the introductory slides and then replaces itself with the welcome screen. The list
 * is the source of truth for the position: a swipe, the button and the back key all just scroll
 * it, and `onSlideShown` then sets `step` and records the event. `step` in turn drives the
 * bullets, the logo, the button labels and which slide is exposed to a screen reader. Both
 * "Omitir" and the last slide's button end in `finish`.
 */
import { StackActions } from '@react-navigation/native';
import { LinearGradient } from 'expo-linear-gradient';
import { useCallback, useEffect, useRef, useState } from 'react';
import {
  BackHandler,
  FlatList,
  type LayoutChangeEvent,
  StatusBar,
  StyleSheet,
  View,
  type ViewToken,
} from 'react-native';
import Animated, { FadeIn, FadeOut, useReducedMotion } from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { clubMark } from '@/artwork/logos/marks';
import { svgText } from '@/artwork/logos/svgText';
import { Button } from '@/Components/Atoms/Button';
import { Link } from '@/Components/Atoms/Link';
import { SvgDrawing } from '@/Components/Atoms/Svg';
import { Stepper } from '@/Components/Molecules/Stepper';
import { useRegisterEvent } from '@/core/analytics';
import { useAppContextProvider } from '@/core/appContext';
import { SCREEN_NAMES, useNavigation } from '@/core/navigation';
import { useBackKey } from '@/platform/backKey';
import { hideSplash } from '@/platform/splash';
import { Colors, Spacer } from '@/theme';

import { OnboardingSlide } from './OnboardingSlide';
import { type OnboardingSlideContent, onboardingSlides } from './slides';
import { recordStep } from './steps';

/** What the app offers, told once on each phone before the first welcome. */
export function OnboardingScreen() {
  const navigation = useNavigation();
  const { skipOnboarding } = useAppContextProvider();
  const { registerEvent } = useRegisterEvent();
  const { top, bottom } = useSafeAreaInsets();
  const still = useReducedMotion();
  // The function is passed uncalled, so the slides are built for the first render and stay the
  // same objects afterwards, which the memoised slides rely on.
  const [slides] = useState(onboardingSlides);
  // Counts from 1, whereas the list's indices count from 0. On step 2 the slide at index 1 is
  // showing, so `goTo(step)` opens index 2, the next one, and `goTo(step - 2)` opens index 0, the
  // previous one.
  const [step, setStep] = useState(1);
  // A width of 0 holds the list back until the first measurement, since page offsets and slide
  // sizes are computed from it.
  const [layout, setLayout] = useState({ width: 0, height: 0 });
  const list = useRef<FlatList<OnboardingSlideContent>>(null);
  // A ref and not state, because a second tap may arrive before a new render; it has to see the
  // change at once.
  const leaving = useRef(false);
  const isLast = step === slides.length;

  // Leaves the first slide half a second to appear under the splash. The timer is dropped if the
  // screen closes sooner.
  useEffect(() => {
    const timer = setTimeout(hideSplash, 500);
    return () => clearTimeout(timer);
  }, []);

  const goTo = (index: number) => list.current?.scrollToIndex({ index, animated: !still });
  // On the first slide there is nothing to go back to, so the key leaves the app.
  useBackKey(() => (step === 1 ? BackHandler.exitApp() : goTo(step - 2)));

  const finish = async () => {
    if (leaving.current) return;
    leaving.current = true;
    // The welcome screen reads the flag as it opens, and a full phone may not have kept it.
    await skipOnboarding();
    // Replacing takes this screen off the stack, so going back from the welcome doesn't return to
    // it.
    navigation.dispatch(StackActions.replace(SCREEN_NAMES.WELCOME, { onboarded: true }));
  };

  // Several React Native versions refuse a list whose handler changes on the fly, so this one is
  // rebuilt only when `registerEvent` changes.
  const onSlideShown = useCallback(
    ({ changed }: { changed: ViewToken<OnboardingSlideContent>[] }) => {
      // `changed` also lists slides that have just gone out of view. If none has come into view,
      // the step stays as it is.
      const shown = changed.find(({ isViewable }) => isViewable);
      if (typeof shown?.index !== 'number') return;
      setStep(shown.index + 1);
      recordStep(shown.item.key, registerEvent);
    },
    [registerEvent],
  );
  // Runs again when the area changes size, giving the slides and the list's offsets the same new
  // width.
  const measure = ({ nativeEvent }: LayoutChangeEvent) => {
    const { width, height } = nativeEvent.layout;
    setLayout({ width, height });
  };

  return (
    <LinearGradient colors={[start, start, end]} locations={[0, 0.65, 1]} style={styles.screen}>
      <StatusBar translucent barStyle="light-content" backgroundColor="transparent" />
      <View style={styles.screen} onLayout={measure}>
        {layout.width > 0 && (
          <FlatList
            ref={list}
            horizontal
            pagingEnabled
            bounces={false}
            showsHorizontalScrollIndicator={false}
            data={slides}
            extraData={step}
            keyExtractor={({ key }) => key}
            initialNumToRender={slides.length}
            getItemLayout={(_, index) => ({
              length: layout.width,
              offset: layout.width * index,
              index,
            })}
            viewabilityConfig={viewability}
            onViewableItemsChanged={onSlideShown}
            renderItem={({ item, index }) => (
              <OnboardingSlide
                layout={layout}
                slide={item}
                firstSlide={index === 0}
                current={index === step - 1}
              />
            )}
          />
        )}
      </View>

      <LinearGradient
        colors={['rgba(0, 0, 0, 0.8)', 'rgba(0, 0, 0, 0)']}
        style={[styles.header, { paddingTop: top + Spacer.spacer16 }]}
      >
        <View style={styles.logo}>
          {step > 1 && (
            <Animated.View entering={FadeIn} exiting={FadeOut}>
              <SvgDrawing xml={clubLogo} accessibilityLabel="Velari" />
            </Animated.View>
          )}
        </View>
        <Stepper mode="bullets" duduv length={slides.length} step={step} />
      </LinearGradient>

      <View
        style={[styles.buttons, { bottom: Math.max(Spacer.spacer32, bottom + Spacer.spacer8) }]}
      >
        <View>
          {!isLast && (
            <Animated.View entering={FadeIn} exiting={FadeOut}>
              <Link white size="l" underlined={false} label="Omitir" onPress={finish} />
            </Animated.View>
          )}
        </View>
        <Button
          velari
          mode="outlined"
          size="medium"
          label={isLast ? 'Comenzar' : 'Continuar'}
          onPress={isLast ? finish : () => goTo(step)}
        />
      </View>
    </LinearGradient>
  );
}

const { start, end } = Colors.club.gradients.onboarding;
/**
 * At 80 percent, two neighbours can't both count as shown in the middle of a swipe. It lives
 * outside the component because the list doesn't support changing it once mounted.
 */
const viewability = { itemVisiblePercentThreshold: 80 };
const clubLogo = svgText(
  { width: 90, height: 24 },
  clubMark(Colors.club.primary.blue, { scale: 0.225, y: 0.5 }),
);

const styles = StyleSheet.create({
  screen: { flex: 1 },
  header: {
    position: 'absolute',
    top: 0,
    left: 0,
    right: 0,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: Spacer.spacer24,
    paddingBottom: Spacer.spacer24,
    pointerEvents: 'none',
  },
  logo: { width: 90, height: 24 },
  buttons: {
    position: 'absolute',
    left: 0,
    right: 0,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: Spacer.spacer32,
    pointerEvents: 'box-none',
  },
});
