/*
 * Shows the level cards in a paged horizontal scroll, with arrows and a stepper below. The scroll
 * position leads: a swipe or an arrow moves the list, and follow reports the new card to the
 * parent once it has come to rest in place. The parent returns it as activeIndex, which sets the
 * stepper and the arrows' targets but doesn't scroll the list. Measured sizes are needed first,
 * both to place the cards and to open at the member's level.
 */
import { useLayoutEffect, useRef, useState } from 'react';
import { Platform, ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';
import { useReducedMotion } from 'react-native-reanimated';

import { Icon } from '@/Components/Atoms/Icon';
import { Stepper } from '@/Components/Molecules/Stepper';
import { Card } from '@/Components/Organisms/Card';
import { type UserLevel } from '@/core/appContext';
import { useProfile } from '@/features/account';
import { Colors, Spacer } from '@/theme';

import { BenefitsPlaceholder } from './BenefitsPlaceholder';
import { levelRanges, levels, levelState, positionOf } from './levels';
import { LevelSlide } from './LevelSlide';
import { type useBenefits } from './useBenefits';

/**
 * Matches each level to the name of its list in innerBenefits.
 */
const boxes = {
  bronze: 'innerBronceBoxBenefits',
  silver: 'innerSilverBoxBenefits',
  gold: 'innerGoldBoxBenefits',
} as const;

interface LevelSliderProps {
  currentLevel?: UserLevel;
  innerBoxBenefits: ReturnType<typeof useBenefits>['innerBenefits'];
  /** The card in view, counted from 1. */
  activeIndex: number;
  /**
   * Takes an index counted from 1, while positions inside this component count from 0.
   */
  setActiveIndex: (index: number) => void;
  loading: boolean;
}

/** A card for each level, one in view at a time; it opens at the member's own. */
export function LevelSlider(props: LevelSliderProps) {
  const { currentLevel, innerBoxBenefits, activeIndex, setActiveIndex, loading } = props;
  const { levelRanks } = useProfile();
  const isStill = useReducedMotion();
  const list = useRef<ScrollView>(null);
  // Until it is measured, the list is taken to fill the window.
  const window = useWindowDimensions();
  const [width, setWidth] = useState(window.width - 2 * Spacer.spacer16);
  // Stays 0 until the content is laid out, so the first scroll below goes to 0 and the one that
  // counts follows the measurement.
  const [contentWidth, setContentWidth] = useState(0);
  const ranges = levelRanges(levelRanks);

  // Under another screen a browser gives everything a width of 0; the cards keep theirs.
  const keep = (set: (size: number) => void) => (size: number) => {
    if (size > 0) set(size);
  };
  // Opens at the member's card without a visible slide. With content 1080 wide and a silver member
  // at position 1, x is 1 * 1080 / 3 = 360. It runs again when the content width or the level
  // changes, which brings the list back to the member's card.
  useLayoutEffect(() => {
    const x = (positionOf(currentLevel) * contentWidth) / levels.length;
    list.current?.scrollTo({ x, animated: false });
  }, [contentWidth, currentLevel]);
  // Reports a card only when it is within 1 of its resting place, so a drag doesn't switch the
  // benefits halfway. With a width of 360, an offset of 500 rounds to position 1 but lies 140 away
  // and is ignored; 720.4 is position 2 and gives index 3. The comparison with activeIndex spares
  // the parent repeated calls from the stream of scroll events.
  const follow = (offset: number) => {
    const position = Math.round(offset / width);
    const isWhollyShown = Math.abs(offset - position * width) <= 1;
    if (isWhollyShown && position !== activeIndex - 1) setActiveIndex(position + 1);
  };
  // The target counts from 0. With the second card in view, the left arrow gets 0 and the right
  // one 2. Past either end the icon is left out but its box remains, so the stepper keeps its
  // place. Pressing only scrolls; follow then updates the index.
  const arrow = (icon: string, label: string, to: number) => (
    <View style={styles.arrow}>
      {to >= 0 && to < levels.length && (
        <Icon
          iconName={icon}
          accessibilityLabel={label}
          fill={Colors.club.primary.blue}
          onPress={() => list.current?.scrollTo({ x: to * width, animated: !isStill })}
        />
      )}
    </View>
  );

  return (
    <View>
      <ScrollView
        ref={list}
        horizontal
        pagingEnabled
        showsHorizontalScrollIndicator={false}
        scrollEventThrottle={16}
        style={styles.list}
        onLayout={({ nativeEvent }) => keep(setWidth)(nativeEvent.layout.width)}
        onContentSizeChange={keep(setContentWidth)}
        onScroll={({ nativeEvent }) => follow(nativeEvent.contentOffset.x)}
      >
        {levels.map(level => {
          // The slide and its benefits share this state, so a locked card also shows its benefits
          // as locked.
          const state = levelState(level, currentLevel);
          return (
            <View key={level} style={[styles.slide, { width }]}>
              <LevelSlide
                userLevel={currentLevel}
                slideLevel={level}
                levelState={state}
                {...ranges[level]}
              >
                {loading && <BenefitsPlaceholder />}
                {innerBoxBenefits[boxes[level]].map(({ text, iconURL }, place) => (
                  <Card.Benefit
                    key={`${place} ${text}`}
                    white
                    variant={level}
                    state={state}
                    text={text}
                    iconURL={iconURL}
                  />
                ))}
              </LevelSlide>
            </View>
          );
        })}
      </ScrollView>
      <View style={styles.controls}>
        {arrow('chevron-left', 'Nivel anterior', activeIndex - 2)}
        <Stepper mode="bullets" duduv length={levels.length} step={activeIndex} />
        {arrow('chevron-right', 'Nivel siguiente', activeIndex)}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  list: {
    marginHorizontal: Spacer.spacer16,
    // A browser scrolls only what it clips.
    ...(Platform.OS !== 'web' && { overflow: 'visible' }),
  },
  slide: { flexGrow: 1, paddingHorizontal: Spacer.spacer8 },
  controls: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    marginTop: Spacer.spacer16,
    marginHorizontal: Spacer.spacer24,
  },
  arrow: { width: 24, height: 24 },
});
