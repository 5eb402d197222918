import { Pressable as PressArea, StyleSheet, View } from 'react-native';

import { Checkbox } from '@/Components/Atoms/Checkbox';
import { Text } from '@/Components/Atoms/Text';
import { dataOf } from '@/core/loading';
import { Colors, Spacer } from '@/theme';

import { ConsentBox, type ConsentBoxProps } from './ConsentBox';

const { neutral, info, danger } = Colors.general;

interface ConsentProps extends ConsentBoxProps {
  /** The sentence that is agreed to, around the name of the document in full. */
  sentence: [before: string, document: string, after?: string];
  onOpenDocument: () => void;
  checked: boolean;
  onChange: (checked: boolean) => void;
  hasError?: boolean;
}

/** What happens with people's data, and their consent to it. */
export function Consent(props: ConsentProps) {
  const { load, reload, sentence, onOpenDocument, checked, onChange, hasError } = props;
  const [before, document, after = ''] = sentence;
  // Nobody agrees to a text that isn't there.
  const missing = !dataOf(load);
  const toggle = () => onChange(!checked);

  return (
    <View style={styles.area}>
      <ConsentBox load={load} reload={reload} />
      <View style={styles.row}>
        <Checkbox
          checked={checked}
          disabled={missing}
          hasError={hasError}
          onCheck={toggle}
          accessibilityLabel={before + document + after}
        />
        {/* Beside the box and not in it, so that a screen reader reaches the link. */}
        <PressArea
          accessible={false}
          tabIndex={-1}
          onPress={missing ? undefined : toggle}
          style={styles.sentence}
        >
          <Text.Body size="s" color={neutral[500]}>
            {before}
            <Text.Body size="s" underlined color={info[0]} onPress={onOpenDocument}>
              {document}
            </Text.Body>
            {after}
            <Text.Body size="s" color={danger[0]}>
              *
            </Text.Body>
          </Text.Body>
        </PressArea>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  area: { gap: Spacer.spacer24 },
  row: { flexDirection: 'row', alignItems: 'flex-start' },
  sentence: { flex: 1 },
});
