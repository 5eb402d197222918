/*
 * Catalogue entry that draws the membership card in a frame, with its member number open to
 * editing.
 */
import { framed } from '@/catalogue/layouts';
import { type Story, type StoryFile, text } from '@/catalogue/story';

import { VelariCard } from './VelariCard';

const file: StoryFile = {
  title: 'Molecules',
  component: VelariCard,
  notes: 'Custom VelariCard component',
  decorators: [framed({ name: 'VelariCard', category: 'molecule' })],
  controls: { memberID: text },
};
export default file;

export const VelariCardComponent: Story<Parameters<typeof VelariCard>[0]> = args => (
  <VelariCard {...args} />
);
// The dots fail the card's digits-only check, so this value shows no QR code.
VelariCardComponent.args = { memberID: '1234.5678.90' };
