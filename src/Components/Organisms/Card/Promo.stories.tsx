import { cardAlert, pictures } from '@/catalogue/samples';
import { centred, framed } from '@/catalogue/layouts';
import { boolean, select, type Story, type StoryFile, text } from '@/catalogue/story';

import { Promo, type PromoProps } from './Promo';

const file: StoryFile = {
  title: 'Organisms/Card',
  component: Promo,
  decorators: [framed({ name: 'Card.Promo', category: 'organism', nopadding: true }), centred],
  controls: {
    title: text,
    subTitle: text,
    info: text,
    image: text,
    brand: select(['dorrels', 'kiro', 'pellini', 'dizerev', 'club', null]),
    onShare: boolean,
    disabled: boolean,
  },
};
export default file;

const args: Partial<PromoProps> = {
  title: '-5%',
  subTitle: 'en Hamburguesas',
  info: 'Disponible hasta 24/04/2023',
  image: pictures.dish,
  brand: 'dorrels',
  tags: ['Bronce'],
  disabled: false,
  onPress: cardAlert,
};

export const PromoNoImage: Story<PromoProps> = given => <Promo {...given} onShare />;
PromoNoImage.args = { ...args, image: undefined };

export const PromoNoShare: Story<PromoProps> = given => <Promo {...given} />;
PromoNoShare.args = args;

export const PromoShare: Story<PromoProps> = given => <Promo {...given} onShare />;
PromoShare.args = args;
