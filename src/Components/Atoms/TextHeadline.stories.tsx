/*
 * Shows `Text.Headline` in the catalogue inside `BrandSections`, with a plain name above each
 * section. The story passes no `themeName`, so the headline takes its font from the theme around
 * it.
 */
import { Text as PlainText } from 'react-native';

import { BrandSections, framed } from '@/catalogue/layouts';
import { radio, type Story, type StoryFile } from '@/catalogue/story';

import { Text } from './Text';

const file: StoryFile = {
  title: 'Atoms/Text',
  component: Text.Headline,
  decorators: [
    framed({ name: 'Text.Headline', category: 'atom' }),
    story => (
      <BrandSections
        align="flex-start"
        gap={8}
        heading={name => <PlainText style={{ marginBottom: 8 }}>{name}</PlainText>}
      >
        {story}
      </BrandSections>
    ),
  ],
  controls: { size: radio(['xl', 'l', 'm', 's', 'xs']) },
};
export default file;

export const Headline: Story<Parameters<typeof Text.Headline>[0]> = args => (
  <Text.Headline {...args} />
);
Headline.args = { children: 'Hello World', size: 'xl' };
