/*
 * Holds the drinks that the brands' menus have in common, as categories that are parsed anew on
 * each call, with option groups made once on import. A menu appends what drinks() returns to its
 * own categories, so the ids here, 210 to 236 and 9001 to 9024, must not be used for other dishes
 * of that menu: products are keyed by id, and the later one would replace the earlier. The wines
 * are marked as a subgroup after parsing, since category() doesn't set that, and their rows then
 * carry B3 as Subgrupo.
 */
import { type Category, category, extra, group } from './dishes';

/**
 * One has to be chosen, at no cost: the soft drink's own 2.75 applies to each flavour.
 */
const flavours = group('G90', 'Sabor', { kind: 'C', level: 2, min: 1, max: 1 }, [
  extra('9001', 'Cola'),
  extra('9002', 'Cola sin azúcar'),
  extra('9003', 'Naranja'),
  extra('9004', 'Limón'),
]);

/**
 * Draught beer, 220, is listed at 0 and takes its price from the size: 9012 costs 3.40 in T1 and
 * 3.74 in T2. Kind P also makes 220 a product of type O.
 */
const beerSizes = group('G91', 'Tamaño', { kind: 'P', level: 2, min: 1, max: 1 }, [
  extra('9011', 'Caña', 2.2, 'gluten', { picture: 'cerveza' }),
  extra('9012', 'Doble', 3.4, 'gluten', { picture: 'cerveza' }),
  extra('9013', 'Jarra', 5.6, 'gluten', { picture: 'cerveza' }),
]);

/**
 * The minimum of 0 lets a coffee be ordered without choosing. The plant drinks add 0.30 through
 * their pairs, the same in both tariffs.
 */
const milks = group('G92', 'Leche', { kind: 'C', level: 2, min: 0, max: 1 }, [
  extra('9021', 'Entera', 0, 'leche'),
  extra('9022', 'Sin lactosa', 0, 'leche'),
  [extra('9023', 'Bebida de avena', 0, 'gluten'), 0.3],
  [extra('9024', 'Bebida de soja', 0, 'soja'), 0.3],
]);
/**
 * Exported because the coffees in dorrels.ts offer the same milks.
 */
export const withMilk = { options: [milks] };

/** What every brand pours. */
export const drinks = (): Category[] => [
  category(
    'B1',
    'Refrescos y aguas',
    `
    210 Refresco | 2.75 | refresco |
        Bien frío, con hielo y una rodaja de limón.
    211 Agua mineral | 2.10 | agua |
        Botella de medio litro.
    212 Agua con gas | 2.40 | agua |
        Botella de un tercio.
    213 Limonada casera | 3.60 | limonada |
        Limones exprimidos, hierbabuena y un punto de azúcar de caña.
    214 Té helado de melocotón | 3.20 | te-frio |
        Té negro infusionado en frío.
    215 Zumo de naranja natural | 3.50 | zumo |
        Recién exprimido.
    216 Mosto | 2.60 | - | sulfitos
        Blanco o tinto, con aceituna.
    `,
    { 210: { options: [flavours] } },
  ),
  category(
    'B2',
    'Cervezas',
    `
    220 Cerveza de barril | 0 | cerveza | gluten
        Rubia, suave y tirada en dos tiempos.
    221 Tostada de la casa | 3.60 | cerveza-tostada | gluten
        Malta caramelizada y final ligeramente amargo.
    222 Cerveza sin alcohol | 2.90 | cerveza | gluten
        Tostada, 0,0 %.
    223 Cerveza sin gluten | 3.10 | cerveza |
        Botellín de un tercio.
    224 Clara con limón | 2.90 | cerveza | gluten
        Mitad cerveza, mitad refresco de limón.
    225 Lupulada de temporada | 4.50 | cerveza-tostada | gluten
        Cítrica y con cuerpo; pregunta por la de este mes.
    `,
    { 220: { options: [beerSizes] } },
  ),
  {
    ...category(
      'B3',
      'Vinos',
      `
      230 Rioja crianza, copa | 3.60 | vino-tinto | sulfitos
          Tempranillo con doce meses de barrica.
      231 Ribera del Duero, copa | 3.90 | vino-tinto | sulfitos
          Fruta negra y taninos amables.
      232 Rueda verdejo, copa | 3.20 | vino-blanco | sulfitos
          Fresco, con aroma a hinojo.
      233 Albariño, copa | 4.10 | vino-blanco | sulfitos
          Salino, de las Rías Baixas.
      234 Rosado de Navarra, copa | 3.20 | vino-rosado | sulfitos
          Garnacha, muy frío.
      235 Cava brut nature, copa | 4.00 | vino-blanco | sulfitos
          Burbuja fina y quince meses de crianza.
      236 Tinto de verano | 3.40 | sangria | sulfitos
          Con limón y mucho hielo.
      `,
    ),
    isSubgroup: true,
  },
];

/**
 * Not part of drinks(), so a menu that wants these has to add them itself. dorrels.ts has a
 * function of the same name with other ids, 410 to 419, and uses that one.
 */
export const coffees = (): Category =>
  category(
    'B4',
    'Cafés e infusiones',
    `
    240 Café solo | 1.60 | cafe-solo |
        Mezcla de arábicas de tueste natural.
    241 Café cortado | 1.70 | cafe-solo | leche
        Con un toque de leche caliente.
    242 Café con leche | 1.90 | cafe-leche | leche
        Cremoso, en taza grande.
    243 Capuchino | 2.60 | cafe-leche | leche
        Espuma de leche y cacao.
    244 Café con hielo | 1.90 | cafe-solo |
        Doble de café y un vaso de hielo.
    245 Infusión | 1.80 | te |
        Manzanilla, menta poleo, té verde o rooibos.
    246 Carajillo | 2.90 | cafe-solo | sulfitos
        Con brandi flambeado, limón y canela.
    `,
    { 242: withMilk, 243: withMilk },
  );
