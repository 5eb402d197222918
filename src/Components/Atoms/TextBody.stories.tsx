/*
 * Shows `Text.Body` in the catalogue. The default export sets the frame and the controls, and
 * `Body.args` gives the values that the story starts with, which the controls then replace.
 */
import { framed } from '@/catalogue/layouts';
import { boolean, radio, type Story, type StoryFile } from '@/catalogue/story';

import { Text } from './Text';

const file: StoryFile = {
  title: 'Atoms/Text',
  component: Text.Body,
  decorators: [framed({ name: 'Text.Body', category: 'atom' })],
  controls: {
    size: radio(['l', 'm', 's', 'xs']),
    strong: boolean,
    underlined: boolean,
    struckThrough: boolean,
  },
};
export default file;

export const Body: Story<Parameters<typeof Text.Body>[0]> = args => <Text.Body {...args} />;
Body.args = {
  children: 'Hello World',
  size: 'l',
  strong: false,
  underlined: false,
  struckThrough: false,
};
