/*
 * Builds the menus of two brands from text tables, which category() parses, and from option groups
 * that are attached to dishes by id. The groups are constants made once on import and shared by
 * the dishes that use them, whereas the categories are built anew on each call. Both menus take
 * coffees, starters, cakes and drinks from the same functions, so a change there reaches both. Set
 * menus name their dishes by id, and those ids have to exist in the same brand's menu, or turning
 * it into rows throws.
 */
import { day } from '../../days';
import { type Category, category, extra, group } from './dishes';
import { drinks, withMilk } from './drinks';

/**
 * One bread has to be chosen. The pair gives 903 a supplement of 0.5, which goes out as the
 * option's PVPIncremento and is therefore the same in both tariffs. As the breads have neither a
 * price nor a supplement of their own, they get no article in the tariffs. Toasts and two of the
 * sandwich fillings share this group, so a bread added here appears in all of them.
 */
const breads = group('G1', 'Pan', { kind: 'C', level: 2, min: 1, max: 1 }, [
  extra('901', 'De hogaza', 0, 'gluten'),
  extra('902', 'Integral', 0, 'gluten sesamo'),
  [extra('903', 'Sin gluten'), 0.5],
]);

/**
 * Up to two, or none. Unlike the breads, these have prices of their own and so become articles in
 * the tariffs: 911 costs 1.90 in T1 and 2.09 in T2, while its PVPIncremento stays 0. A misspelt
 * allergen in one of these lines throws as soon as the module is imported.
 */
const onToast = group('G2', 'Completa tu tostada', { kind: 'E', level: 2, min: 0, max: 2 }, [
  extra('911', 'Jamón ibérico', 1.9),
  extra('912', 'Aguacate', 1.4),
  extra('913', 'Queso fresco', 1.1, 'leche'),
  extra('914', 'Huevo a la plancha', 1.2, 'huevo'),
]);

/**
 * Belongs to the salad among the garnishes and not to a dish, so it is reached two steps down: 460
 * offers 932, and 932 offers 921 or 922. It has to be declared before the garnishes, which read it
 * while the module loads.
 */
const dressings = group('G3', 'Aliño', { kind: 'C', level: 2, min: 1, max: 1 }, [
  extra('921', 'Aceite y vinagre', 0, 'sulfitos'),
  extra('922', 'Miel y mostaza', 0, 'mostaza'),
]);

/**
 * Level 1 because the garnish is part of the plate and not an addition to it; the level goes out
 * as Nivel on each option's row. Chips and salad are included in the price, and the grilled
 * vegetables add 1 through their pair. Both brands use this group, Mareval for its dishes 820 and
 * 825, so a new garnish shows up in either menu.
 */
const garnish = group('G4', 'Guarnición', { kind: 'G', level: 1, min: 1, max: 1 }, [
  extra('931', 'Patatas fritas', 0, '', { picture: 'patatas' }),
  extra('932', 'Ensalada', 0, '', { picture: 'ensalada-verde', options: [dressings] }),
  [extra('933', 'Verduras a la plancha', 0, '', { picture: 'verduras' }), 1],
]);

/**
 * A group of one option: with a minimum of 0 it works as a yes or no. The egg is priced as an
 * article, at 1.20 in T1 and 1.32 in T2, and not through a supplement.
 */
const eggs = group('G5', 'Huevo', { kind: 'E', level: 1, min: 0, max: 1 }, [
  extra('941', 'Un huevo frito más', 1.2, 'huevo', { picture: 'huevos' }),
]);

/**
 * Kind P makes the sandwich that offers these, 435, a product of type O. That dish costs 0 and
 * gets no article in the tariffs, so the price comes from the filling: ham is 5.90 in T1 and 6.49
 * in T2. A filling without a price would leave the sandwich without one. The breads hang on 951
 * and 953 themselves, so the bread is offered only after one of those two is chosen.
 */
