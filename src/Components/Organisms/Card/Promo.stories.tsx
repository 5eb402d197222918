/*
 * Catalogue stories for the promo card, in three forms: without a picture, without the share icon,
 * and with both. The stories share one set of args and go through a local wrapper that turns the
 * panel's text into the array that `Promo` takes.
 */
import { cardAlert, pictures } from '@/catalogue/samples';
import { centred, framed } from '@/catalogue/layouts';
import { boolean, select, type Story, type StoryFile, text } from '@/catalogue/story';

import { Promo, type PromoProps } from './Promo';

const file: StoryFile = {
  title: 'Organisms/Card',
  component: Promo,
  decorators: [framed({ name: 'Card.Promo', category: 'organism' }), centred],
  controls: {
    title: text,
    subTitle: text,
    info: text,
    image: text,
    brand: select(['dorrels', 'kiro', 'pellini', 'dizerev', 'club', null]),
    onShare: boolean,
    tags: text,
    disabled: boolean,
  },
};
export default file;

/** The panel edits the tags as one text. */
type Args = Omit<PromoProps, 'tags'> & { tags: string };

/**
 * Blank pieces are dropped, so 'Bronce,,Plata' gives two tags and an empty text gives none.
 */
const Card = ({ tags, ...args }: Args) => (
  <Promo {...args} tags={tags.split(',').filter(tag => tag.trim())} />
);

const args: Partial<Args> = {
  title: '-5%',
  subTitle: 'en Hamburguesas',
  info: 'Disponible hasta 24/04/2023',
  image: pictures.dish,
  brand: 'dorrels',
  tags: 'Bronce',
  disabled: false,
  onPress: cardAlert,
};

export const PromoNoImage: Story<Args> = given => <Card {...given} onShare />;
// `image` comes after the spread, so its undefined replaces the shared picture.
PromoNoImage.args = { ...args, image: undefined };

export const PromoNoShare: Story<Args> = given => <Card {...given} />;
PromoNoShare.args = args;

export const PromoShare: Story<Args> = given => <Card {...given} onShare />;
PromoShare.args = args;
