/*
 * Presents the explanation of the club: main information, questions and a link to the terms. All
 * its content comes from useHowVelariWorks, and until that has loaded a centred loader takes the
 * place of the whole body. Afterwards the parts are shown independently of each other, in a fixed
 * order.
 */
import { StyleSheet, View } from 'react-native';

import { Loader } from '@/Components/Atoms/Loader';
import { Text } from '@/Components/Atoms/Text';
import { LoadFailed } from '@/Components/Molecules/LoadFailed';
import { MainInfo } from '@/Components/Molecules/MainInfo';
import { ScreenWithTitleTemplate } from '@/Components/Templates';
import { SCREEN_NAMES, useNavigation } from '@/core/navigation';
import { useHowVelariWorks } from '@/features/content';
import { QuestionsInfo } from '@/features/content/components';
import { Colors, Spacer } from '@/theme';

export function HowVelariWorks() {
  const navigation = useNavigation();
  const { isLoading, failed, reload, mainInfo, faqInfo } = useHowVelariWorks();
  // A failure doesn't replace the content: the retry notice stands above whatever did arrive, and
  // the link to the terms stays within reach.
  return (
    <ScreenWithTitleTemplate title="¿Cómo funciona Velari?">
      {isLoading ? (
        <View style={styles.waiting}>
          <Loader visible size="large" />
        </View>
      ) : (
        <View style={styles.content}>
          {failed && <LoadFailed onRetry={reload} />}
          {mainInfo && <MainInfo mainInfo={mainInfo} />}
          <QuestionsInfo withAlertInfo questionsInfo={faqInfo} />
          <Text.Body size="m" style={styles.terms}>
            Consulta nuestros{' '}
            <Text.Body
              size="m"
              underlined
              color={Colors.general.info[0]}
              onPress={() => navigation.navigate(SCREEN_NAMES.TERMS_CONDITIONS_FIDELITY)}
            >
              Términos y Condiciones
            </Text.Body>{' '}
            para más información
          </Text.Body>
        </View>
      )}
    </ScreenWithTitleTemplate>
  );
}

/**
 * The automatic top margin of the terms pushes them to the bottom when the content is short. It
 * needs the flex of the content, which gives it the spare height to take up.
 */
const styles = StyleSheet.create({
  waiting: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  content: { flex: 1, paddingHorizontal: Spacer.spacer24, paddingTop: Spacer.spacer32 },
  terms: { marginTop: 'auto', paddingVertical: Spacer.spacer32 },
});
