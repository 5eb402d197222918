/*
 * Shows the counter in the catalogue below a theme bar, with controls for both limits. It starts
 * at 0 and may go up to 10.
 */
import { View } from 'react-native';

import { ThemeBar } from '@/catalogue/layouts';
import { number, type Story, type StoryFile } from '@/catalogue/story';

import { Counter } from './Counter';

const file: StoryFile = {
  title: 'Molecules/Counter',
  component: Counter,
  notes: 'Custom Counter component',
  controls: { minValue: number, maxValue: number },
};
export default file;

export const Basic: Story<Parameters<typeof Counter>[0]> = args => (
  <View>
    <ThemeBar />
    <View style={{ flexDirection: 'row', justifyContent: 'center', marginTop: 12 }}>
      <Counter {...args} />
    </View>
  </View>
);
Basic.args = { minValue: 0, maxValue: 10 };
