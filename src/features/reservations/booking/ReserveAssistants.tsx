/*
 * The first step of a booking, where a counter writes the party size to the shared draft. A new
 * number discards the day chosen for the old one. At the upper limit a phone number is offered for
 * larger parties, and an alert appears when the sheet reports that the days could not be read.
 */
import { StyleSheet, View } from 'react-native';

import { Icon } from '@/Components/Atoms/Icon';
import { Text } from '@/Components/Atoms/Text';
import { AlertCard } from '@/Components/Molecules/AlertCard';
import { Counter } from '@/Components/Molecules/Counter';
import { openLink } from '@/platform/links';
import { BorderRadius, Colors, Spacer } from '@/theme';

import { useDraft } from './draft';
import { Step } from './Step';

/**
 * Both the counter's limit and the number at which the phone hint shows: at 7 there is no hint, at
 * 8 there is.
 */
const MOST = 8;

interface ReserveAssistantsProps {
  /** The days could not be read when people went on from here. */
  hasFailed: boolean;
}

export function ReserveAssistants({ hasFailed }: ReserveAssistantsProps) {
  const { draft, addStep, clearStep } = useDraft();
  const { assistants } = draft;

  return (
    <Step screenIndex={0} question="¿Cuántas personas vais a ser?">
      <View style={styles.row}>
        <Text.Body size="m" strong>
          Número
        </Text.Body>
        <Counter
          initialValue={assistants}
          minValue={1}
          maxValue={MOST}
          onChange={count => {
            // The day was picked for the old number and may have no table for the new one, say
            // after going from 2 to 6.
            clearStep('date');
            addStep('assistants', count);
          }}
        />
      </View>
      {assistants === MOST && <InfoAssistants assistants={MOST} />}
      {hasFailed && (
        <AlertCard
          mode="error"
          description="No hemos podido consultar los días disponibles. Pulsa «Continuar» para volver a intentarlo."
        />
      )}
    </Step>
  );
}

/** Larger parties call the restaurant. */
function InfoAssistants({ assistants }: { assistants: number }) {
  const { phone } = useDraft().restaurantData;
  // Without a number to call, the whole hint is left out.
  if (!phone) return null;
  // The link drops the spaces, so '12 34 56' is dialled as 'tel:123456'. The shown text gets
  // non-breaking ones, which keep the number on one line. If the link cannot be opened, nothing
  // happens.
  return (
    <View style={styles.info}>
      <Icon iconName="info" width={20} height={20} />
      <Text.Body size="m" style={styles.text}>
        {`Para realizar una reserva de más de ${assistants}, contacta con nosotros a través del: `}
        <Text.Body
          size="m"
          underlined
          color={Colors.general.info[0]}
          onPress={() => void openLink(`tel:${phone.replaceAll(' ', '')}`).catch(() => undefined)}
        >
          {phone.replaceAll(' ', '\u00a0')}
        </Text.Body>
      </Text.Body>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  info: {
    flexDirection: 'row',
    gap: Spacer.spacer8,
    padding: Spacer.spacer12,
    borderRadius: BorderRadius.border4,
    backgroundColor: Colors.general.neutral[200],
  },
  text: { flex: 1 },
});
