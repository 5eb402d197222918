import { StyleSheet, View } from 'react-native';

import { Icon } from '@/Components/Atoms/Icon';
import { Pressable } from '@/Components/Atoms/Pressable';
import { Text } from '@/Components/Atoms/Text';
import { SCREEN_NAMES, useNavigation } from '@/core/navigation';
import { Colors, Spacer } from '@/theme';

import type { QuestionInfo } from './clubInfo';

const { neutral } = Colors.general;

interface QuestionsInfoProps {
  questionsInfo?: QuestionInfo[];
  showTitle?: boolean;
  /** Ends each answer with how to ask more. */
  withAlertInfo?: boolean;
}

/** Questions, each of which opens its answer. */
export function QuestionsInfo({
  questionsInfo = [],
  showTitle = true,
  withAlertInfo,
}: QuestionsInfoProps) {
  const navigation = useNavigation();
  if (!questionsInfo.length) return null;
  return (
    <View style={styles.questions}>
      {showTitle && (
        <Text.Body size="l" strong role="heading" aria-level={2}>
          ¿Tienes dudas?
        </Text.Body>
      )}
      {questionsInfo.map(({ id, question, category }, index) => (
        <Pressable
          key={id}
          accessibilityRole="button"
          onPress={() =>
            navigation.navigate(SCREEN_NAMES.QUESTION_ANSWER, { questionId: id, withAlertInfo })
          }
          style={[styles.row, index < questionsInfo.length - 1 && styles.ruled]}
        >
          <View style={styles.text}>
            <Text.Body size="l" color={neutral[600]}>
              {question}
            </Text.Body>
            {!!category && (
              <Text.Body size="s" color={neutral[500]}>
                {category}
              </Text.Body>
            )}
          </View>
          <Icon iconName="chevron-right" width={24} height={24} fill={neutral[500]} />
        </Pressable>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  questions: { marginTop: Spacer.spacer40 },
  row: { flexDirection: 'row', alignItems: 'center', paddingVertical: Spacer.spacer20 },
  ruled: { borderBottomWidth: 1, borderColor: neutral[300] },
  text: { flex: 1 },
});
