/*
 * Shows a title and, below it, a small box of fixed height in which a legal text loads and can be
 * scrolled. The load and the way to repeat it come from the parent; the box only passes them to
 * the view that tells waiting, failure and content apart.
 */
import { ScrollView, StyleSheet, View } from 'react-native';

import { Loader } from '@/Components/Atoms/Loader';
import { Text } from '@/Components/Atoms/Text';
import { LoadView } from '@/Components/Molecules/LoadView';
import { RichText } from '@/Components/Molecules/RichText';
import type { Load } from '@/core/loading';
import { BorderRadius, Colors, Spacer } from '@/theme';

import { tagsStylesCajetin } from './tagsStyles';

export interface ConsentBoxProps {
  /** HTML; the body shows when there is no summary. */
  load: Load<{ summary: string; body: string }>;
  /**
   * Handed on as the retry for a text that failed to load.
   */
  reload: () => void;
}

/**
 * Stands above the box and also names the scrolling area for screen readers, so the two stay
 * alike.
 */
const title = 'Información sobre protección de datos';

/** The text that is being agreed to, beside the box that is ticked for it. */
export function ConsentBox({ load, reload }: ConsentBoxProps) {
  return (
    <View>
      <Text.Body size="m" strong level={2} style={styles.title}>
        {title}
      </Text.Body>
      <View style={styles.box}>
        <LoadView
          load={load}
          onRetry={reload}
          waiting={<Loader visible size="small" />}
          failed="No hemos podido cargar este texto."
          style={styles.failure}
        >
          {({ summary, body }) => (
            <ScrollView
              nestedScrollEnabled
              persistentScrollbar
              // A keyboard scrolls only what it can reach.
              tabIndex={0}
              aria-label={title}
            >
              <RichText html={`<div>${summary || body}</div>`} tagsStyles={tagsStylesCajetin} />
            </ScrollView>
          )}
        </LoadView>
      </View>
    </View>
  );
}

/**
 * The height is fixed, so the layout around the box stays put while the text loads, fails or turns
 * out long.
 */
const styles = StyleSheet.create({
  title: { marginBottom: Spacer.spacer8 },
  box: {
    height: 72,
    borderWidth: 1,
    borderColor: Colors.general.neutral[400],
    borderRadius: BorderRadius.border4,
    overflow: 'hidden',
  },
  failure: { flex: 1, gap: Spacer.spacer4, padding: 0 },
});
