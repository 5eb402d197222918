/*
 * Shows the banner slider in the component catalogue, inside a fixed theme and with controls for
 * its automatic advance. One story has a single banner and the other has three.
 */
import { View } from 'react-native';

import { Text } from '@/Components/Atoms/Text';
import { framed } from '@/catalogue/layouts';
import { pictures } from '@/catalogue/samples';
import { boolean, number, type Story, type StoryFile } from '@/catalogue/story';
import { ThemeProvider, Themes } from '@/theme';

import { SliderImages, type SliderImagesProps } from './SliderImages';

const file: StoryFile = {
  title: 'Organisms/SliderImages',
  component: SliderImages,
  decorators: [
    framed({ name: 'SliderImages', category: 'organism' }),
    story => (
      <ThemeProvider theme={Themes.Kiro}>
        <View style={{ alignItems: 'center', marginBottom: 16 }}>
          <View style={{ marginBottom: 16 }}>
            <Text.Heading size="m">Kiro</Text.Heading>
          </View>
          {story}
        </View>
      </ThemeProvider>
    ),
  ],
  controls: { autoPlay: boolean, autoPlayInterval: number, scrollAnimationDuration: number },
};
export default file;

export const Basic: Story<SliderImagesProps<unknown>> = args => <SliderImages {...args} />;
// The slider moves only with more than one banner, so this story stands still in spite of
// autoPlay.
Basic.args = {
  autoPlay: true,
  autoPlayInterval: 4000,
  scrollAnimationDuration: 1500,
  // The samples carry no description, so there is nothing to log but the press.
  onPress: () => console.log('onPress'),
  images: [{ image: pictures.banner }],
};

export const Several: Story<SliderImagesProps<unknown>> = args => <SliderImages {...args} />;
// Reuses the settings above and replaces only the images, so Basic.args must be assigned first.
Several.args = {
  ...Basic.args,
  images: [pictures.banner, pictures.halftone, pictures.texture].map(image => ({ image })),
};
