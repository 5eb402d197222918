/*
 * Shows the collapsable section in the catalogue, with controls for title, subtitle and mode. The
 * story puts a line of sample text inside, which appears once the header is pressed, as the
 * section starts out closed.
 */
import { Text } from '@/Components/Atoms/Text';
import { View } from '@/Components/Atoms/View';
import { framed } from '@/catalogue/layouts';
import { select, type Story, type StoryFile, text } from '@/catalogue/story';

import { Collapsable } from './Collapsable';

const file: StoryFile = {
  title: 'Molecules/Collapsable',
  component: Collapsable,
  decorators: [framed({ name: 'Collapsable', category: 'molecule' })],
  controls: { title: text, subtitle: text, mode: select(['light-gray', 'white']) },
};
export default file;

export const Basic: Story<Parameters<typeof Collapsable>[0]> = args => (
  <Collapsable {...args}>
    <View>
      <Text.Body size="m">Example content</Text.Body>
    </View>
  </Collapsable>
);
Basic.args = { title: 'Example', subtitle: 'Sub title', mode: 'light-gray' };
