/*
 * Catalogue entry that runs the filter sheet on a fixed sample and prints what it hands back. A
 * button opens the sheet through its ref; applying puts the choice in state, and each of its
 * segments is then drawn with its options. Clearing empties that state, and the printout goes.
 */
import { Fragment, useRef, useState } from 'react';
import { Button, StyleSheet, View } from 'react-native';

import { type Story, type StoryFile } from '@/catalogue/story';
import { Text } from '@/Components/Atoms/Text';
import { type BottomSheetHandle } from '@/Components/Organisms/BottomSheet';

import { FiltersBottomSheet } from './FiltersBottomSheet';
import { type FilterChoice, type FilterSet } from './types';

const file: StoryFile = { title: 'Organisms/BottomSheetFilter', component: FiltersBottomSheet };
export default file;

/**
 * Builds a segment from a record of option ids and labels, with nothing selected. Its id is the
 * label in lower case, so 'Horarios' gives 'horarios'. The options keep the order they are written
 * in as long as no id is a bare whole number: JavaScript would move a key such as '4' to the
 * front.
 */
const segment = (label: string, multipleselection: boolean, options: Record<string, string>) => ({
  id: label.toLowerCase(),
  label,
  multipleselection,
  options: Object.entries(options).map(([id, name]) => ({
    id,
    label: name,
    isSelected: false,
    query: '',
  })),
});

/**
 * Kept outside the component so that it remains one and the same object. The sheet drops its draft
 * when it is given another one, which a set built during render would cause each time the story
 * renders.
 */
const sample: FilterSet = {
  segments: [
    segment('Horarios', true, {
      'manana-10-12': 'Mañana 10-12',
      'tarde-13-18': 'Tarde 13',
      'noche 19-22': 'Noche 19-22',
    }),
    segment('Distancia', false, {
      'cerca-de-ti': 'Cerca de ti',
      '4km': '4 Km',
      '16km': '16 Km',
      '40km': '40 Km',
    }),
    segment('Servicios', true, {
      parking: 'Parking',
      accesibilidad: 'Accesibilidad',
      'zona-infantil': 'Zona Infantil',
      'menu-dia': 'Menú del día',
      terraza: 'Terraza',
      desayunos: 'Desayunos',
      meriendas: 'Meriendas',
      'pet-friendly': 'Pet friendly',
      vegetarianos: 'Vegetarianos',
    }),
  ],
};

export const Basic: Story = function Basic() {
  const sheet = useRef<BottomSheetHandle>(null);
  // Once applied, this has an entry for each segment, even one with nothing chosen. So it is empty
  // only at the start and after clearing.
  const [applied, setApplied] = useState<FilterChoice>([]);
  return (
    <View style={styles.area}>
      <FiltersBottomSheet
        bottomSheetRef={sheet}
        filters={sample}
        testID="filterRestaurantBottomSheet"
        handleFiltersSelected={setApplied}
        clearFilters={() => setApplied([])}
      />
      <Button title="Open filters bottom sheet" onPress={() => sheet.current?.open()} />
      {applied.length > 0 && (
        <View style={[styles.area, styles.centred]}>
          {applied.map(chosen => (
            <SelectedSegment key={chosen.id} {...chosen} />
          ))}
        </View>
      )}
    </View>
  );
};

/**
 * Takes one segment's entry of the choice. The line between options is drawn before each one but
 * the first.
 */
const SelectedSegment = ({ id, options }: FilterChoice[number]) => (
  <View style={styles.segment}>
    <Text.Headline size="m">Segmento: {id}</Text.Headline>
    <Text.Headline size="xs">Filtros seleccionados: {options.length}</Text.Headline>
    {options.map((option, place) => (
      <Fragment key={`${option.id}-${place}`}>
        {place > 0 && <View style={styles.rule} />}
        <Text.Body size="m">id: {option.id}</Text.Body>
        <Text.Body size="m">label: {option.label}</Text.Body>
        <Text.Body size="m">query: {option.query}</Text.Body>
      </Fragment>
    ))}
  </View>
);

const styles = StyleSheet.create({
  area: { flex: 1 },
  centred: { alignItems: 'center', justifyContent: 'center' },
  segment: { width: '100%', alignItems: 'center' },
  rule: { width: '50%', height: 2, backgroundColor: 'black' },
});
