/*
 * Lays out the settings of the preview: theme, background, one field for each control of the
 * current story, and the actions logged so far. It keeps no state, so every choice leaves through
 * `onChange` and comes back in `settings`. Without an entry the theme, background and actions are
 * still there.
 */
import { type ReactNode } from 'react';
import { ScrollView, StyleSheet, Text, View } from 'react-native';

import { type Action, backgrounds, type PreviewSettings, themeNames } from '../settings';
import { type StoryEntry } from '../story';
import { ControlField } from './ControlField';
import { Options } from './Options';
import { panelStyles } from './styles';

interface PanelProps {
  entry?: StoryEntry;
  settings: PreviewSettings;
  actions: Action[];
  /**
   * Takes only the settings that change. For `edited` that is the whole record, copied with one
   * name replaced, so the other edits are not lost when the part is merged in.
   */
  onChange: (part: Partial<PreviewSettings>) => void;
}

const backgroundNames = backgrounds.map(({ name }) => name);

const Section = ({ title, children }: { title: string; children: ReactNode }) => (
  <View>
    <Text role="heading" style={panelStyles.heading}>
      {title}
    </Text>
    {children}
  </View>
);

export function Panel({ entry, settings, actions, onChange }: PanelProps) {
  const { theme, background, edited } = settings;
  // A missing entry or a file without controls gives an empty list, and the controls section is
  // then left out.
  const controls = Object.entries(entry?.file.controls ?? {});

  // An edit counts by the presence of its name, so an argument edited to undefined does not fall
  // back to the story's own. The entry id in each control's key remounts the fields when another
  // story is shown, which a number field needs to drop its old text. Action keys count down: the
  // first of 3 has key 3, and keeps it at place 1 of 4 after one is added in front.
  return (
    <ScrollView contentContainerStyle={styles.panel} keyboardShouldPersistTaps="handled">
      {!!entry?.file.notes && <Text style={panelStyles.text}>{entry.file.notes}</Text>}
      <Section title="Tema">
        <Options
          name="Tema"
          options={themeNames}
          value={theme}
          onChange={name => onChange({ theme: name })}
        />
      </Section>
      <Section title="Fondo">
        <Options
          name="Fondo"
          options={backgroundNames}
          value={background}
          onChange={name => onChange({ background: name })}
        />
      </Section>
      {controls.length > 0 && (
        <Section title="Controles">
          <View style={styles.controls}>
            {controls.map(([name, control]) => (
              <View key={`${entry?.id}-${name}`} style={styles.control}>
                <Text style={panelStyles.text}>{name}</Text>
                <ControlField
                  name={name}
                  control={control}
                  value={name in edited ? edited[name] : entry?.args[name]}
                  onChange={value => onChange({ edited: { ...edited, [name]: value } })}
                />
              </View>
            ))}
          </View>
        </Section>
      )}
      <Section title="Acciones">
        {actions.length > 0 ? (
          actions.map(({ name, details }, place) => (
            <Text key={actions.length - place} style={panelStyles.text}>
              {details ? `${name}: ${details}` : name}
            </Text>
          ))
        ) : (
          <Text style={panelStyles.text}>Ninguna todavía</Text>
        )}
      </Section>
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  panel: { padding: 16, gap: 24 },
  controls: { gap: 16 },
  control: { gap: 4, alignItems: 'stretch' },
});
