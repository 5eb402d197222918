/*
 * Catalogue entry for `Header`, with controls for its size, title, logo, colours and shadow. The
 * decorators frame the story without padding and repeat it through `BrandSections`, stretched and
 * with no gap, under a heading for each name.
 */
import { View } from 'react-native';

import { Text } from '@/Components/Atoms/Text';
import { BrandSections, framed } from '@/catalogue/layouts';
import { boolean, radio, type Story, type StoryFile, text } from '@/catalogue/story';

import { Header } from './Header';

const file: StoryFile = {
  title: 'Molecules/Header',
  component: Header,
  decorators: [
    framed({ name: 'Header', category: 'molecule', nopadding: true }),
    story => (
      <BrandSections
        align="stretch"
        gap={0}
        heading={name => (
          <View style={{ padding: 12 }}>
            <Text.Heading size="s">{name}</Text.Heading>
          </View>
        )}
      >
        {story}
      </BrandSections>
    ),
  ],
  controls: {
    size: radio(['small', 'medium']),
    title: text,
    logo: boolean,
    white: boolean,
    shadow: boolean,
    duduv: boolean,
  },
};
export default file;

export const Basic: Story<Parameters<typeof Header>[0]> = args => <Header {...args} />;
Basic.args = {
  size: 'small',
  title: 'Page title',
  // Does nothing when pressed, but its presence is what makes the back button appear.
  backAction: () => undefined,
  logo: true,
  white: false,
  shadow: false,
  duduv: false,
};
