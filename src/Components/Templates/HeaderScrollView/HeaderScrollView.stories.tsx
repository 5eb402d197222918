/*
 * Shows HeaderScrollView in the catalogue with a list long enough to scroll, under either the
 * moving logo or a tall coloured child. The controls switch the club style, the panel's content
 * and the theme.
 */
import { StatusBar } from 'expo-status-bar';
import { useEffect } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { framed } from '@/catalogue/layouts';
import { boolean, select, type Story, type StoryFile } from '@/catalogue/story';
import { useAppDispatch } from '@/core/store';
import { changeTheme } from '@/theme';

import { AnimatedHeader } from './AnimatedHeader';
import { HeaderScrollView, type HeaderScrollViewProps } from './HeaderScrollView';

const file: StoryFile = {
  title: 'Components/HeaderScrollView',
  component: HeaderScrollView,
  decorators: [framed({ name: 'HeaderScrollView', category: 'Template', nopadding: true })],
  controls: {
    duduv: boolean,
    animated: boolean,
    theme: select(['Dorrels', 'Pellini', 'Dizerev', 'Kiro']),
  },
};
export default file;

/**
 * 28 lines, half of them for length; as one title repeats, the list below takes the places for
 * keys.
 */
const titles = [
  'La sombra del olivar',
  'Cartas desde el puerto',
  'El último tren a Soria',
  'Nadie riega los geranios',
  'Manual de la lluvia',
  'La cocinera de Triana',
  'Siete inviernos',
  'El mapa de sal',
  'Las horas prestadas',
  'Un faro sin mar',
  'La casa de los relojes',
  'Pan, vino y ceniza',
  'El verano de Inés',
  'Bajo la higuera',
  ...Array<string>(13).fill('El cuaderno repetido'),
  'Ultimo',
];

/**
 * More than 800 high, so in a window under 1600 the panel reaches its default maxHeight and its
 * inner scrolling can be tried.
 */
const ExpandableComponentChild = () => (
  <View style={styles.child}>
    <Text style={styles.greeting}>Hola</Text>
    <View style={styles.red} />
    <View style={styles.green} />
  </View>
);

interface Args extends HeaderScrollViewProps {
  animated?: boolean;
  theme: string;
}

/**
 * The animated control does two things: it swaps the panel's content and raises the panel over the
 * list.
 */
export const Basic: Story<Args> = function Basic({ animated, duduv, theme }) {
  const dispatch = useAppDispatch();
  // void drops the result of dispatch, which React would otherwise take for a cleanup function.
  useEffect(() => void dispatch(changeTheme(theme)), [dispatch, theme]);

  return (
    // As tall as the frame, which scrolls too: so the content scrolls here, under the panel.
    <View style={StyleSheet.absoluteFill}>
      <StatusBar style="light" />
      <HeaderScrollView
        expandedComponent={animated ? <AnimatedHeader /> : <ExpandableComponentChild />}
        duduv={duduv}
        mainColor="#063279"
        elevatedExpanded={animated}
      >
        <View>
          {titles.map((title, place) => (
            <Text key={place} style={styles.line}>
              {title}
            </Text>
          ))}
        </View>
      </HeaderScrollView>
    </View>
  );
};
// With duduv on, the gradient ends in mainColor; turn it off to see the theme's headerBackground
// there.
Basic.args = { duduv: true, animated: false, theme: 'Dorrels' };

const styles = StyleSheet.create({
  child: { width: '100%', alignItems: 'center' },
  greeting: { fontSize: 24, color: 'white' },
  red: { width: '100%', height: 700, backgroundColor: 'red' },
  green: { width: '100%', height: 100, backgroundColor: 'green' },
  line: { padding: 20, fontSize: 19, textAlign: 'center', color: '#000' },
});
