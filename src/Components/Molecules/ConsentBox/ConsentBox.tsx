import { ScrollView, StyleSheet, View } from 'react-native';

import { Link } from '@/Components/Atoms/Link';
import { Loader } from '@/Components/Atoms/Loader';
import { Text } from '@/Components/Atoms/Text';
import { RichText } from '@/Components/Molecules/RichText';
import { BorderRadius, Colors, Spacer } from '@/theme';

import { tagsStylesCajetin } from './tagsStyles';

export interface ConsentText {
  /** HTML. */
  summary: string;
  /** HTML; shown when there is no summary. */
  body: string;
  loading: boolean;
  failed: boolean;
  reload: () => void;
}

const title = 'Información sobre protección de datos';

/** The text that is being agreed to, beside the box that is ticked for it. */
export function ConsentBox({ text }: { text: ConsentText }) {
  return (
    <View>
      <Text.Body size="m" strong role="heading" style={styles.title}>
        {title}
      </Text.Body>
      <View style={styles.box}>
        <Content text={text} />
      </View>
    </View>
  );
}

function Content({ text: { summary, body, loading, failed, reload } }: { text: ConsentText }) {
  if (loading) return <Loader visible size="small" />;
  if (failed) {
    return (
      <View role="alert" style={styles.failure}>
        <Text.Body size="s" style={styles.problem}>
          No hemos podido cargar este texto.
        </Text.Body>
        <Link size="m" label="Reintentar" onPress={reload} />
      </View>
    );
  }
  return (
    <ScrollView
      nestedScrollEnabled
      persistentScrollbar
      // A keyboard scrolls only what it can reach.
      tabIndex={0}
      aria-label={title}
    >
      <RichText html={`<div>${summary || body}</div>`} tagsStyles={tagsStylesCajetin} />
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  title: { marginBottom: Spacer.spacer8 },
  box: {
    height: 72,
    borderWidth: 1,
    borderColor: Colors.general.neutral[400],
    borderRadius: BorderRadius.border4,
    overflow: 'hidden',
  },
  failure: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: Spacer.spacer4 },
  problem: { textAlign: 'center' },
});
