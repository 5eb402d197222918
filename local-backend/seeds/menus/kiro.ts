/*
 * Builds the seed menu of a burger and grill restaurant as a list of categories, with dishes
 * written as text rows and choice groups attached by dish code. The groups are module constants,
 * created once at load and shared by reference, while the category list is rebuilt on each call of
 * kiroMenu. Construction runs from the inside out: nested groups, the extras that carry them, the
 * outer groups, the option bundles and last the categories. That order matters, because a const
 * read before its own line has run throws while the module loads. Shared drinks and coffee
 * categories close the list.
 */
import { day } from '../../days';
import { type Category, category, extra, group } from './dishes';
import { coffees, drinks } from './drinks';

/**
 * Up to two sauces, and min 0 lets the guest take none. An entry is either a bare extra or a pair
 * of extra and number: the 0.6 stands outside the extra() call for blue cheese, so it belongs to
 * this group's entry and not to 954 itself. Fries, wings 971, strips 972 and dish 302 all lead
 * here, so an edit reaches all four.
 */
const dips = group('G5', 'Salsa para mojar', { kind: 'C', level: 2, min: 0, max: 2 }, [
  extra('951', 'Barbacoa ahumada', 0, 'mostaza'),
  extra('952', 'Alioli suave', 0, 'huevo'),
  extra('953', 'Miel y mostaza', 0, 'mostaza'),
  [extra('954', 'Queso azul', 0, 'leche'), 0.6],
]);

/**
 * With min and max both 1, a dressing can't be skipped once the salad is chosen. Allergen words
 * are separated by spaces and sit on each dressing, so César brings fish while Vinagreta doesn't.
 */
const dressings = group('G6', 'Aliño', { kind: 'C', level: 2, min: 1, max: 1 }, [
  extra('961', 'Vinagreta', 0, 'mostaza sulfitos'),
  extra('962', 'César', 0, 'huevo pescado leche'),
]);

/**
 * One object serves both sides and steakSides, so code 921 has a single definition and its dips
 * follow it into either group.
 */
const fries = extra('921', 'Patatas fritas', 0, '', { picture: 'patatas', options: [dips] });
/**
 * Choosing the salad opens a second, mandatory step. For burger 100 the path is sides, then 923,
 * then exactly one of 961 or 962. The same happens when it is picked beside a steak.
 */
const salad = extra('923', 'Ensalada verde', 0, '', {
  picture: 'ensalada-verde',
  options: [dressings],
});

/**
 * Exactly one side goes with a burger. The 2.5 and 1.5 belong to the entries for 922 and 924 in
 * this group, while fries and salad stand bare. Fries lead on to as many as two dips and salad to
 * one dressing, whereas 922 and 924 end the choice.
 */
const sides = group('G2', 'Guarnición', { kind: 'C', level: 2, min: 1, max: 1 }, [
  fries,
  [extra('922', 'Patatas con bacon y queso', 0, 'leche', { picture: 'patatas-queso' }), 2.5],
  salad,
  [extra('924', 'Aros de cebolla', 0, 'gluten', { picture: 'aros-cebolla' }), 1.5],
]);

/**
 * Zero to four of the five, so they can't all be taken at once. Extra cheese has two numbers, 2
 * inside extra() and 1.5 beside it for this group, and changing one leaves the other as it was.
 * The other four have just the price inside extra().
 */
const extras = group('G1', 'Extras', { kind: 'E', level: 2, min: 0, max: 4 }, [
  [extra('900', 'Queso extra', 2, 'leche'), 1.5],
  extra('901', 'Bacon crujiente', 1.8),
  extra('902', 'Huevo a la plancha', 1.5, 'huevo'),
  extra('903', 'Aguacate', 1.9),
  extra('904', 'Otra carne de 150 g', 3.9),
]);

/**
 * One answer is required, and nothing here marks a default. The calls stop after code and name,
 * which works because the later parameters of extra() are optional.
 */
const cooking = group('G3', 'Punto de la carne', { kind: 'C', level: 1, min: 1, max: 1 }, [
  extra('931', 'Poco hecha'),
  extra('932', 'Al punto'),
  extra('933', 'Muy hecha'),
]);

/**
 * A steak may go without a side, since min is 0. Taking both fries and salad brings their nested
 * groups along: up to two dips, then exactly one dressing. The 2 beside the peppers applies to
 * this group's entry.
 */
const steakSides = group('G4', 'Acompáñala', { kind: 'S', level: 1, min: 0, max: 2 }, [
  fries,
  salad,
  [extra('941', 'Pimientos asados', 0, '', { picture: 'verduras' }), 2],
]);

