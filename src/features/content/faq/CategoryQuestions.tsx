/*
 * Shows the questions of the one category named in the route, under that category's name. The hook
 * loads the questions and the name separately, so the title can be right while the list is still
 * loading or has failed.
 */
import { StyleSheet, View } from 'react-native';

import { LoadView } from '@/Components/Molecules/LoadView';
import { ScreenWithTitleTemplate } from '@/Components/Templates';
import { useRoute } from '@/core/navigation';
import { Spacer } from '@/theme';

import { QuestionsInfo } from './QuestionsInfo';
import { useCategoryQuestions } from './useFrequentQuestions';

export function CategoryQuestions() {
  // withAlertInfo has no effect on this screen; it travels through the list to the answer that a
  // question opens.
  const { categoryid, withAlertInfo } = useRoute<'CATEGORY_QUESTIONS'>().params;
  // The default title stands in while the categories haven't come, and also when none of them has
  // this id.
  const { name = 'Preguntas frecuentes', load, reload } = useCategoryQuestions(categoryid);
  return (
    <ScreenWithTitleTemplate title={name}>
      <LoadView
        load={load}
        onRetry={reload}
        failed="No hemos podido cargar estas preguntas."
        empty="Todavía no hay preguntas sobre este tema."
        style={styles.place}
      >
        {questions => (
          <View style={styles.content}>
            <QuestionsInfo
              showTitle={false}
              questionsInfo={questions}
              withAlertInfo={withAlertInfo}
            />
          </View>
        )}
      </LoadView>
    </ScreenWithTitleTemplate>
  );
}

const styles = StyleSheet.create({
  place: { flex: 1 },
  content: { paddingHorizontal: Spacer.spacer24, paddingVertical: Spacer.spacer12 },
});