const fillings = group('G6', 'Bocadillo de', { kind: 'P', level: 2, min: 1, max: 1 }, [
  extra('951', 'Jamón serrano', 5.9, '', { picture: 'bocadillo', options: [breads] }),
  extra('952', 'Tortilla de patatas', 5.2, 'huevo', { picture: 'bocadillo' }),
  extra('953', 'Lomo con queso', 6.2, 'leche', { picture: 'bocadillo', options: [breads] }),
  extra('954', 'Calamares', 6.9, 'moluscos', { picture: 'bocadillo' }),
]);

/**
 * For the filled croissant, 424, which is marked as a family: its product row lists 961, 962 and
 * 963 as subProducts as well as among its options. The options cost nothing, so the croissant's
 * own 3.60 applies whichever is chosen. Since the kind is C, 424 stays a product of type P.
 */
const jams = group('G7', 'Rellenos', { kind: 'C', level: 2, min: 1, max: 1 }, [
  extra('961', 'Mantequilla y mermelada', 0, 'leche', { picture: 'cruasan' }),
  extra('962', 'Jamón y queso', 0, 'leche', { picture: 'cruasan' }),
  extra('963', 'Crema de cacao', 0, 'leche nueces', { picture: 'cruasan' }),
]);

/**
 * Spread over the parsed dish by category(), for 411 and 422. The order of the groups is kept in
 * the product row: the breads come first, then the toppings.
 */
const toast = { options: [breads, onToast] };
/**
 * For the meat dishes 460 and 461. Dishes that take a garnish but no extra egg, such as 462, name
 * the garnish group alone.
 */
const plate = { options: [garnish, eggs] };

/**
 * Each dish takes two lines, and blank lines are dropped before they are paired. A dish without a
 * description would therefore take the next dish as its description, and the line after that would
 * throw as no dish. The last column may be empty, as for 412, but its bar has to stay. The numeric
 * keys below become strings and match the ids in the table; a key without a dish throws. The set
 * menu 490 offers 410 as an alternative to dessert, so that id has to remain.
 */
const coffees = (): Category =>
  category(
    '1',
    'Cafés y chocolate',
    `
    410 Café con leche | 1.90 | cafe-leche | leche
        Recién molido, en taza grande.
    412 Café solo | 1.50 | cafe-solo |
        Corto e intenso.
    413 Cortado | 1.60 | cafe-solo | leche
        Con un toque de leche.
    414 Capuchino | 2.60 | cafe-leche | leche
        Espuma de leche y cacao.
    415 Café vienés | 3.20 | cafe-nata | leche
        Con nata montada.
    416 Café helado | 3.50 | batido | leche
        Con helado de vainilla.
    417 Chocolate a la taza | 3.20 | chocolate | leche
        Espeso, como debe ser.
    418 Té o infusión | 1.80 | te |
        En hoja: negro, verde, manzanilla o menta.
    419 Té con leche y especias | 2.90 | cafe-leche | leche
        Canela, jengibre y cardamomo.
    `,
    { 410: withMilk, 414: withMilk, 419: withMilk },
  );

/**
 * Shared by both brands, so the exclusion of 485 goes out as TiendasExcluidas in either menu. Set
 * menus on both sides pick their desserts here: 490 takes 485, 486 and 487, 491 takes 480 and 485,
 * and Mareval's 840 and 841 take 480, 483 and 487. Removing one of these ids, or giving it a new
 * number, means changing those courses too.
 */
const cakes = (): Category =>
  category(
    '12',
    'Tartas y postres',
    `
    480 Tarta de queso | 5.50 | tarta-queso | gluten leche huevo
        Al horno, con mermelada de arándanos.
    481 Tarta de zanahoria | 5.20 | tarta-zanahoria | gluten leche huevo nueces
        Con crema de queso y nueces.
    482 Tarta de chocolate | 5.50 | tarta-chocolate | gluten leche huevo
        Tres capas y cobertura brillante.
    483 Tarta de limón | 5.20 | tarta-limon | gluten leche huevo
        Con merengue tostado.
    484 Tarta de manzana | 4.90 | tarta-manzana | gluten leche huevo
        Templada, con helado.
    485 Flan de huevo | 4.20 | flan | leche huevo
        Casero, con nata.
    486 Arroz con leche | 4.20 | arroz-leche | leche
        Con canela y piel de limón.
    487 Fruta preparada | 3.90 | fruta |
        De temporada.
    488 Helado de dos bolas | 4.20 | helado | leche huevo
        Vainilla, chocolate, fresa o turrón.
    `,
    { 485: { notAt: ['UNI0201'] } },
  );

