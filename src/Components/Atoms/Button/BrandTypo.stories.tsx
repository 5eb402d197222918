/*
 * Shows the wide tile in the catalogue within brandGrid, with controls for its icon, mode, ground
 * and disabled state.
 */
import { brandGrid, framed, iconNames } from '@/catalogue/layouts';
import { boolean, select, type Story, type StoryFile } from '@/catalogue/story';

import { BrandTypo } from './BrandTypo';

const file: StoryFile = {
  title: 'Atoms/Button.BrandTypo',
  component: BrandTypo,
  decorators: [framed({ name: 'Button.BrandTypo', category: 'atom' }), brandGrid],
  controls: {
    icon: select(iconNames),
    mode: select(['general', 'velari', 'brand']),
    white: boolean,
    disabled: boolean,
  },
};
export default file;

export const Basic: Story<Parameters<typeof BrandTypo>[0]> = args => <BrandTypo {...args} />;
// With white on, a change of mode leaves ground and label colour alone: it recolours the icon and,
// for "brand", changes the font.
Basic.args = { label: 'Button', icon: 'calendar', mode: 'general', white: true, disabled: false };
