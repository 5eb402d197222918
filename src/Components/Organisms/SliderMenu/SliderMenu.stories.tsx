/*
 * Shows the menu strip in the catalogue below a theme bar, with a control for the club level that
 * also offers none.
 */
import { View } from 'react-native';

import { ThemeBar } from '@/catalogue/layouts';
import { radio, type Story, type StoryFile } from '@/catalogue/story';

import { SliderMenu, type SliderMenuProps } from './SliderMenu';

const file: StoryFile = {
  title: 'Organisms/SliderMenu',
  component: SliderMenu,
  controls: { level: radio(['ORO', 'PLATA', 'BRONCE', undefined]) },
};
export default file;

export const Basic: Story<SliderMenuProps> = args => (
  <View>
    <ThemeBar />
    <SliderMenu {...args} />
  </View>
);
// The products come from the strip's own hook, not from these args.
Basic.args = { level: 'ORO' };