/**
 * The supplement of 447 counts inside set menus: 490 and Mareval's 841 offer the prawns, flagged
 * with Suplemento 1, and the tariffs list 3.50 as SuplementoMenu next to the price of 12.50. The
 * tapas menu 491 chooses among 440 to 444, so those ids have to stay. Prices from 10 on, such as
 * 444 at 10.50, get three yearly rows in each tariff, and cheaper ones a single row.
 */
const starters = (): Category =>
  category(
    '7',
    'Tapas y raciones',
    `
    440 Croquetas de jamón | 7.90 | croquetas | gluten leche huevo
        Ocho, cremosas y recién fritas.
    441 Patatas bravas | 5.90 | bravas | huevo
        Con alioli y salsa brava.
    442 Tortilla de patatas | 6.50 | tortilla | huevo
        Jugosa, con o sin cebolla.
    443 Ensaladilla rusa | 6.20 | ensaladilla | huevo pescado
        Con ventresca y aceitunas.
    444 Calamares a la romana | 10.50 | calamares | moluscos gluten huevo
        Con limón.
    445 Jamón ibérico | 16.90 | jamon |
        Cortado a cuchillo, con pan y tomate.
    446 Tabla de quesos | 13.50 | quesos | leche nueces
        Manchego, cabra, azul y membrillo.
    447 Gambas al ajillo | 12.50 | gambas | crustaceos
        En cazuela, muy calientes.
    448 Pimientos de Padrón | 6.20 | verduras |
        Unos pican y otros no.
    449 Huevos rotos con jamón | 10.90 | huevos | huevo
        Sobre patatas fritas.
    `,
    { 447: { supplement: 3.5 } },
  );

/**
 * The order of the categories here is the order in which they are listed. Set menu 490 repeats a
 * course name for its weekly dishes: 492 is a starter in week A and 493 in week B, while 450, 454
 * and 447 carry no week and go out with an empty Secuencia. The dishes 492 to 494 are in the
 * table, although hidden, because each course's ids are looked up among the menu's dishes. The
 * dates of 455 are worked out on each call, so its season moves along with the current day.
 */
