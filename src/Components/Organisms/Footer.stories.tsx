/*
 * Catalogue entry for the footer in which the theme and the footer's parts can be switched by
 * hand. The buttons in the scroller change the theme or a record of shown parts, and the footer
 * below gets the story's args with the hidden parts blanked out.
 */
import { useState } from 'react';
import { ScrollView } from 'react-native';

import { Button } from '@/Components/Atoms/Button';
import { View } from '@/Components/Atoms/View';
import { radio, type Story, type StoryFile } from '@/catalogue/story';
import { Colors, useCustomTheme } from '@/theme';

import { Footer } from './Footer';

type FooterProps = Parameters<typeof Footer>[0];

const file: StoryFile = {
  title: 'Organism/Footer',
  component: Footer,
  controls: { direction: radio(['row', 'column']) },
};
export default file;

/**
 * The keys label the buttons; the values are what setTheme receives.
 */
const themes = { kiro: 'Kiro', dorrels: 'Dorrels', pellini: 'Pellini', dizerev: 'Dizerev' };
/**
 * The keys must match both props of Footer and entries in the story's args, because they are used
 * to look up the content. The values only complete the button labels.
 */
const parts = {
  primaryButton: 'botón primario',
  secondaryButton: 'botón secundario',
  stepper: 'stepper',
  link: 'link',
};
type Part = keyof typeof parts;

export const Body: Story<FooterProps> = function Body(args) {
  const { setTheme } = useCustomTheme();
  // Empty at first, so the footer starts with none of these parts.
  const [shown, setShown] = useState<Partial<Record<Part, boolean>>>({});
  // A hidden part gets its key with undefined instead of being left out. The result is spread
  // after args, so that undefined displaces the content from there; without the key the part would
  // show.
  const shownParts = Object.fromEntries(
    Object.keys(parts).map(part => [part, shown[part as Part] ? args[part as Part] : undefined]),
  );

  return (
    <View flex1>
      <ScrollView style={{ flex: 1, backgroundColor: Colors.general.neutral[200] }}>
        <View row wrap justifyContentBetween padding="spacer24">
          {Object.entries(themes).map(([label, name]) => (
            <Button key={name} size="small" duduv label={label} onPress={() => setTheme(name)} />
          ))}
        </View>
        <View padding="spacer24" style={{ gap: 8 }}>
          {Object.entries(parts).map(([part, name]) => {
            // Undefined until the first press, which then stores true.
            const isShown = shown[part as Part];
            return (
              <Button
                key={part}
                size="small"
                duduv
                label={`${isShown ? 'ocultar' : 'mostrar'} ${name}`}
                onPress={() => setShown({ ...shown, [part]: !isShown })}
              />
            );
          })}
        </View>
      </ScrollView>
      <Footer {...args} {...shownParts} />
    </View>
  );
};

const nothing = () => undefined;
// Content for every part, ready for when its button shows it.
Body.args = {
  direction: 'column',
  stepper: { length: 3, step: 2 },
  duduv: false,
  primaryButton: { label: 'Continuar', onPress: nothing },
  secondaryButton: { label: 'Cancelar', onPress: nothing },
  link: { label: 'Olvidé mi contraseña', onPress: nothing },
  loading: false,
};
