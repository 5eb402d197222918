/*
 * Lists questions as rows that open their answers, for use inside another screen, with a heading
 * that can be left out.
 */
import { StyleSheet, View } from 'react-native';

import { Text } from '@/Components/Atoms/Text';
import { Spacer } from '@/theme';

import type { QuestionInfo } from './clubInfo';
import { QuestionItem } from './QuestionItem';

interface QuestionsInfoProps {
  /**
   * Left out, it counts as an empty list.
   */
  questionsInfo?: QuestionInfo[];
  showTitle?: boolean;
  /** Ends each answer with how to ask more. */
  withAlertInfo?: boolean;
}

/** Questions about one subject, each of which opens its answer. */
export function QuestionsInfo({
  questionsInfo = [],
  showTitle = true,
  withAlertInfo,
}: QuestionsInfoProps) {
  // Without questions even the heading goes, so a caller can place this before its data has come.
  if (!questionsInfo.length) return null;
  return (
    <View style={showTitle && styles.titled}>
      {showTitle && (
        <Text.Body size="l" strong level={2}>
          ¿Tienes dudas?
        </Text.Body>
      )}
      {questionsInfo.map(({ id, question }, index) => (
        <QuestionItem
          key={id}
          {...{ id, question, withAlertInfo }}
          paddingVertical="spacer20"
          showBorderBottom={index < questionsInfo.length - 1}
        />
      ))}
    </View>
  );
}

/**
 * Applied only together with the heading; a list without one starts flush with its container.
 */
const styles = StyleSheet.create({ titled: { marginTop: Spacer.spacer40 } });
