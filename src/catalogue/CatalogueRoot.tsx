/*
 * Runs the component catalogue: loads the fonts, then shows either a bare preview or the full
 * catalogue, depending on `framing.isFramed`. The catalogue owns the settings and the list of
 * actions; the tree, the panel and the preview receive them and report changes through callbacks.
 * Story and theme are read from the address at the start and written back as they change. On a
 * wide window the preview sits in a frame between two columns, on a narrow one it is rendered
 * directly.
 */
import { useCallback, useEffect, useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { GestureHandlerRootView } from 'react-native-gesture-handler';
import {
  initialWindowMetrics,
  SafeAreaProvider,
  SafeAreaView,
} from 'react-native-safe-area-context';

import { Colors, loadFonts } from '@/theme';

import { Panel } from './panel/Panel';
import { StoryTree } from './panel/StoryTree';
import { TopBar } from './panel/TopBar';
import { address } from './preview/address';
import { framing } from './preview/framing';
import { Preview } from './preview/Preview';
import { stories } from './registry';
import { type Action, backgrounds, type PreviewSettings } from './settings';

const WIDE = 1000;

/**
 * An unknown story id falls back to the first story, and an empty registry gives an empty id.
 * Edits always start out empty.
 */
const firstSettings = (): PreviewSettings => {
  const { story = '', theme = 'Kiro' } = address.read();
  const shown = stories.find(({ id }) => id === story) ?? stories[0];
  return { story: shown?.id ?? '', theme, background: backgrounds[0].name, edited: {} };
};

/** The component library's catalogue, shown in place of the app. */
export function CatalogueRoot() {
  const [isReady, setIsReady] = useState(false);
  // `void` makes the effect return undefined; React would otherwise take the promise for a cleanup
  // function.
  useEffect(() => void loadFonts().then(() => setIsReady(true)), []);

  return (
    <GestureHandlerRootView style={styles.fill}>
      <SafeAreaProvider initialMetrics={initialWindowMetrics}>
        {isReady && (framing.isFramed ? <FramedPreview /> : <Catalogue />)}
      </SafeAreaProvider>
    </GestureHandlerRootView>
  );
}

function FramedPreview() {
  // The function itself is passed, not its result, so the address is read on mount and not at
  // every render.
  const [settings, setSettings] = useState(firstSettings);
  // From here on the settings come from outside: `listen` gets the setter, and `framing.tell`
  // supplies the preview's remaining props.
  useEffect(() => framing.listen(setSettings), []);
  return <Preview settings={settings} {...framing.tell} />;
}

function Catalogue() {
  const isWide = useWindowDimensions().width >= WIDE;
  const [settings, setSettings] = useState(firstSettings);
  const [actions, setActions] = useState<Action[]>([]);
  const [open, setOpen] = useState<'tree' | 'panel'>();
  // Undefined when no story has the id, and the panel is handed that as it is.
  const entry = stories.find(({ id }) => id === settings.story);

  // Merges one level deep: a new `edited` replaces the whole former object, while settings not
  // named in `part` stay.
  const change = useCallback(
    (part: Partial<PreviewSettings>) => setSettings(held => ({ ...held, ...part })),
    [],
  );
  // Returning the held object lets React skip the update, so reporting the theme already in use
  // sets nothing off.
  const onTheme = useCallback(
    (theme: string) => setSettings(held => (held.theme === theme ? held : { ...held, theme })),
    [],
  );
  // Newest first and capped at 50, so the 51st action pushes out the oldest.
  const onAction = useCallback(
    (action: Action) => setActions(held => [action, ...held].slice(0, 50)),
    [],
  );
  // Edits and actions belong to the story being left, so both are dropped. Theme and background
  // carry over.
  const openStory = (story: string) => {
    change({ story, edited: {} });
    setActions([]);
    setOpen(undefined);
  };
  const { story, theme } = settings;
  // Background and edits are not part of the address, so a reload brings back the story and theme
  // alone.
  useEffect(() => address.write({ story, theme }), [story, theme]);

  const tree = <StoryTree shown={story} onOpen={openStory} />;
  const panel = <Panel entry={entry} settings={settings} actions={actions} onChange={change} />;
  const preview = { settings, onAction, onTheme };

  if (isWide) {
    return (
      <View style={styles.columns}>
        <View style={styles.treeColumn}>{tree}</View>
        <View style={styles.stage}>{<framing.Frame {...preview} />}</View>
        <View style={styles.panelColumn}>{panel}</View>
      </View>
    );
  }
  // The tree lies over the preview, which stays mounted beneath it; the panel takes 45% of the
  // height below instead, so the story remains visible during editing.
  return (
    <SafeAreaView style={styles.fill}>
      <TopBar title={story} open={open} onToggle={setOpen} />
      <View style={styles.fill}>
        <Preview {...preview} />
        {open === 'tree' && <View style={[StyleSheet.absoluteFill, styles.cover]}>{tree}</View>}
      </View>
      {open === 'panel' && <View style={styles.sheet}>{panel}</View>}
    </SafeAreaView>
  );
}

const { neutral } = Colors.general;
const line = { borderColor: neutral[300] };

const styles = StyleSheet.create({
  fill: { flex: 1, backgroundColor: neutral.white },
  columns: { flex: 1, flexDirection: 'row', backgroundColor: neutral.white },
  treeColumn: { width: 280, borderRightWidth: 1, ...line },
  panelColumn: { width: 340, borderLeftWidth: 1, ...line },
  stage: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: neutral[300],
  },
  cover: { backgroundColor: neutral.white },
  sheet: { height: '45%', borderTopWidth: 1, ...line },
});
