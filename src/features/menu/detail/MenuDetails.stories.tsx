/*
 * Shows the dish sheet in the catalogue, with a button for each of two sets of data. The sets
 * differ in isQR: the first sheet has the availability notice and no prices, the second shows
 * 12.48 with 14.9 struck through and no notice.
 */
import { useState } from 'react';
import { Button, StyleSheet, View } from 'react-native';

import { pictures } from '@/catalogue/samples';
import { type Story, type StoryFile } from '@/catalogue/story';

import { type MenuDetailData, MenuDetails } from './MenuDetails';

const file: StoryFile = { title: 'Templates/MenuDetails', component: MenuDetails };
export default file;

const description = 'vegana de quinoa, con aguacate, tomate y rúcula en pan de semillas.';
const dish = { heading: 'Crujientes de Salmón y Aguacate ', image: pictures.dish };
const first: MenuDetailData = { ...dish, description: `Hamburguesa ${description}` };
const second: MenuDetailData = {
  ...dish,
  description: `Hamburguesa 2 ${description}`,
  cost: 12.48,
  previousCost: 14.9,
  isQR: true,
};

export const Basic: Story = function Basic() {
  // Each sheet has a flag of its own and stays mounted while closed. The flag goes back to false
  // through dismiss alone, so the sheet must call it to close.
  const [isFirstOpen, setIsFirstOpen] = useState(false);
  const [isSecondOpen, setIsSecondOpen] = useState(false);
  return (
    <View style={styles.area}>
      <Button title="Open Menu 1" onPress={() => setIsFirstOpen(true)} />
      <Button title="Open Menu 2" color="orange" onPress={() => setIsSecondOpen(true)} />
      <MenuDetails visible={isFirstOpen} dismiss={() => setIsFirstOpen(false)} data={first} />
      <MenuDetails visible={isSecondOpen} dismiss={() => setIsSecondOpen(false)} data={second} />
    </View>
  );
};

const styles = StyleSheet.create({
  area: { position: 'absolute', top: 0, width: '100%', height: '100%' },
});
