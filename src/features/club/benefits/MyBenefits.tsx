/*
 * Puts the general benefits above the level slider and keeps the two in step. The index of the
 * card in view lives here: the slider changes it and the general list reads it. Data comes from
 * the store through useBenefits, and an error replaces both parts with a retry for the same level.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { Text } from '@/Components/Atoms/Text';
import { LoadFailed } from '@/Components/Molecules/LoadFailed';
import { type UserLevel } from '@/core/appContext';
import { Spacer } from '@/theme';

import { GeneralBenefits } from './GeneralBenefits';
import { positionOf } from './levels';
import { LevelSlider } from './LevelSlider';
import { useBenefits } from './useBenefits';

interface MyBenefitsProps {
  title: string;
  userLevel?: UserLevel;
  isLoggedIn: boolean;
}

/** The benefits by level. The screen that shows them asks for them. */
export function MyBenefits({ title, userLevel, isLoggedIn }: MyBenefitsProps) {
  const { generalBenefits, innerBenefits, benefitLoader, benefitError, getBenefits } =
    useBenefits();
  // Counted from 1, so silver starts at 2 and a missing level at 1. The initial value is taken
  // once; a later change of userLevel reaches the index through the slider, which scrolls to the
  // new card.
  const [activeIndex, setActiveIndex] = useState(() => positionOf(userLevel) + 1);
  return (
    <View style={styles.column}>
      <Text.Heading size="s" strong role="heading" style={styles.title}>
        {title}
      </Text.Heading>
      {benefitError ? (
        <LoadFailed onRetry={() => void getBenefits(userLevel)} style={styles.title} />
      ) : (
        <>
          <GeneralBenefits
            generalBenefits={generalBenefits}
            isLoggedIn={isLoggedIn}
            activeIndex={activeIndex}
            loading={benefitLoader}
          />
          <LevelSlider
            currentLevel={userLevel}
            innerBoxBenefits={innerBenefits}
            activeIndex={activeIndex}
            setActiveIndex={setActiveIndex}
            loading={benefitLoader}
          />
        </>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  column: { gap: Spacer.spacer16 },
  title: { paddingHorizontal: Spacer.spacer24 },
});