export const dorrelsMenu = (): Category[] => [
  coffees(),
  category(
    '2',
    'Desayunos',
    `
    411 Tostada con tomate | 2.60 | tostada-tomate | gluten
        Pan de hogaza y aceite de oliva.
    420 Tostada con mantequilla y mermelada | 2.50 | tostada-tomate | gluten leche
        De fresa, melocotón o naranja amarga.
    421 Tostada de aguacate | 4.90 | tostada-aguacate | gluten sesamo
        Con tomate, semillas y limón.
    422 Tostada con jamón | 4.20 | tostada-jamon | gluten
        Jamón serrano y tomate rallado.
    423 Cruasán | 2.10 | cruasan | gluten leche huevo
        De mantequilla, hecho en nuestro obrador.
    424 Cruasán relleno | 3.60 | cruasan | gluten leche huevo
        A la plancha.
    425 Huevos revueltos | 5.90 | huevos | huevo leche gluten
        Con pan tostado y tomate asado.
    426 Huevos benedictinos | 8.50 | huevos | huevo leche gluten
        Con salmón o bacon y salsa holandesa.
    427 Tortitas con fruta | 6.50 | tortitas | gluten leche huevo
        Con yogur y miel.
    428 Yogur con granola | 4.20 | yogur | leche gluten nueces
        Con fruta fresca.
    429 Desayuno completo | 7.90 | huevos | gluten leche huevo
        Café, zumo, tostada y huevos. Hasta las 12:30.
    `,
    {
      411: toast,
      422: toast,
      424: { isFamily: true, options: [jams] },
      429: { when: { from: '07:00:00', to: '12:30:00' } },
    },
  ),
  category(
    '5',
    'Sándwiches y bocadillos',
    `
    430 Mixto | 4.50 | sandwich | gluten leche
        Jamón cocido y queso, a la plancha.
    431 Mixto con huevo | 5.50 | sandwich | gluten leche huevo
        Con un huevo frito encima.
    432 Vegetal | 5.90 | sandwich | gluten huevo
        Atún, huevo, lechuga y tomate.
    433 Club Dorrel | 8.90 | sandwich | gluten huevo leche
        De tres pisos, con pollo y bacon.
    434 Pollo y aguacate | 8.20 | sandwich | gluten huevo
        En pan de semillas.
    435 Bocadillo a tu gusto | 0 | bocadillo | gluten
        En pan recién hecho.
    436 Pepito de ternera | 8.90 | bocadillo | gluten
        Con pimientos.
    `,
    { 435: { options: [fillings] } },
  ),
  category(
    '6',
    'Ensaladas y cremas',
    `
    450 Ensalada mixta | 7.90 | ensalada-verde | huevo pescado
        Lechuga, tomate, atún, huevo y aceitunas.
    451 César | 10.50 | ensalada-cesar | gluten huevo pescado leche
        Con pollo crujiente.
    452 Queso de cabra | 10.90 | ensalada-queso | leche nueces
        Con frutos secos y miel.
    453 Salmón y aguacate | 12.50 | ensalada-salmon | pescado
        Con naranja y eneldo.
    454 Crema de verduras | 6.20 | crema | leche
        De calabacín y puerro.
    455 Gazpacho | 5.50 | gazpacho | sulfitos
        Solo en verano.
    `,
    { 455: { when: { since: day(-150), until: day(-15) } } },
  ),
  starters(),
  category(
    '8',
    'Platos',
    `
    460 Escalope de ternera | 12.90 | milanesa | gluten huevo
        Empanado y crujiente.
    461 Pechuga de pollo a la plancha | 10.90 | pollo-brasa |
        Con limón y perejil.
    462 Lomo de merluza | 14.50 | pescado-plancha | pescado
        Con salsa verde aparte.
    463 Hamburguesa Dorrel | 12.50 | hamburguesa | gluten leche huevo sesamo
        Con queso, tomate y cebolla.
    464 Entrecot | 18.90 | entrecot |
        250 g, con sal en escamas.
    465 Plato combinado | 11.50 | huevos | huevo gluten
        Lomo, huevos fritos y croquetas.
    466 Espaguetis boloñesa | 9.90 | pasta-bolonesa | gluten apio leche
        Con parmesano.
    467 Cocido completo | 14.90 | lentejas | apio gluten
        Sopa, garbanzos y carnes. Los miércoles.
    468 Arroz de los domingos | 15.50 | paella | crustaceos moluscos pescado
        Para dos personas como mínimo; precio por persona.
    `,
    {
      460: plate,
      461: plate,
      462: { options: [garnish] },
      464: { options: [garnish], supplement: 5 },
      467: { when: { days: '0010000' } },
      468: { when: { days: '0000001' } },
    },
  ),
  category(
    '9',
    'Meriendas',
    `
    470 Chocolate con churros | 4.90 | churros | gluten leche
        Seis churros recién hechos.
    471 Gofre con chocolate | 5.50 | gofre | gluten leche huevo
        Con nata o helado.
    472 Bizcocho del día | 3.20 | bizcocho | gluten leche huevo
        De yogur, limón o naranja.
    473 Magdalena de arándanos | 2.80 | magdalena | gluten leche huevo
        Hecha en el obrador.
    474 Merienda para dos | 11.90 | tarta-zanahoria | gluten leche huevo
        Dos cafés o infusiones y dos raciones de tarta.
    475 Caja de bollería | 14.90 | cruasan | gluten leche huevo
        Doce piezas, solo para llevar.
    `,
    { 475: { channel: 1 } },
  ),
  cakes(),
  category(
    '20',
    'Menús',
    `
    490 Menú del día | 13.50 | crema | gluten leche huevo
        Primero, segundo, postre o café. De lunes a viernes, de 12:00 a 16:00.
    491 Menú de tapas para dos | 29.90 | croquetas | gluten leche huevo
        Cuatro tapas y dos postres.
    492 Lentejas de la abuela | 7.00 | lentejas | apio
        Con verduras.
    493 Macarrones gratinados | 7.50 | pasta-tomate | gluten leche
        Con chorizo.
    494 Albóndigas con tomate | 9.00 | albondigas | gluten huevo
        Con patatas.
    `,
    {
      490: {
        when: { days: '1111100', from: '12:00:00', to: '16:00:00' },
        courses: [
          { name: 'Primeros', dishes: '450 454 447' },
          { name: 'Primeros', dishes: '492', week: 'A' },
          { name: 'Primeros', dishes: '493', week: 'B' },
          { name: 'Segundos', dishes: '461 462 464' },
          { name: 'Segundos', dishes: '494', week: 'A' },
          { name: 'Segundos', dishes: '460', week: 'B' },
          { name: 'Postre o café', dishes: '485 486 487 410' },
        ],
      },
      491: {
        courses: [
          { name: 'Tapas', dishes: '440 441 442 443 444', choose: 4 },
          { name: 'Postres', dishes: '480 485', choose: 2 },
        ],
      },
      492: { isHidden: true },
      493: { isHidden: true },
      494: { isHidden: true },
    },
  ),
  ...drinks(),
];

