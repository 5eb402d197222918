/*
 * Presents Link in the catalogue, with controls for its text, size and the icons on either side.
 */
import { centred, framed, iconNames } from '@/catalogue/layouts';
import { select, type Story, type StoryFile, text } from '@/catalogue/story';
import { showAlert } from '@/platform/alert';

import { Link, type LinkProps } from './Link';

const file: StoryFile = {
  title: 'Atoms/Link',
  component: Link,
  notes: 'Custom Link component',
  decorators: [framed({ name: 'Link', category: 'atom' }), centred],
  controls: {
    label: text,
    size: select(['m', 'l', 's', 'xs']),
    rightIcon: select([...iconNames, 'none']),
    leftIcon: select([...iconNames, 'none']),
  },
};
export default file;

export const Basic: Story<LinkProps> = args => <Link {...args} />;
Basic.args = {
  label: 'This is a Link',
  leftIcon: 'check-circle-fill',
  rightIcon: 'arrow-down',
  size: 'm',
  // Link draws a plain row when it has no action, so this handler is what makes the sample
  // tappable; the alert shows that the press arrived.
  onPress: () => showAlert({ title: 'Action', message: 'Link Pressed', buttons: [{ text: 'OK' }] }),
};
