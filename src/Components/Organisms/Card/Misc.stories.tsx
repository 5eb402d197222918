/*
 * Shows the tile in the catalogue with sample texts and one waiting notification. The component is
 * imported as `Tile` because the story itself is exported as `Misc`.
 */
import { cardAlert } from '@/catalogue/samples';
import { centred, framed, iconNames } from '@/catalogue/layouts';
import { number, select, type Story, type StoryFile, text } from '@/catalogue/story';

import { Misc as Tile, type MiscProps } from './Misc';

const file: StoryFile = {
  title: 'Organisms/Card',
  component: Tile,
  decorators: [framed({ name: 'Card.Misc', category: 'organism' }), centred],
  controls: { title: text, icon: select(iconNames), subTitle: text, notification: number },
};
export default file;

/**
 * The size comes after the arguments, so it wins over theirs.
 */
export const Misc: Story<MiscProps> = args => <Tile {...args} width={312} height={104} />;
Misc.args = {
  title: 'Mis Pedidos',
  icon: 'orders',
  subTitle: 'Revisa los pedidos que hiciste a domicilio o a recoger.',
  notification: 1,
  onPress: cardAlert,
};