/**
 * Optional and free: neither choice has a price or a supplement, so both are missing from the
 * tariffs, and the rice costs the same either way. 971 gets Orden 2 and 972 gets 1, which keeps
 * them in this order.
 */
const rices = group('G8', 'Punto del arroz', { kind: 'C', level: 2, min: 0, max: 1 }, [
  extra('971', 'Seco'),
  extra('972', 'Meloso'),
]);
/**
 * Given to 810, 811 and 812. 817 and 818 have an entry of their own for the days they are served;
 * as each id takes a single entry, offering the choice there would mean putting the options into
 * the same object as `when`.
 */
const rice = { options: [rices] };

/** Rice and fish by the sea; the rest as in every Dorrel. */
export const marevalMenu = (): Category[] => [
  starters(),
  category(
    '3',
    'Del mar',
    `
    800 Mejillones al vapor | 9.50 | mejillones | moluscos
        Con limón y laurel.
    801 Pulpo a la brasa | 18.50 | pulpo | moluscos
        Sobre parmentier de patata.
    802 Sepia a la plancha | 13.90 | calamares | moluscos
        Con ajo y perejil.
    803 Boquerones fritos | 9.90 | pescaito | pescado gluten
        Abiertos y marinados en limón.
    804 Fritura de la lonja | 16.90 | pescaito | pescado moluscos crustaceos gluten
        Lo que trae la barca.
    805 Gamba roja a la plancha | 21.90 | gambas | crustaceos
        Con sal gorda.
    806 Tellinas | 11.50 | mejillones | moluscos
        Con aceite, ajo y limón.
    807 Esgarraet | 8.90 | verduras | pescado
        Pimiento asado y bacalao.
    808 Ostra valenciana | 3.90 | mejillones | moluscos
        Por unidad.
    `,
  ),
  category(
    '4',
    'Arroces',
    `
    810 Paella valenciana | 15.90 | paella |
        Pollo, conejo, judía y garrofón.
    811 Paella de marisco | 18.90 | paella-marisco | crustaceos moluscos pescado
        Con gambas, cigala y mejillones.
    812 Arroz negro | 16.90 | arroz-negro | moluscos crustaceos huevo
        Con sepia y alioli.
    813 Arroz del señoret | 17.90 | paella-marisco | crustaceos moluscos pescado
        Todo pelado.
    814 Arroz a banda | 16.50 | paella | pescado huevo
        Con caldo de roca.
    815 Arroz de verduras | 14.50 | paella-verduras |
        De la huerta, con alcachofa.
    816 Fideuá | 16.50 | fideua | gluten crustaceos moluscos pescado
        Fideo fino y alioli.
    817 Arroz al horno | 14.90 | paella |
        Con costilla y morcilla. Los jueves.
    818 Arroz con bogavante | 27.50 | paella-marisco | crustaceos pescado
        Caldoso. Viernes, sábados y domingos.
    `,
    {
      810: rice,
      811: rice,
      812: rice,
      817: { when: { days: '0001000' } },
      818: { when: { days: '0000111' } },
    },
  ),
  category(
    '8',
    'Pescados y carnes',
    `
    820 Lubina a la espalda | 19.50 | pescado-plancha | pescado
        Con refrito de ajo.
    821 Dorada a la sal | 18.90 | pescado-plancha | pescado
        Con verduras.
    822 Salmón con cítricos | 16.90 | salmon | pescado
        Con ensalada templada.
    823 Bacalao con tomate | 16.50 | salmon | pescado
        Confitado a baja temperatura.
    824 Atún rojo | 22.90 | solomillo | pescado sesamo soja
        Marcado, con sésamo.
    825 Entrecot | 19.90 | entrecot |
        250 g.
    826 Pollo de corral | 13.90 | pollo-brasa |
        Al limón.
    827 Hamburguesa Mareval | 13.50 | hamburguesa | gluten leche huevo
        Con queso de Mahón.
    `,
    { 820: { options: [garnish] }, 825: { options: [garnish], supplement: 5 } },
  ),
  category(
    '11',
    'Ensaladas',
    `
    830 Ensalada valenciana | 9.50 | ensalada-verde | huevo pescado
        Tomate, cebolla tierna, atún y aceitunas.
    831 Tomate con ventresca | 12.50 | burrata | pescado
        Del terreno, con aceite de Sierra Espadán.
    832 Salmón y aguacate | 13.50 | ensalada-salmon | pescado
        Con naranja.
    833 Ensalada de burrata | 13.50 | burrata | leche
        Con albahaca.
    834 Gazpacho | 5.90 | gazpacho | sulfitos
        Con sus tropezones.
    `,
  ),
  cakes(),
  category(
    '20',
    'Menús',
    `
    840 Menú de arroz | 21.90 | paella | crustaceos moluscos pescado
        Entrante, arroz para dos y postre. De 12:00 a 16:00.
    841 Menú del mar para dos | 59.00 | paella-marisco | crustaceos moluscos pescado
        Dos entrantes, un pescado o un arroz y postre.
    `,
    {
      840: {
        when: { from: '12:00:00', to: '16:00:00' },
        courses: [
          { name: 'Entrantes', dishes: '800 807 830' },
          { name: 'Arroces', dishes: '810 812 815' },
          { name: 'Postres', dishes: '480 487' },
        ],
      },
      841: {
        courses: [
          { name: 'Entrantes', dishes: '800 803 447', choose: 2 },
          { name: 'Principales', dishes: '811 820 816' },
          { name: 'Postres', dishes: '480 483' },
        ],
      },
    },
  ),
  category(
    '21',
    'Bebidas de playa',
    `
    850 Horchata | 3.50 | batido | nueces
        De chufa, muy fría.
    851 Granizado de limón | 3.20 | limonada |
        Casero.
    852 Agua de Valencia, jarra | 16.90 | zumo | sulfitos
        Cava, naranja y un toque de ginebra.
    853 Sangría, jarra | 14.90 | sangria | sulfitos
        Con fruta fresca.
    `,
  ),
  coffees(),
  ...drinks(),
];
