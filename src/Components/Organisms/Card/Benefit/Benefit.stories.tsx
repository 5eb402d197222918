/*
 * Shows a single benefit card in the catalogue, with controls for its icon, level, state, lock and
 * background.
 */
import { framed, iconNames } from '@/catalogue/layouts';
import { boolean, select, type Story, type StoryFile } from '@/catalogue/story';

import { type BenefitProps, Benefits } from './Benefit';

const file: StoryFile = {
  title: 'Organisms/Card',
  component: Benefits,
  decorators: [framed({ name: 'Card.Benefit', category: 'organism' })],
  controls: {
    icon: select(iconNames),
    white: boolean,
    showLock: boolean,
    variant: select(['velari', 'gold', 'silver', 'bronze']),
    state: select(['unlocked', 'locked', 'passed']),
  },
};
export default file;

export const Benefit: Story<BenefitProps> = args => <Benefits {...args} />;
// The repeated words make the text long, to show how the card wraps it. No `iconURL` is given, so
// the picture is the named icon.
Benefit.args = {
  icon: 'gift',
  white: false,
  showLock: false,
  variant: 'velari',
  state: 'unlocked',
  text: '5% de descuento en promociones de nuestras marcas en nuestras marcas en nuestras marcas',
};
