/*
 * Presents Loader in the catalogue, with controls for its label, size and direction.
 */
import { centred, framed } from '@/catalogue/layouts';
import { boolean, select, type Story, type StoryFile, text } from '@/catalogue/story';

import { Loader, type LoaderProps } from './Loader';

const file: StoryFile = {
  title: 'Atoms/Loader',
  component: Loader,
  notes: 'Custom Loader Component',
  decorators: [framed({ name: 'Loader', category: 'atom' }), centred],
  controls: { label: text, size: select(['medium', 'large', 'small']), row: boolean },
};
export default file;

export const Basic: Story<LoaderProps> = args => <Loader {...args} />;
// `visible` has to be set here, because Loader draws nothing by default and the controls do not
// offer it.
Basic.args = { label: 'Procesando...', size: 'small', row: false, visible: true };
