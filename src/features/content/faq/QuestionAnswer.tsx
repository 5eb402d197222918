import { StyleSheet, View } from 'react-native';

import { Icon } from '@/Components/Atoms/Icon';
import { Text } from '@/Components/Atoms/Text';
import { RichText } from '@/Components/Molecules/RichText';
import { ScreenWithTitleTemplate } from '@/Components/Templates';
import { config } from '@/core/config';
import { writeToSupport } from '@/core/support';
import { useRoute } from '@/core/navigation';
import { BorderRadius, Colors, Spacer } from '@/theme';

export function QuestionAnswer() {
  const { params } = useRoute<'QUESTION_ANSWER'>();
  return (
    <ScreenWithTitleTemplate title={params?.question ?? ''}>
      <View style={styles.content}>
        <RichText html={params?.answer} />
        {params?.withAlertInfo && <AlertInfo />}
      </View>
    </ScreenWithTitleTemplate>
  );
}

const { info } = Colors.general;

/** How to reach the club's support. */
function AlertInfo() {
  return (
    <View style={styles.alert}>
      <Icon iconName="call-center" width={24} height={24} fill={info[300]} />
      <View style={styles.text}>
        <Text.Body size="l" strong color={info[300]}>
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

const styles = StyleSheet.create({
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
