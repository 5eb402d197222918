/*
 * Draws the story named in the settings inside the store, app context, navigation and theme that
 * its components expect. Settings flow down: the story id picks the entry, the theme is dispatched
 * to the store, and edits are merged into the arguments. Events flow back up: handler calls and
 * navigation through `onAction`, the theme in force through `onTheme`.
 */
import { NavigationContext } from '@react-navigation/native';
import { useEffect, useMemo } from 'react';
import { StyleSheet, View } from 'react-native';
import { Provider } from 'react-redux';

import { useAppDispatch } from '@/core/store';
import { AppContextProvider } from '@/shell/AppContextProvider';
import { store } from '@/shell/store';
import { changeTheme, ThemeProvider, useCustomTheme } from '@/theme';

import { stories } from '../registry';
import { backgrounds, type PreviewEvents, type PreviewSettings } from '../settings';
import { argumentsOf, type StoryEntry } from '../story';
import { describe, loggedNavigation } from './navigation';
import { StoryBoundary } from './StoryBoundary';

type PreviewProps = { settings: PreviewSettings } & PreviewEvents;

/** One story with all that the components take from the app around them. */
export function Preview(props: PreviewProps) {
  // The themed part is a component of its own because its hooks must run below these providers.
  return (
    <Provider store={store}>
      <AppContextProvider>
        <ThemedPreview {...props} />
      </AppContextProvider>
    </Provider>
  );
}

function ThemedPreview({ settings, onAction, onTheme }: PreviewProps) {
  const dispatch = useAppDispatch();
  const { theme, themeName } = useCustomTheme();
  // Kept while `onAction` stays the same, so the context's consumers are not redrawn for nothing.
  const navigation = useMemo(() => loggedNavigation(onAction), [onAction]);
  const entry = stories.find(({ id }) => id === settings.story);
  const ground = backgrounds.find(({ name }) => name === settings.background);

  // `void` drops the result of the dispatch, as an effect may return only a cleanup function or
  // nothing.
  useEffect(() => void dispatch(changeTheme(settings.theme)), [dispatch, settings.theme]);
  useEffect(() => {
    if (themeName) onTheme(themeName);
  }, [themeName, onTheme]);

  // The boundary's key is the story id, so another story starts with fresh state and no old
  // failure. An unknown id draws only the empty ground.
  return (
    <View style={[styles.fill, { backgroundColor: ground?.value }]} testID="story">
      <NavigationContext.Provider value={navigation}>
        <ThemeProvider theme={theme}>
          {entry && (
            <StoryBoundary key={entry.id} edited={settings.edited}>
              <ShownStory entry={entry} edited={settings.edited} onAction={onAction} />
            </StoryBoundary>
          )}
        </ThemeProvider>
      </NavigationContext.Provider>
    </View>
  );
}

interface ShownStoryProps extends Pick<PreviewEvents, 'onAction'> {
  entry: StoryEntry;
  edited: Record<string, unknown>;
}

function ShownStory({ entry, edited, onAction }: ShownStoryProps) {
  const { Story, file } = entry;
  // Wrapped handlers are new functions each time, so the memo keeps their identity until the
  // entry, the edits or `onAction` change.
  const args = useMemo(
    () => withLoggedHandlers(argumentsOf(entry, edited), onAction),
    [entry, edited, onAction],
  );
  // Wrapping starts from the last decorator: [a, b] gives a(b(story)), with the first one
  // outermost.
  return (file.decorators ?? []).reduceRight((story, wrap) => wrap(story), <Story {...args} />);
}

const withLoggedHandlers = (args: Record<string, unknown>, onAction: PreviewEvents['onAction']) =>
  Object.fromEntries(
    Object.entries(args).map(([name, value]) => {
      // "onPress" is wrapped if it holds a function; "renderItem" or "once" pass through
      // untouched.
      if (typeof value !== 'function' || !/^on[A-Z]/.test(name)) return [name, value];
      const logged = (...details: unknown[]) => {
        // Logged before the real handler runs, so a call that throws is still listed. The
        // handler's result goes back to the caller.
        onAction({ name, details: describe(details) });
        return value(...details);
      };
      return [name, logged];
    }),
  );

const styles = StyleSheet.create({ fill: { flex: 1 } });
