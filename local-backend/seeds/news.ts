/*
 * Builds a set of sample club articles in Spanish, the same texts on each call but with dates
 * counted from the current day, so the list doesn't age. Each entry goes through one helper, which
 * wraps the summary, looks up the brand's name and fills in the defaults. Dates pass through a
 * second helper that turns a day offset and a time into the text form the articles carry. The list
 * mixes articles already begun, one with an end, one still to come and one with another status.
 */
import { day } from '../days';

/** An article as the content service publishes it. `image` is a path on the public host. */
export type NewsItem = {
  title: string;
  summary: string;
  body: string;
  image: string;
  /**
   * A string, not a number. The helper gives '1' to what it builds, and the last seed overrides
   * that with '0' after the spread.
   */
  status: '0' | '1';
  brand: string;
  start_date: string;
  end_date: string;
};

/**
 * Turns the dashed date from day() round and joins it with slashes: 2031-05-09 at 12:00 becomes
 * "09/05/2031 - 12:00". The result is plain text, so it doesn't sort by time.
 */
const at = (fromToday: number, time: string) =>
  `${day(fromToday).split('-').reverse().join('/')} - ${time}`;

/**
 * Names as they are sent, with the apostrophe already written as an HTML entity. Whoever compares
 * or shows a brand has to allow for that.
 */
const BRANDS = {
  kiro: 'KIRO',
  dorrels: 'Dorrel&#039;s Sandera',
  pellini: 'Pellini',
  quentas: 'Zelt Quenta&#039;s',
  club: '',
};

/**
 * The summary comes in as bare text and gets its paragraph tags here, while the body must bring
 * its own markup. Neither is escaped. A date left out still yields a string, so both date fields
 * are present on each article.
 */
const item = (
  brand: keyof typeof BRANDS,
  title: string,
  image: string,
  summary: string,
  body: string,
  dates: { from?: string; to?: string } = {},
): NewsItem => ({
  title,
  summary: `<p>${summary}</p>`,
  body,
  image,
  status: '1',
  brand: BRANDS[brand],
  start_date: dates.from ?? '',
  end_date: dates.to ?? '',
});

/**
 * A function rather than a constant, because the offsets are resolved when it is called. The
 * truffle article begins twenty days ahead, and the burger contest runs from two days ago to 28
 * days ahead.
 */
export const seedNews = (): NewsItem[] => [
  item(
    'kiro',
    'Vuelven las noches de brasa',
    '/dishes/detalle/chuleton.jpg',
    'De jueves a sábado, la parrilla sigue encendida hasta medianoche.',
    '<p>Cuando baja el sol sube la brasa. De jueves a sábado abrimos la parrilla hasta medianoche, con cortes que solo servimos a esas horas.</p><p>Esta temporada probarás:</p><ul><li>Chuletón madurado cuarenta días.</li><li>Mazorca a la brasa con mantequilla de lima.</li><li>Piña asada con helado de vainilla.</li></ul><p>Las mesas de la terraza se llenan pronto: <a href="velari://VELARI/SEARCH_RESERVE">reserva la tuya</a> desde la aplicación.</p>',
    { from: at(-6, '12:00') },
  ),
  item(
    'kiro',
    'La hamburguesa del mes lleva tu nombre: gana quien proponga la receta más votada por los socios',
    '/dishes/detalle/hamburguesa-doble.jpg',
    'Cuéntanos tu combinación perfecta. La más votada entrará en la carta.',
    '<p>¿Queso azul y cebolla dulce? ¿Huevo frito y pimiento? Escribe tu receta en cualquiera de nuestros restaurantes antes de que acabe el mes.</p><p>El equipo de cocina elegirá cinco y los socios votarán la ganadora, que estará en la carta durante todo un mes.</p>',
    { from: at(-2, '09:00'), to: at(28, '23:59') },
  ),
  item(
    'dorrels',
    'Desayunos hasta la una',
    '/dishes/detalle/tostada-aguacate.jpg',
    'Porque hay mañanas que empiezan tarde.',
    '<p>Desde ahora servimos la carta de desayunos hasta las 13:00, todos los días de la semana.</p><p>Estrenamos también tres tostadas con pan de masa madre y un zumo distinto cada semana.</p>',
    { from: at(-10, '08:00') },
  ),
  item(
    'dorrels',
    'Nueva tarta de zanahoria',
    '/dishes/detalle/tarta-zanahoria.jpg',
    'Especiada, jugosa y con nueces. Como la de casa, pero sin fregar.',
    '<p>Nuestra pastelera, Marga, ha tardado once intentos en darla por buena. El duodécimo es el que probarás.</p><p>La encontrarás en todos los locales y también para llevar, entera o por porciones.</p>',
    { from: at(-3, '10:30') },
  ),
  item(
    'pellini',
    'Aprende a hacer pasta con nosotros',
    '/dishes/detalle/ravioli.jpg',
    'Un taller el primer domingo de cada mes, para mayores y pequeños.',
    '<p>Harina, huevos y paciencia. En dos horas amasarás, estirarás y rellenarás tus propios raviolis, y te los comerás al terminar.</p><ol><li>Elige restaurante y domingo.</li><li>Llama para apuntarte: hay doce plazas.</li><li>Trae ganas de mancharte.</li></ol>',
    { from: at(-4, '11:00') },
  ),
  item(
    'quentas',
    'Jueves de música en directo',
    '/restaurants/quentas-noche.jpg',
    'Boleros, rancheras y algún estribillo que te sabes seguro.',
    '<p>Cada jueves, a partir de las nueve, hay concierto en nuestras cantinas. La entrada es libre y la primera ronda de nachos la ponemos nosotros.</p>',
    { from: at(-7, '18:00') },
  ),
  item(
    'club',
    'Cuatro marcas, un solo club',
    '/promotions/table.svg',
    'Tus puntos valen lo mismo en todos nuestros restaurantes.',
    '<p>Con Velari sumas en cualquiera de nuestras marcas y usas tus promociones donde quieras.</p>',
    { from: at(-30, '09:00') },
  ),
  item(
    'pellini',
    'Una trufa muy especial',
    '/dishes/detalle/risotto.jpg',
    'Llega con el otoño.',
    '<p>La trufa negra vuelve a la carta.</p>',
    { from: at(20, '09:00') },
  ),
  {
    ...item('kiro', 'Menú de San Valentín', '', 'Cena para dos.', '<p>Cena para dos.</p>'),
    status: '0',
  },
];