/**
 * Required once for each of wings 971 and strips 972 inside the sharing platter. Dish 302, the
 * wings sold separately, is given dips but not this question. Entries run from mild to hottest.
 */
const heat = group('G9', 'Punto de picante', { kind: 'C', level: 2, min: 1, max: 1 }, [
  extra('991', 'Suave'),
  extra('992', 'Medio'),
  extra('993', 'Muy picante'),
]);

/**
 * Exactly three of the four entries, which agrees with the text of dish 310, so the count and that
 * sentence have to change together. Picking 971, 972 and 973 asks for the heat twice, once under
 * each chicken entry, and offers dips twice, while the onion rings ask nothing more.
 */
const toShare = group('G7', 'Tu combinado', { kind: 'C', level: 1, min: 3, max: 3 }, [
  extra('971', 'Alitas', 0, '', { picture: 'alitas', options: [heat, dips] }),
  [
    extra('972', 'Tiras de pollo', 0, 'gluten huevo', {
      picture: 'pollo-crujiente',
      options: [heat, dips],
    }),
    1.5,
  ],
  extra('973', 'Aros de cebolla', 0, 'gluten', { picture: 'aros-cebolla' }),
  extra('974', 'Jalapeños', 0, 'gluten leche', { picture: 'jalapenos' }),
]);

/**
 * Dish 200 needs at least one flavour and takes two at most. All three are priced 0, so the 4.50
 * in the row stays the only amount. The row's allergens are the union of the flavours: strawberry
 * has milk but no egg.
 */
const iceCreams = group('G8', 'Sabores', { kind: 'C', level: 2, min: 1, max: 2 }, [
  extra('981', 'Vainilla', 0, 'leche huevo', { picture: 'helado' }),
  extra('982', 'Chocolate', 0, 'leche huevo', { picture: 'helado-chocolate' }),
  extra('983', 'Fresa', 0, 'leche', { picture: 'helado-fresa' }),
]);

/**
 * Eleven dishes, 100 to 110, point at this one object. A setting meant for a single burger
 * therefore needs its own copy, made with a spread as dish 330 does with steak, and not a change
 * here.
 */
const burger = { options: [sides, extras] };
/**
 * Dishes 331, 332 and 334 use it as it stands. Dish 330 spreads it into a new object to add its
 * supplement, which leaves this one untouched. Other grill dishes, such as 333, get no groups.
 */
const steak = { options: [cooking, steakSides] };

/**
 * A dish takes two text lines: code and name, price, picture and allergens between bars, then the
 * description. The last bar stays even without allergens. The object after the text is keyed by
 * dish code. Array(11).keys() gives 0 to 10, so burger lands on 100 to 110 and 111 has its own
 * entry. Day strings start on Monday: 0000011 is the weekend. In menu 250, week A adds 260 to
 * starters 321 and 300, and week B adds 261. Those weekly dishes are isHidden but still need rows.
 * The day() bounds are computed on each call.
 */
