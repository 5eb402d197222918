/*
 * Shows the brand selector in the catalogue with Pellini chosen at first. It has no controls.
 */
import { framed } from '@/catalogue/layouts';
import { type Story, type StoryFile } from '@/catalogue/story';

import { BrandSelector } from './BrandSelector';

const file: StoryFile = {
  title: 'Molecules/BrandSelector',
  component: BrandSelector,
  decorators: [framed({ name: 'BrandSelector', category: 'molecule' })],
};
export default file;

export const Basic: Story<Parameters<typeof BrandSelector>[0]> = args => (
  <BrandSelector {...args} />
);
Basic.args = {
  initialValue: 'pellini',
  // Writes each change to the console, since no parent is there to take it.
  onChange: brand => console.log('changed', brand),
};
