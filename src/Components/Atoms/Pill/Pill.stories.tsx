/*
 * Presents Pill in the catalogue with several samples that share one set of controls. The ThemeBar
 * stands above them.
 */
import { View } from 'react-native';

import { framed, iconNames, ThemeBar } from '@/catalogue/layouts';
import { boolean, select, type Story, type StoryFile } from '@/catalogue/story';

import { Pill, type PillProps } from '.';

/**
 * Each id serves as React key and as `testID`, so they must differ. Pill adds label and part to
 * it, as in `tarde-13-18-Tarde 13-label`.
 */
const samples = [
  { id: 'manana-10-12', label: 'Mañana 10-12' },
  { id: 'tarde-13-18', label: 'Tarde 13' },
  { id: 'noche 19-22', label: 'Noche 19-22' },
];

const file: StoryFile = {
  title: 'Atoms',
  component: Pill,
  notes: 'Custom pill component',
  decorators: [
    framed({ name: 'Pill', category: 'atom' }),
    story => (
      <>
        <ThemeBar />
        {story}
      </>
    ),
  ],
  controls: {
    variant: select(['filled', 'outlined']),
    rightIconName: select(['', ...iconNames]),
    leftIconName: select(['', ...iconNames]),
    pressable: boolean,
    disabled: boolean,
    duduv: boolean,
    info: boolean,
  },
};
export default file;

/**
 * Label and `testID` follow the spread, so the samples' own values win over those in `args`.
 */
export const PillComponent: Story<PillProps> = args => (
  <View style={{ flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center', marginTop: 12 }}>
    {samples.map(({ id, label }) => (
      <Pill key={id} {...args} label={label} testID={id} />
    ))}
  </View>
);
PillComponent.args = {
  variant: 'filled',
  rightIconName: 'close',
  leftIconName: 'check',
  pressable: true,
  disabled: false,
  duduv: false,
  info: false,
};
