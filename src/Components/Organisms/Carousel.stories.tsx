/*
 * Catalogue story that shows the photo carousel with inset bullets, with controls for the bullets
 * and the height.
 */
import { framed, inEachBrand } from '@/catalogue/layouts';
import { pictures } from '@/catalogue/samples';
import { boolean, number, type Story, type StoryFile } from '@/catalogue/story';

import { Carousel, type CarouselProps } from './Carousel';

const file: StoryFile = {
  title: 'Organims/Carousel',
  component: Carousel,
  decorators: [framed({ nopadding: true, name: 'carousel', category: 'molecule' }), inEachBrand],
  controls: { stepper: boolean, height: number },
};
export default file;

const { texture, flyer, halftone } = pictures;

export const Basic: Story<CarouselProps> = args => <Carousel {...args} />;
// Pictures repeat here, which works because the carousel keys its pages by index and not by
// address.
Basic.args = {
  stepper: true,
  height: 180,
  images: [texture, flyer, halftone, flyer, halftone, halftone],
};
