/*
 * Lists the stories as an indented tree with a search field above it. On each render the
 * registry's entries are filtered by the search, grown into nested branches by their titles, and
 * drawn by a function that calls itself for each inner branch. Only the search text is state; the
 * shown story comes from the parent, which learns of a press through `onOpen`.
 */
import { useState } from 'react';
import { ScrollView, StyleSheet, Text, TextInput, View } from 'react-native';

import { Pressable } from '@/Components/Atoms/Pressable';
import { Colors, generalStyles, strongStyles } from '@/theme';

import { stories } from '../registry';
import { type StoryEntry } from '../story';
import { panelStyles } from './styles';

interface Branch {
  name: string;
  branches: Map<string, Branch>;
  entries: StoryEntry[];
}

/**
 * Each call makes its own Map and array, so no two branches share their contents. A Map keeps
 * insertion order, so branches are drawn in the order in which their titles first appear.
 */
const branch = (name: string): Branch => ({ name, branches: new Map(), entries: [] });

/** Files with one title stand together; the levels of a title become branches. */
export function growTree(entries: StoryEntry[]) {
  const root = branch('');
  for (const entry of entries) {
    let at = root;
    // With "Atoms/Badge" and then "Atoms/Link", the first creates both levels, while the second
    // finds "Atoms" and adds only "Link" inside it.
    for (const level of entry.file.title.split('/')) {
      if (!at.branches.has(level)) at.branches.set(level, branch(level));
      at = at.branches.get(level)!;
    }
    at.entries.push(entry);
  }
  // The root has no name and is never drawn as a heading. Its own entries stay empty, because
  // split gives at least one level even for an empty title.
  return root;
}

interface StoryTreeProps {
  shown: string;
  onOpen: (id: string) => void;
}

export function StoryTree({ shown, onOpen }: StoryTreeProps) {
  const [search, setSearch] = useState('');
  const wanted = search.trim().toLowerCase();
  // An id holds both title and story name, so either one matches. A blank search matches
  // everything.
  const found = stories.filter(({ id }) => id.toLowerCase().includes(wanted));

  // A branch's own stories come before its inner branches. Each level indents by 12: for
  // "Atoms/Button" the headings stand at 16 and 28, and the stories at 40.
  const drawn = ({ branches, entries }: Branch, depth: number) => (
    <>
      {entries.map(({ id, name }) => (
        <Pressable
          key={id}
          testID={`open-${id}`}
          role="link"
          aria-current={id === shown ? 'page' : undefined}
          onPress={() => onOpen(id)}
          style={[styles.row, { paddingLeft: 16 + depth * 12 }, id === shown && styles.shown]}
        >
          <Text style={generalStyles}>{name}</Text>
        </Pressable>
      ))}
      {[...branches.values()].map(inner => (
        <View key={inner.name}>
          <Text style={[strongStyles, styles.branch, { paddingLeft: 16 + depth * 12 }]}>
            {inner.name}
          </Text>
          {drawn(inner, depth + 1)}
        </View>
      ))}
    </>
  );

  return (
    <View style={styles.tree}>
      <TextInput
        value={search}
        onChangeText={setSearch}
        placeholder="Buscar"
        aria-label="Buscar historias"
        placeholderTextColor={Colors.general.neutral[500]}
        style={[panelStyles.field, styles.search]}
      />
      <ScrollView keyboardShouldPersistTaps="handled">
        {found.length > 0 ? (
          drawn(growTree(found), 0)
        ) : (
          <Text style={[generalStyles, styles.branch]}>Ninguna historia con ese nombre</Text>
        )}
      </ScrollView>
    </View>
  );
}

/**
 * The left padding set by depth wins over `paddingHorizontal` here, since React Native prefers the
 * single side.
 */
const styles = StyleSheet.create({
  tree: { flex: 1 },
  search: { margin: 12 },
  branch: { paddingTop: 12, paddingBottom: 4, paddingHorizontal: 16 },
  row: { minHeight: 44, justifyContent: 'center', paddingRight: 16 },
  shown: { backgroundColor: Colors.general.info[100] },
});
