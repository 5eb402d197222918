/*
 * Supplies the promotions of the home screen in two forms. Slides carry brand ids, sometimes an
 * audience, and a description in plain HTML. Banners carry the brand's name instead, and their
 * tags are escaped at the end, so "<h2>" goes out as "&lt;h2&gt;" and a reader has to decode it
 * before showing it. Banner ids are positions counted from "1", so a new entry in the middle moves
 * the ids after it, whereas a slide keeps the name it is given.
 */
import { type Member } from './members';

/**
 * Taken from the member record, so that an audience can't name a level that members don't have.
 */
type Level = Member['tierLevel'];

/** A picture at the top of the home screen, with what it opens. */
export type Slide = {
  id: string;
  /** Brand ids: Dorrels 6, Kiro 8, Pellini 9, Dizerev 10. */
  brands: number[];
  /** Who sees it; everybody by default. */
  audience?: 'Zorvo' | Level;
  /**
   * A path from the root of the server, without a host.
   */
  image: string;
  /**
   * HTML with the title as its heading; a slide has no separate title field.
   */
  description: string;
};

/**
 * The same array is shared by the club slides and by every call of `seedSlides`, so it must not be
 * changed in place.
 */
const ALL = [6, 8, 9, 10];

/**
 * The name serves twice: "kiro-postre" becomes the id and also the picture /home/kiro-postre.jpg,
 * so renaming a slide means renaming its file. The three texts go into the HTML as they are, which
 * lets "22&nbsp;€" keep its fixed space; a literal "<" or "&" has to be written as a character
 * reference. An audience is not set here but added by spreading the result.
 */
const slide = (name: string, brands: number[], title: string, text: string, more: string) => ({
  id: name,
  brands,
  image: `/home/${name}.jpg`,
  description: `<h2>${title}</h2><p>${text}</p><p>${more}</p>`,
});

/**
 * The four club slides name every brand and one audience each; the others name one brand and no
 * audience, so they are for everybody. For an Oro member and brand 6 that leaves club-oro,
 * dorrels-brunch and dorrels-mar. The slides are built anew on each call, so changing a field of
 * one doesn't reach the next call.
 */
export const seedSlides = (): Slide[] => [
  {
    ...slide(
      'club-alta',
      ALL,
      'Tu primer café, invitado',
      'Date de alta en Velari y tómate un café en tu primera visita. Desde ese día, cada comida suma puntos.',
      'El café se descuenta de la cuenta al enseñar tu tarjeta. Una vez por persona.',
    ),
    audience: 'Zorvo',
  },
  {
    ...slide(
      'club-bronce',
      ALL,
      'Puntos dobles para llegar a Plata',
      'De lunes a jueves, todas tus comidas y cenas suman el doble.',
      'No hay que hacer nada: enseña tu tarjeta Velari antes de pagar.',
    ),
    audience: 'Bronce',
  },
  {
    ...slide(
      'club-plata',
      ALL,
      'Un entrante por ser Plata',
      'Pide dos platos principales y el entrante para compartir corre de nuestra cuenta.',
      'Válido en sala, de domingo a jueves. No se suma a otras promociones.',
    ),
    audience: 'Plata',
  },
  {
    ...slide(
      'club-oro',
      ALL,
      'Noche Oro: la nueva carta, antes que nadie',
      'El último jueves del mes cocinamos para ti los platos que llegarán en la próxima temporada.',
      'Hay 30 plazas por restaurante. Reserva tu mesa desde la app y di que vienes a la Noche Oro.',
    ),
    audience: 'Oro',
  },
  slide(
    'kiro-hamburguesa',
    [8],
    'Dos por una los martes',
    'Elige la hamburguesa que quieras de la carta y llévate otra igual, o más sencilla, sin pagarla.',
    'Todos los martes, en sala y para recoger.',
  ),
  slide(
    'kiro-postre',
    [8],
    'El postre lo ponemos nosotros',
    'Con cada menú de fin de semana, un brownie templado con nata.',
    'Sábados y domingos, de 13:00 a 16:00.',
  ),
  slide(
    'dorrels-brunch',
    [6],
    'El brunch del domingo',
    'Tortitas, huevos, fruta y todo el café que quieras, sin mirar el reloj.',
    'Domingos, de 11:00 a 14:00. Mejor con reserva.',
  ),
  slide(
    'dorrels-mar',
    [6],
    'Semana del arroz',
    'Seis arroces distintos, desde la paella de siempre hasta el meloso de gambas.',
    'Mínimo dos personas. Te lo servimos en la misma paella.',
  ),
  slide(
    'pellini-pizza',
    [9],
    'Noche de pizza',
    'Dos pizzas medianas y dos bebidas por 22&nbsp;€, para cenar aquí o en casa.',
    'De lunes a jueves, a partir de las 20:00.',
  ),
  slide(
    'pellini-tiramisu',
    [9],
    'Dolce finale',
    'Pide café después de comer y añade el tiramisú de la casa por 2&nbsp;€.',
    'Todos los días, hasta que se acabe la bandeja.',
  ),
  slide(
    'quentas-tacos',
    [10],
    'Jueves de tacos',
    'Tres tacos al pastor, con su piña y su cilantro, por 6&nbsp;€.',
    'Los jueves, todo el día. Puedes repetir.',
  ),
  slide(
    'quentas-fajitas',
    [10],
    'Fajitas para compartir',
    'Te servimos la sartén grande al precio de la pequeña.',
    'De domingo a miércoles, con tortillas de maíz o de trigo.',
  ),
];

/** As the content service writes it: the brand's own name, with character references. */
export const seedBanners = () =>
  [
    {
      brand: 'KIRO',
      title: 'Menú del día desde 12,90 €',
      image: 'banner-kiro',
      description:
        '<h2>Menú del día</h2><p>Primero, segundo, postre o café, pan y bebida. Cambia cada semana.</p><p>De lunes a viernes, de 12:00 a 16:00.</p>',
    },
    {
      brand: 'Dorrel&#039;s Sandera',
      title: 'Tu mesa en la terraza',
      image: 'banner-dorrels',
      description:
        '<h2>Terrazas abiertas</h2><p>Al reservar, elige «Terraza» y te guardamos mesa fuera.</p><p>Si llueve, te pasamos dentro sin que tengas que llamar.</p>',
    },
    {
      brand: 'Pellini',
      title: 'Pasta fresca cada día',
      image: 'banner-pellini',
      description:
        '<h2>Pasta fresca</h2><p>La amasamos por la mañana en cada restaurante, con huevo y sémola.</p><p>También la tienes sin gluten: pregúntanos.</p>',
    },
    {
      brand: 'Zelt Quenta&#039;s',
      title: 'Un cumpleaños con picante',
      image: 'banner-quentas',
      description:
        '<h2>Celebra aquí tu cumpleaños</h2><p>A partir de ocho personas, los nachos de la mesa los ponemos nosotros.</p><p>Reserva con dos días y cuéntanos de quién es la fiesta.</p>',
    },
  ].map(({ image, description, ...banner }, i) => ({
    id: String(i + 1),
    ...banner,
    image: `/home/${image}.jpg`,
    description: description.replaceAll('<', '&lt;').replaceAll('>', '&gt;'),
  }));
