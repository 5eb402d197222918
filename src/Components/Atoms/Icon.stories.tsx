/*
 * Presents Icon in the catalogue, with controls for its picture, colours and size.
 */
import { centred, framed, iconNames } from '@/catalogue/layouts';
import { number, select, type Story, type StoryFile, text } from '@/catalogue/story';

import { Icon, type IconProps } from './Icon';

const file: StoryFile = {
  title: 'Atom/Icon',
  component: Icon,
  notes: 'Custom icon component',
  decorators: [framed({ name: 'Icons', category: 'atom' }), centred],
  controls: {
    iconName: select(iconNames),
    fill: text,
    stroke: text,
    width: number,
    height: number,
  },
};
export default file;

export const Basic: Story<IconProps> = args => <Icon {...args} />;
// `black` leads to no palette entry, so it is taken as a colour itself; `none` leaves the
// picture's outlines as they were drawn.
Basic.args = { iconName: 'spain', fill: 'black', stroke: 'none', width: 48, height: 48 };
