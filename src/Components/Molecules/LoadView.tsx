import { type ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { Loader } from '@/Components/Atoms/Loader';
import { Text } from '@/Components/Atoms/Text';
import { dataOf, type Load } from '@/core/loading';
import { Spacer } from '@/theme';

import { LoadFailed } from './LoadFailed';

interface LoadViewProps<Data> {
  load: Load<Data>;
  onRetry: () => void;
  /** Draws what has arrived; older data stay while newer ones load or fail. */
  children: (data: Data) => ReactNode;
  /** Holds the place while nothing has arrived yet; a loader by default. */
  waiting?: ReactNode;
  /** In place of a list without items: a text, or what else should stand there. */
  empty?: ReactNode;
  /** Says what could not be loaded, in place of the usual text. */
  failed?: string;
  /** Of the message or loader that stands in place of the content. */
  style?: StyleProp<ViewStyle>;
}

/** Data on their way: waiting, failed with another try, empty, or there. */
export function LoadView<Data>(props: LoadViewProps<Data>) {
  const { load, onRetry, children, waiting, empty, failed, style } = props;
  const data = dataOf(load);
  if (data === undefined) {
    return load.status === 'failed' ? (
      <LoadFailed text={failed} onRetry={onRetry} style={[styles.place, style]} />
    ) : (
      (waiting ?? (
        <View style={[styles.place, style]}>
          <Loader visible size="large" />
        </View>
      ))
    );
  }
  if (empty === undefined || !Array.isArray(data) || data.length) return children(data);
  if (typeof empty !== 'string') return empty;
  return (
    <View style={[styles.place, style]}>
      <Text.Body size="m" style={styles.text}>
        {empty}
      </Text.Body>
    </View>
  );
}

const styles = StyleSheet.create({
  place: { alignItems: 'center', justifyContent: 'center', padding: Spacer.spacer24 },
  text: { textAlign: 'center' },
});
