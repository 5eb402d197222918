/*
 * Shows the answer to one question, found by the id in the route. A question already in the store
 * is shown without a request; otherwise the full list is fetched and the question looked up in it.
 * The load holds a list rather than a single question, so an id that matches nothing ends in the
 * empty message instead of an error.
 */
import { StyleSheet, View } from 'react-native';

import { Icon } from '@/Components/Atoms/Icon';
import { Text } from '@/Components/Atoms/Text';
import { LoadView } from '@/Components/Molecules/LoadView';
import { RichText } from '@/Components/Molecules/RichText';
import { ScreenWithTitleTemplate } from '@/Components/Templates';
import { config } from '@/core/config';
import { dataOf } from '@/core/loading';
import { useRoute } from '@/core/navigation';
import { type Services, useAppSelector } from '@/core/store';
import { writeToSupport } from '@/core/support';
import { BorderRadius, Colors, Spacer } from '@/theme';

import { useRecord } from '../opening';
import { heldQuestion } from './slice';

/**
 * Searches for the empty text, which brings every question, because the service is given no way to
 * ask for one by its id. It stands outside the component, so it is the same function on each
 * render.
 */
const allQuestions = ({ faq }: Services, signal: AbortSignal) => faq.getFAQsSearch('', signal);

export function QuestionAnswer() {
  const { questionId, withAlertInfo } = useRoute<'QUESTION_ANSWER'>().params;
  // Undefined when the screen opens before any list with this question has been loaded.
  const held = useAppSelector(state => heldQuestion(state, questionId));
  const { load, reload } = useRecord(questionId, held, allQuestions);
  return (
    <ScreenWithTitleTemplate title={dataOf(load)?.[0]?.question ?? 'Preguntas frecuentes'}>
      <LoadView
        load={load}
        onRetry={reload}
        failed="No hemos podido cargar esta respuesta."
        empty="Esta pregunta ya no está disponible."
        style={styles.place}
      >
        {found =>
          found.map(({ answer }) => (
            <View key={questionId} style={styles.content}>
              <RichText html={answer} />
              {withAlertInfo && <AlertInfo />}
            </View>
          ))
        }
      </LoadView>
    </ScreenWithTitleTemplate>
  );
}

const { info } = Colors.general;

/** How to reach the club's support. */
function AlertInfo() {
  // The sentence is a template string because JSX would trim the space at its end, and the address
  // would then touch the word before it. The address is a text of its own inside the sentence, so
  // only it reacts to a press.
  return (
    <View style={styles.alert}>
      <Icon iconName="call-center" width={24} height={24} fill={info[300]} />
      <View style={styles.text}>
        <Text.Body size="l" strong level={2} color={info[300]}>
          ¿Aún te quedan dudas?
        </Text.Body>
        <Text.Body size="m" color={info[300]}>
          {`Puedes ponerte en contacto con nosotros al ${config('SUPPORT_PHONE')} de lunes a viernes de 10:00 a 18:00h (excepto días festivos) o escribiéndonos a `}
          <Text.Body size="m" underlined color={info[0]} onPress={writeToSupport}>
            {`${config('SUPPORT_EMAIL')}.`}
          </Text.Body>
        </Text.Body>
      </View>
    </View>
  );
}

/**
 * In content, space-between pushes the support box to the bottom when the answer is short, and gap
 * keeps the two apart when it is long.
 */
const styles = StyleSheet.create({
  place: { flex: 1 },
  content: {
    flex: 1,
    justifyContent: 'space-between',
    gap: Spacer.spacer32,
    padding: Spacer.spacer24,
  },
  alert: {
    flexDirection: 'row',
    gap: Spacer.spacer12,
    padding: Spacer.spacer16,
    borderRadius: BorderRadius.border8,
    backgroundColor: info[100],
  },
  text: { flex: 1, gap: Spacer.spacer4 },
});