export const kiroMenu = (): Category[] => [
  category(
    '3',
    'Entrantes',
    `
    300 Jalapeños | 7.50 | jalapenos | gluten leche
        Rellenos de queso crema, rebozados y picantes.
    301 Aros de cebolla | 6.90 | aros-cebolla | gluten huevo
        Cebolla dulce, rebozado de cerveza y salsa ranchera.
    302 Alitas barbacoa | 9.20 | alitas | mostaza apio
        Diez alitas glaseadas y hechas al horno de leña.
    303 Nachos Kiro | 10.50 | nachos | leche
        Totopos con queso fundido, pico de gallo, guacamole y crema agria.
    304 Patatas con bacon y queso | 8.40 | patatas-queso | leche
        Patata con piel, cheddar fundido y bacon ahumado.
    305 Tiras de pollo crujiente | 8.90 | pollo-crujiente | gluten huevo mostaza
        Pechuga marinada y empanada en copos de maíz.
    306 Croquetas de costilla | 8.60 | croquetas | gluten leche huevo
        Seis croquetas con costilla deshilachada y cebolla caramelizada.
    307 Provolone a la brasa | 9.40 | provolone | leche
        Con orégano, tomate asado y pan de hogaza.
    308 Mazorcas asadas | 6.20 | mazorca | leche
        Con mantequilla de pimentón y lima.
    309 Patatas bravas | 6.50 | bravas | huevo
        Fritas dos veces, con salsa brava y alioli.
    310 Combinado para compartir | 17.90 | alitas | gluten leche huevo mostaza
        Elige tres de nuestros entrantes, con sus salsas.
    `,
    { 300: { supplement: 1.5 }, 302: { options: [dips] }, 310: { options: [toShare] } },
  ),
  category(
    '4',
    'Ensaladas',
    `
    320 César con pollo a la brasa | 11.90 | ensalada-cesar | gluten huevo pescado leche
        Lechuga romana, picatostes, parmesano y nuestra salsa César.
    321 Ensalada de la huerta | 9.50 | ensalada-verde | sulfitos
        Brotes, tomate, zanahoria, pepino y maíz asado.
    322 Queso de cabra y nueces | 11.50 | ensalada-queso | leche nueces mostaza
        Rulo gratinado, manzana, nueces y vinagreta de miel.
    323 Aguacate y salmón | 12.90 | ensalada-salmon | pescado sesamo soja
        Salmón marinado, aguacate, mango y aliño de sésamo.
    324 Tomate rosa y burrata | 12.50 | burrata | leche
        Con albahaca y aceite de oliva virgen extra.
    325 Gazpacho de sandía | 6.90 | gazpacho | sulfitos
        Solo en los meses de calor.
    `,
    { 325: { when: { since: day(-120), until: day(-20) } } },
  ),
  category(
    '5',
    'A la parrilla',
    `
    330 Entrecot de vaca madurada | 22.90 | entrecot |
        300 g, treinta días de maduración.
    331 Solomillo | 24.50 | solomillo |
        200 g, con sal en escamas.
    332 Chuletón para dos | 49.00 | chuleton |
        Un kilo, sobre piedra caliente.
    333 Secreto ibérico | 18.90 | entrecot |
        Con chimichurri de la casa.
    334 Picaña | 19.50 | solomillo |
        Cortada al momento, con farofa de maíz.
    335 Medio pollo a la brasa | 13.90 | pollo-brasa | mostaza
        Marinado un día entero en limón y hierbas.
    336 Costillar barbacoa | 17.90 | costillas | mostaza apio
        Cocinado ocho horas y terminado en la parrilla.
    337 Salmón a la brasa | 17.50 | salmon | pescado
        Con verduras de temporada.
    338 Brocheta de pollo y verduras | 14.20 | brocheta | soja
        Pimiento, cebolla roja y calabacín.
    339 Parrillada de fin de semana | 29.90 | costillas | mostaza
        Costilla, chorizo criollo, picaña y pollo. Sábados y domingos.
    340 Parrillada de verduras | 12.50 | verduras |
        Espárragos, berenjena, pimiento y romesco aparte.
    `,
    {
      330: { ...steak, supplement: 6 },
      331: steak,
      332: steak,
      334: steak,
      339: { when: { days: '0000011' } },
    },
  ),
  category(
    '7',
    'Hamburguesas',
    `
    100 Hamburguesa de queso | 12.50 | Hamburguesa | gluten leche huevo sesamo
        Ternera y queso, lechuga, tomate y pan brioche.
    101 Doble con bacon | 14.90 | hamburguesa-doble | gluten leche huevo sesamo
        Dos carnes de 150 g, bacon ahumado y doble cheddar.
    102 Barbacoa | 13.90 | hamburguesa-bacon | gluten leche huevo mostaza apio
        Aros de cebolla, bacon y barbacoa casera.
    103 Cabra y cebolla caramelizada | 13.90 | hamburguesa | gluten leche huevo
        Rulo de cabra, cebolla a fuego lento y rúcula.
    104 Pollo crujiente | 12.90 | hamburguesa-pollo | gluten leche huevo mostaza
        Muslo rebozado, ensalada de col y mayonesa de lima.
    105 Trufada | 15.50 | hamburguesa | gluten leche huevo
        Mayonesa de trufa, champiñones y queso suizo.
    106 Huevo y jamón | 14.50 | hamburguesa-doble | gluten leche huevo
        Huevo frito, jamón ibérico crujiente y tomate.
    107 Picante | 13.50 | hamburguesa-bacon | gluten leche huevo
        Jalapeños, queso ahumado y mayonesa de chipotle.
    108 De la huerta | 12.50 | hamburguesa-vegetal | gluten sesamo soja
        Garbanzo y remolacha, aguacate y hummus.
    109 Buey | 16.90 | hamburguesa | gluten leche huevo
        200 g de buey, mantequilla de hierbas y cebolla roja.
    110 Sin gluten | 13.90 | hamburguesa | leche huevo
        La de queso, en pan sin gluten y plancha aparte.
    111 Caja para cuatro | 46.00 | hamburguesa-doble | gluten leche huevo
        Cuatro hamburguesas y dos patatas, solo para llevar.
    `,
    {
      ...Object.fromEntries([...Array(11).keys()].map(i => [100 + i, burger])),
      111: { channel: 1 },
    },
  ),
  category(
    '8',
    'Bocadillos y perritos',
    `
    120 Costilla deshilachada | 11.90 | bocadillo | gluten mostaza apio
        En pan de cristal, con ensalada de col.
    121 Pepito de ternera | 12.50 | bocadillo | gluten
        Con pimientos verdes fritos.
    122 Sándwich club | 11.50 | sandwich | gluten huevo leche
        Pollo, bacon, huevo, lechuga y tomate en tres pisos.
    123 Perrito clásico | 8.50 | perrito | gluten mostaza
        Salchicha ahumada, cebolla crujiente y mostaza dulce.
    124 Perrito con chili | 9.90 | perrito | gluten leche
        Chili con carne y queso fundido.
    125 Rollo de pollo César | 10.50 | rollo | gluten huevo pescado leche
        Tortilla de trigo, pollo, lechuga y parmesano.
    `,
  ),
  category(
    '9',
    'Para los pequeños',
    `
    130 Mini hamburguesas | 7.90 | hamburguesa | gluten leche huevo
        Dos, con patatas.
    131 Tiras de pollo | 7.50 | pollo-crujiente | gluten huevo
        Con patatas y kétchup.
    132 Macarrones con tomate | 6.90 | pasta-tomate | gluten
        Con queso aparte.
    133 Perrito pequeño | 6.50 | perrito | gluten
        Salchicha de pavo y patatas.
    `,
  ),
  category(
    '12',
    'Postres',
    `
    200 Helado | 4.50 | helado | leche huevo
        De vainilla, chocolate o fresa.
    201 Brownie con helado | 6.50 | brownie | gluten leche huevo nueces
        Templado, con nueces y helado de vainilla.
    202 Tarta de queso al horno | 6.20 | tarta-queso | gluten leche huevo
        Cremosa por dentro, con frutos rojos.
    203 Tortitas con sirope | 5.90 | tortitas | gluten leche huevo
        Tres tortitas, nata y sirope de arce.
    204 Galleta gigante | 5.80 | galleta | gluten leche huevo
        Recién horneada, con pepitas de chocolate.
    205 Tarta de zanahoria | 5.90 | tarta-zanahoria | gluten leche huevo nueces
        Con crema de queso.
    206 Batido de chocolate | 4.90 | batido | leche
        Con nata y virutas.
    207 Fruta de temporada | 4.20 | fruta |
        Pelada y cortada.
    `,
    { 200: { notAt: ['UNI0101'], isFamily: true, options: [iceCreams] } },
  ),
  category(
    '20',
    'Menús',
    `
    250 Menú del día | 13.90 | ensalada-cesar | gluten leche huevo
        Primero, segundo, postre y bebida. De lunes a viernes, de 12:00 a 16:00.
    251 Menú para dos | 34.90 | hamburguesa-doble | gluten leche huevo
        Un entrante, dos hamburguesas y un postre para compartir.
    252 Menú infantil | 9.90 | pollo-crujiente | gluten leche huevo
        Plato, bebida y helado.
    260 Lentejas estofadas | 7.00 | lentejas | apio
        Con verduras y chorizo.
    261 Crema de calabaza | 6.50 | crema | leche
        Con pipas tostadas.
    262 Pechuga a la plancha | 9.00 | pollo-brasa |
        Con patatas o ensalada.
    263 Albóndigas en salsa | 9.00 | albondigas | gluten huevo
        Con arroz blanco.
    `,
    {
      250: {
        when: { days: '1111100', from: '12:00:00', to: '16:00:00' },
        courses: [
          { name: 'Primeros', dishes: '321 300' },
          { name: 'Primeros', dishes: '260', week: 'A' },
          { name: 'Primeros', dishes: '261', week: 'B' },
          { name: 'Segundos', dishes: '262 100 330' },
          { name: 'Segundos', dishes: '263', week: 'A' },
          { name: 'Segundos', dishes: '335', week: 'B' },
          { name: 'Postre', dishes: '200 207' },
          { name: 'Bebida', dishes: '210 211 222' },
        ],
      },
      251: {
        courses: [
          { name: 'Para empezar', dishes: '301 302 309' },
          { name: 'Hamburguesas', dishes: '100 102 104 108', choose: 2 },
          { name: 'Para terminar', dishes: '201 202' },
        ],
      },
      252: {
        courses: [
          { name: 'Plato', dishes: '130 131 132' },
          { name: 'Bebida', dishes: '210 211' },
          { name: 'Postre', dishes: '200' },
        ],
      },
      260: { isHidden: true },
      261: { isHidden: true },
      262: { isHidden: true },
      263: { isHidden: true },
    },
  ),
  ...drinks(),
  coffees(),
];
