/*
 * Shows `Text.Heading` in the catalogue, with controls for its size and weight. `Heading.args`
 * gives the starting values, and the story passes whatever it receives straight to the component.
 */
import { framed } from '@/catalogue/layouts';
import { boolean, radio, type Story, type StoryFile } from '@/catalogue/story';

import { Text } from './Text';

const file: StoryFile = {
  title: 'Atoms/Text',
  component: Text.Heading,
  decorators: [framed({ name: 'Text.Heading', category: 'atom' })],
  controls: { size: radio(['xxl', 'xl', 'l', 'm', 's']), strong: boolean },
};
export default file;

export const Heading: Story<Parameters<typeof Text.Heading>[0]> = args => (
  <Text.Heading {...args} />
);
Heading.args = { children: 'Hello World', size: 'xxl', strong: false };
