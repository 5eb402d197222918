/*
 * Draws a bar with the title between two buttons, one for the story tree and one for the settings.
 * Which part is open is decided by the parent, and as `open` holds a single part, at most one
 * button reads "Cerrar".
 */
import { StyleSheet, Text, View } from 'react-native';

import { Pressable } from '@/Components/Atoms/Pressable';
import { Colors, generalStyles } from '@/theme';

type Part = 'tree' | 'panel';

interface TopBarProps {
  title: string;
  open?: Part;
  /**
   * Called without a part when the open one is pressed again, which asks to close it.
   */
  onToggle: (part?: Part) => void;
}

/**
 * The order matters: the mapped buttons are taken apart by position, the first drawn left of the
 * title and the second right of it.
 */
const buttons: [Part, string][] = [
  ['tree', 'Historias'],
  ['panel', 'Ajustes'],
];

export function TopBar({ title, open, onToggle }: TopBarProps) {
  const [tree, panel] = buttons.map(([part, label]) => (
    <Pressable
      key={part}
      aria-expanded={open === part}
      onPress={() => onToggle(open === part ? undefined : part)}
      style={styles.button}
    >
      <Text style={[generalStyles, styles.label]}>{open === part ? 'Cerrar' : label}</Text>
    </Pressable>
  ));
  return (
    <View style={styles.bar}>
      {tree}
      <Text numberOfLines={1} style={[generalStyles, styles.title]}>
        {title}
      </Text>
      {panel}
    </View>
  );
}

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    borderBottomWidth: 1,
    borderColor: Colors.general.neutral[300],
    backgroundColor: Colors.general.neutral.white,
  },
  button: { height: 44, minWidth: 44, paddingHorizontal: 12, justifyContent: 'center' },
  label: { color: Colors.general.info[300] },
  title: { flex: 1, textAlign: 'center', fontSize: 12, color: Colors.general.neutral[600] },
});
