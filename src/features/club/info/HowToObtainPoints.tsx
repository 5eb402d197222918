/*
 * Explains how points are earned and what they are for, with the table of values between the two
 * texts. The level comes from the route, the benefits are fetched and filtered for it, and the
 * result goes to ConsumeValuesTable. Only the table sits inside LoadView, so the texts around it
 * don't depend on the request.
 */
import { StyleSheet, View } from 'react-native';

import { Text } from '@/Components/Atoms/Text';
import { LoadView } from '@/Components/Molecules/LoadView';
import { ScreenWithTitleTemplate } from '@/Components/Templates';
import { useLoad } from '@/core/loading';
import { useRoute } from '@/core/navigation';
import { Spacer } from '@/theme';

import { filterBenefit } from '../benefits';
import { ConsumeValuesTable } from './ConsumeValuesTable';

/** What each kind of visit or order is worth at a member's level. */
export function HowToObtainPoints() {
  // The params may be missing, and then the filter is given undefined as the level.
  const level = useRoute<'HOW_TO_OBTAIN_POINTS'>().params?.userLevel;
  // The level is a dependency because the filter uses it: another level needs another load. The
  // signal goes on to the fetch, so that the request can be aborted.
  const { load, reload } = useLoad(
    async ({ benefits }, signal) => filterBenefit(await benefits.fetchBenefits(signal), level),
    [level],
  );

  return (
    <ScreenWithTitleTemplate title="¿Cómo obtener puntos?">
      <View style={styles.content}>
        <Text.Body size="m">
          Todas tus visitas en nuestros restaurantes y pedidos que realices a domicilio y a recoger
          suman puntos.
        </Text.Body>
        <LoadView load={load} onRetry={reload}>
          {consumeValues => <ConsumeValuesTable consumeValues={consumeValues} />}
        </LoadView>
        <Text.Body size="l" strong role="heading" style={styles.question}>
          ¿Para qué sirven los puntos?
        </Text.Body>
        <Text.Body size="m">
          Al sumar puntos, subes de nivel. ¡Cada uno tiene mejores beneficios que el anterior!
        </Text.Body>
      </View>
    </ScreenWithTitleTemplate>
  );
}

const styles = StyleSheet.create({
  content: { paddingHorizontal: Spacer.spacer24, paddingVertical: Spacer.spacer32 },
  question: { marginTop: Spacer.spacer40, marginBottom: Spacer.spacer16 },
});
