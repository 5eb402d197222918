/*
 * Shows the badge in the catalogue, with controls for its label, shape, icon and colour. An empty
 * or zero label is passed on as undefined, which makes the badge fall back on its own empty text.
 */
import { badgeColors } from '@/catalogue/badgeColors';
import { centred, framed, iconNames } from '@/catalogue/layouts';
import { boolean, select, type Story, type StoryFile, text } from '@/catalogue/story';

import { Badge, type BadgeProps } from './Badge';

const file: StoryFile = {
  title: 'Atoms',
  component: Badge,
  notes: 'Custom badge component',
  decorators: [framed({ name: 'Badge', category: 'atom' }), centred],
  controls: {
    label: text,
    notification: boolean,
    withDot: boolean,
    outlined: boolean,
    iconName: select(['', ...iconNames]),
    color: select(badgeColors),
  },
};
export default file;

export const BadgeComponent: Story<BadgeProps> = ({ label, ...args }) => (
  // A count of nothing is no label.
  <Badge {...args} label={label || undefined} />
);
// Opens as a counter without a number. The icon shows only once notification is off, since a
// counter draws none.
BadgeComponent.args = {
  label: 0,
  notification: true,
  withDot: false,
  outlined: false,
  iconName: 'info',
  color: 'orange',
};
