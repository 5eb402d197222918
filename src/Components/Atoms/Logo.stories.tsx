/*
 * Presents Logo in the catalogue inside BrandSections, whose headings are left blank.
 */
import { BrandSections, framed } from '@/catalogue/layouts';
import { boolean, type Story, type StoryFile } from '@/catalogue/story';

import { Logo, type LogoProps } from './Logo';

const file: StoryFile = {
  title: 'Atoms/Logo',
  component: Logo,
  decorators: [
    framed({ name: 'Logo', category: 'atom' }),
    story => (
      <BrandSections heading={() => null} gap={24}>
        {story}
      </BrandSections>
    ),
  ],
  controls: { whiteBackground: boolean, duduv: boolean },
};
export default file;

export const Body: Story<LogoProps> = args => <Logo {...args} />;
// On a white ground the drawing takes its own colours, so this sample starts with them showing.
Body.args = { whiteBackground: true, duduv: false };
