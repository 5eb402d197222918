import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { Text } from '@/Components/Atoms/Text';
import { ScreenWithTitleTemplate } from '@/Components/Templates';
import { useRoute } from '@/core/navigation';
import { Spacer } from '@/theme';

import { useBenefits } from '../benefits';
import { ConsumeValuesTable } from './ConsumeValuesTable';

/** What each kind of visit or order is worth at a member's level. */
export function HowToObtainPoints() {
  const { params } = useRoute<'HOW_TO_OBTAIN_POINTS'>();
  const { benefits, benefitLoader, getBenefits } = useBenefits();
  // The club screen has loaded the member's values already; asking anew empties them for a while.
  const [known] = useState(benefits);
  const consumeValues = benefits.length ? benefits : known;
  const userLevel = params?.userLevel ?? 'bronze';
  useEffect(() => {
    getBenefits(userLevel);
  }, [getBenefits, userLevel]);

  return (
    <ScreenWithTitleTemplate title="¿Cómo obtener puntos?">
      <View style={styles.content}>
        <Text.Body size="m">
          Todas tus visitas en nuestros restaurantes y pedidos que realices a domicilio y a recoger
          suman puntos.
        </Text.Body>
        <ConsumeValuesTable
          consumeValues={consumeValues}
          isLoading={benefitLoader && !consumeValues.length}
        />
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
