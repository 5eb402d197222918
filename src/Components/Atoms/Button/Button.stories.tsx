/*
 * Shows the push button in the catalogue below a ThemeBar, with controls for its mode, size,
 * icons, colours and measures.
 */
import { View } from 'react-native';

import { framed, ThemeBar } from '@/catalogue/layouts';
import {
  boolean,
  number,
  radio,
  select,
  type Story,
  type StoryFile,
  text,
} from '@/catalogue/story';

import { Button, type ButtonProps } from './Button';

/**
 * Offers "none" for the empty text, which Button takes for no icon.
 */
const orNone = (...icons: string[]) => select([...icons, 'none'], { none: '' });

const file: StoryFile = {
  title: 'Atoms/Button',
  component: Button,
  notes: 'Custom button component',
  decorators: [
    framed({ name: 'Button', category: 'atom' }),
    story => (
      <>
        <ThemeBar />
        <View style={{ marginTop: 12 }}>{story}</View>
      </>
    ),
  ],
  controls: {
    iconLeft: orNone('search', 'plus', 'chevron-left'),
    iconRight: orNone('search', 'plus', 'chevron-right'),
    iconFab: orNone('search', 'plus', 'chevron-right'),
    mode: select(['contained', 'outlined', 'text', 'fab']),
    size: radio(['medium', 'small', 'large', 'fullWidth']),
    rounded: boolean,
    disabled: boolean,
    shadow: boolean,
    duduv: boolean,
    label: text,
    width: number,
    height: number,
  },
};
export default file;

export const Basic: Story<ButtonProps> = args => <Button {...args} />;
// Width and height of 0 count as not given, so this medium button is at least 32 wide and 40 high.
// iconFab matters only in "fab" mode, where it takes the place of the label and both side icons.
Basic.args = {
  mode: 'contained',
  size: 'medium',
  iconLeft: 'plus',
  iconRight: 'search',
  iconFab: 'plus',
  shadow: false,
  rounded: false,
  disabled: false,
  duduv: false,
  velari: false,
  label: 'Button',
  width: 0,
  height: 0,
  style: { alignSelf: 'center' },
  onPress: () => console.log('Pressed'),
};
