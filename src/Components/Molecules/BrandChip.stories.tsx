/*
 * Shows the brand chip in the catalogue, framed and centred, with controls for size and brand. The
 * brands on offer are the keys of the chip's own name table, "club" included.
 */
import { centred, framed } from '@/catalogue/layouts';
import { select, type Story, type StoryFile } from '@/catalogue/story';

import { BrandChip } from './BrandChip';

const file: StoryFile = {
  title: 'Molecules/BrandChip',
  component: BrandChip,
  decorators: [framed({ name: 'BrandChip', category: 'molecule' }), centred],
  controls: {
    size: select(['small', 'medium', 'large']),
    brand: select(['pellini', 'dizerev', 'kiro', 'dorrels', 'club']),
  },
};
export default file;

export const Basic: Story<Parameters<typeof BrandChip>[0]> = args => <BrandChip {...args} />;
Basic.args = { size: 'small', brand: 'kiro' };
