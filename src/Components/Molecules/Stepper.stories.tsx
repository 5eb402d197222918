/*
 * Describes the Stepper to the catalogue, with controls for its length, step and mode, and one
 * story that starts at step 2 of 6 with numbers.
 */
import { framed, inEachBrand } from '@/catalogue/layouts';
import { number, select, type Story, type StoryFile } from '@/catalogue/story';

import { Stepper } from './Stepper';

const file: StoryFile = {
  title: 'Molecules/Stepper',
  component: Stepper,
  decorators: [framed({ name: 'Stepper', category: 'molecule' }), inEachBrand],
  controls: { length: number, step: number, mode: select(['numbers', 'bullets']) },
};
export default file;

export const Basic: Story<Parameters<typeof Stepper>[0]> = args => <Stepper {...args} />;
Basic.args = { length: 6, step: 2, mode: 'numbers' };
