/*
 * Lays out one step of the booking sheet: a scroll view with the summary so far, the question, and
 * then whatever controls the step passes as children.
 */
import { type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { Text } from '@/Components/Atoms/Text';
import { KeyboardScrollView } from '@/platform/keyboard';
import { Spacer } from '@/theme';

import { summaryOf } from '../rules';
import { useDraft } from './draft';
import { ResumeReserve } from './ResumeReserve';

interface StepProps {
  screenIndex: number;
  question: string;
  children?: ReactNode;
}

/** What has been chosen before, and the question of this step. */
export const StepHeader = ({ screenIndex, question }: StepProps) => (
  <View style={styles.header}>
    <ResumeReserve currentReservation={summaryOf(useDraft().draft)} screenIndex={screenIndex} />
    <Text.Body size="l" strong level={2}>
      {question}
    </Text.Body>
  </View>
);

/**
 * All props but children go on to StepHeader, so a new header prop needs no change here.
 */
export const Step = ({ children, ...header }: StepProps) => (
  <KeyboardScrollView bounces={false} contentContainerStyle={styles.content}>
    <StepHeader {...header} />
    {children}
  </KeyboardScrollView>
);

const styles = StyleSheet.create({
  header: { gap: Spacer.spacer16 },
  content: {
    gap: Spacer.spacer16,
    paddingBottom: Spacer.spacer16,
    paddingHorizontal: Spacer.spacer24,
  },
});
