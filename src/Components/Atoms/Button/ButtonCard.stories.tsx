/*
 * Shows the square tile in the catalogue within brandGrid, with controls for its icon, mode,
 * ground and disabled state.
 */
import { brandGrid, framed, iconNames } from '@/catalogue/layouts';
import { boolean, select, type Story, type StoryFile } from '@/catalogue/story';

import { ButtonCard } from './ButtonCard';

const file: StoryFile = {
  title: 'Atoms/Button.Card',
  component: ButtonCard,
  decorators: [framed({ name: 'Button.Card', category: 'atom' }), brandGrid],
  controls: {
    icon: select(iconNames),
    mode: select(['general', 'velari', 'brand']),
    white: boolean,
    disabled: boolean,
  },
};
export default file;

export const Basic: Story<Parameters<typeof ButtonCard>[0]> = args => <ButtonCard {...args} />;
// With white on, a change of mode recolours only the icon; "velari" also makes it larger and
// rounds the corners more.
Basic.args = { label: 'Button', icon: 'calendar', mode: 'general', white: true, disabled: false };
