/*
 * Assembles the seed menu of an Italian restaurant from choice groups and one text block of dishes
 * per category. A dish normally carries its price in its row, but 530 has 0 there and relies on
 * the sauce chosen. The groups are built once at load, and each call of pelliniMenu returns a
 * fresh list that points at those same groups. Group codes identify a group only within its menu:
 * G1 is the dough here and something else in the other two restaurants.
 */
import { day } from '../../days';
import { type Category, category, extra, group } from './dishes';
import { coffees, drinks } from './drinks';

/**
 * Each pizza from 510 to 523 needs exactly one dough. The gluten word sits on the two wheat
 * doughs, while 903 is created with code and name alone. Its 1.9 is paired with it from outside,
 * so the number belongs to this group's entry, and the two wheat doughs have none.
 */
const bases = group('G1', 'Masa', { kind: 'S', level: 1, min: 1, max: 1 }, [
  extra('901', 'Fina y crujiente', 0, 'gluten'),
  extra('902', 'Napolitana, de borde alto', 0, 'gluten'),
  [extra('903', 'Sin gluten'), 1.9],
]);

/**
 * Optional, and limited to four of the five toppings. Prices are part of the extras themselves,
 * with no paired numbers, so two toppings such as 911 and 914 come to 2.5 + 0.9 = 3.4. Only the
 * mozzarella and the egg pass an allergen word; the other calls end at the price.
 */
const toppings = group('G2', 'Añade a tu pizza', { kind: 'E', level: 1, min: 0, max: 4 }, [
  extra('911', 'Mozzarella de búfala', 2.5, 'leche'),
  extra('912', 'Champiñones', 1.2),
  extra('913', 'Jamón de Parma', 2.9),
  extra('914', 'Rúcula', 0.9),
  extra('915', 'Huevo', 1.2, 'huevo'),
]);

/**
 * One shape is required wherever the pasta bundle is used. Fresh tagliatelle and gluten-free pasta
 * are pairs, with 1 and 1.5 for this group, and the other two are bare. Tagliatelle also add egg,
 * which the row of 534 doesn't list, so the allergens of a choice have to be read together with
 * those of its dish.
 */
const shapes = group('G3', 'Elige tu pasta', { kind: 'C', level: 2, min: 1, max: 1 }, [
  extra('921', 'Espaguetis', 0, 'gluten'),
  extra('922', 'Penne', 0, 'gluten'),
  [extra('923', 'Tallarines frescos', 0, 'gluten huevo'), 1],
  [extra('924', 'Pasta sin gluten'), 1.5],
]);

/**
 * Reached in two ways: directly from the pasta bundle, and nested under sauces 941 and 942. It has
 * to stay above sauces, which reads it while the module loads. Both finishing touches may be taken
 * together, since max equals the number of entries, or neither.
 */
const parmesan = group('G4', 'Para terminar', { kind: 'E', level: 2, min: 0, max: 2 }, [
  extra('931', 'Parmesano rallado', 0.8, 'leche'),
  extra('932', 'Guindilla', 0.3),
]);

/**
 * Dish 530 is listed at 0, so its price comes from here. Boloñesa at 11.2 with grated parmesan at
 * 0.8 from the nested group comes to 12.00. min 1 matters more than usual: without a sauce the
 * dish would have no price. Pesto and four cheeses carry no nested group, so the choice ends with
 * them.
 */
const sauces = group('G5', 'Salsa', { kind: 'P', level: 2, min: 1, max: 1 }, [
  extra('941', 'Pomodoro', 9.5, '', { picture: 'pasta-tomate', options: [parmesan] }),
  extra('942', 'Boloñesa', 11.2, 'apio', { picture: 'pasta-bolonesa', options: [parmesan] }),
  extra('943', 'Pesto genovés', 11.5, 'leche nueces', { picture: 'pasta-pesto' }),
  extra('944', 'Cuatro quesos', 11.9, 'leche', { picture: 'pasta-crema' }),
]);

/**
 * One to three flavours, in step with the text of dish 575, which offers one, two or three scoops.
 * Each flavour is priced 0 and has no paired number, so in this data the 4.90 of the row holds for
 * one scoop as well as for three. Allergens differ by flavour: the raspberry sorbet goes without
 * the milk word that the other three have.
 */
const gelati = group('G6', 'Sabores', { kind: 'C', level: 2, min: 1, max: 3 }, [
  extra('951', 'Stracciatella', 0, 'leche', { picture: 'helado' }),
  extra('952', 'Pistacho', 0, 'leche nueces', { picture: 'helado-pistacho' }),
  extra('953', 'Avellana', 0, 'leche nueces', { picture: 'helado-chocolate' }),
  extra('954', 'Sorbete de frambuesa', 0, '', { picture: 'helado-fresa' }),
]);

/**
 * The dough comes first and must be answered, while toppings can be passed over, so the shortest
 * order for pizza 510 is a single choice. The fourteen dishes that use this bundle share the
 * object, and a change here reaches all of them. Family pizza 524 isn't among them and offers
 * neither group.
 */
const pizza = { options: [bases, toppings] };
/**
 * Given to 532, 533, 534 and 537 only. Dish 530 takes sauces instead, and baked or filled dishes
 * such as 538 and 550 have no shape to choose. The guest picks one shape, then up to two finishing
 * touches.
 */
const pasta = { options: [shapes, parmesan] };

/**
 * Array(14).keys() runs from 0 to 13, which gives codes 510 to 523. Because 524 is written after
 * the spread, its entry would win even if the range grew over it. Menu 580 offers 502, 505 and 582
 * in week A, and 502, 505 and 583 in week B; 505 also carries a supplement. Courses name dishes by
 * code in a string, so they can point at later categories: 240 and 242 are not in the text blocks
 * above but belong with the appended drinks and coffees. The season of 552 is worked out at call
 * time.
 */
export const pelliniMenu = (): Category[] => [
  category(
    '1',
    'Antipasti',
    `
    590 Focaccia al romero | 5.90 | focaccia | gluten
        Recién horneada, con sal gruesa y aceite de oliva.
    501 Pan de ajo con mozzarella | 6.50 | focaccia | gluten leche
        Mantequilla de ajo y perejil, gratinada.
    502 Bruschetta de tomate | 6.90 | bruschetta | gluten
        Pan tostado, tomate aliñado y albahaca.
    503 Provolone al horno | 9.20 | provolone | leche
        Con tomate confitado y orégano.
    504 Carpaccio de ternera | 12.50 | carpaccio | leche
        Con rúcula, parmesano y limón.
    505 Burrata con tomate | 12.90 | burrata | leche
        Cremosa, con pesto y tomates de colores.
    506 Tabla de embutidos | 14.90 | jamon | leche nueces
        Mortadela, salami, jamón de Parma y grissini.
    507 Berenjena a la parmesana | 9.90 | lasana | leche gluten
        Capas de berenjena, tomate y queso.
    508 Calamares fritos | 11.50 | calamares | moluscos gluten
        Con mayonesa de limón.
    509 Croquetas de setas | 8.20 | croquetas | gluten leche huevo
        Con queso fontina.
    `,
    { 505: { supplement: 3 } },
  ),
  category(
    '3',
    'Ensaladas',
    `
    540 Caprese | 10.50 | burrata | leche
        Tomate, mozzarella fresca, albahaca y orégano.
    541 César Pellini | 11.20 | ensalada-cesar | gluten huevo pescado leche
        Pollo, panceta crujiente y parmesano.
    542 Rúcula, pera y gorgonzola | 10.90 | ensalada-queso | leche nueces
        Con nueces y vinagreta balsámica.
    543 Pasta fría mediterránea | 9.90 | ensalada-verde | gluten leche
        Lacitos, aceitunas, tomate seco y mozzarella.
    544 Atún y alubias | 10.50 | ensalada-verde | pescado sulfitos
        Alubias blancas, cebolla roja y perejil.
    `,
  ),
  category(
    '5',
    'Pizzas',
    `
    510 Margarita | 10.90 | pizza-margarita | gluten leche
        Tomate, mozzarella y albahaca.
    511 Prosciutto e funghi | 13.20 | pizza-setas | gluten leche
        Jamón cocido y champiñones.
    512 Cuatro quesos | 13.50 | pizza-blanca | gluten leche
        Mozzarella, gorgonzola, parmesano y taleggio.
    513 Diávola | 12.90 | pizza-pepperoni | gluten leche
        Salami picante, tomate y guindilla.
    514 Cuatro estaciones | 13.90 | pizza-verduras | gluten leche
        Alcachofa, jamón, champiñones y aceitunas.
    515 Pepperoni | 12.90 | pizza-pepperoni | gluten leche
        Doble de pepperoni y mozzarella.
    516 Verduras a la brasa | 12.50 | pizza-verduras | gluten leche
        Calabacín, berenjena, pimiento y cebolla.
    517 Parma y rúcula | 14.50 | pizza-rucula | gluten leche
        Jamón de Parma y parmesano al salir del horno.
    518 Trufa y setas | 15.50 | pizza-setas | gluten leche
        Crema de trufa, setas y mozzarella ahumada.
    519 Carbonara | 13.50 | pizza-blanca | gluten leche huevo
        Guanciale, yema y pecorino.
    520 Barbacoa | 13.50 | pizza-pepperoni | gluten leche mostaza
        Ternera, bacon y cebolla.
    521 Atún y cebolla | 12.50 | pizza-margarita | gluten leche pescado
        Con alcaparras y aceitunas negras.
    522 Calzone | 13.90 | calzone | gluten leche
        Cerrada, con jamón, ricota y tomate.
    523 Marinara | 9.50 | pizza-margarita | gluten
        Tomate, ajo y orégano, sin queso.
    524 Pizza familiar para llevar | 24.90 | pizza-pepperoni | gluten leche
        Medio metro con dos sabores.
    `,
    {
      ...Object.fromEntries([...Array(14).keys()].map(i => [510 + i, pizza])),
      524: { channel: 1 },
    },
  ),
  category(
    '6',
    'Pastas',
    `
    530 Pasta a tu gusto | 0 | pasta-tomate | gluten
        Espaguetis al dente con la salsa que elijas.
    531 Carbonara romana | 12.50 | pasta-crema | gluten huevo leche
        Yema, pecorino y guanciale. Sin nata.
    532 Boloñesa | 11.90 | pasta-bolonesa | gluten apio sulfitos
        Ragú de ternera cocinado cuatro horas.
    533 Pesto genovés | 11.90 | pasta-pesto | gluten leche nueces
        Albahaca fresca, piñones y parmesano.
    534 Arrabbiata | 10.90 | pasta-tomate | gluten
        Tomate, ajo y guindilla.
    535 Frutti di mare | 15.90 | pasta-marisco | gluten crustaceos moluscos pescado
        Gambas, mejillones y almejas al vino blanco.
    536 Cacio e pepe | 11.50 | pasta-crema | gluten leche
        Pecorino y pimienta negra recién molida.
    537 Amatriciana | 12.20 | pasta-tomate | gluten leche
        Tomate, guanciale y pecorino.
    538 Lasaña de carne | 12.90 | lasana | gluten leche huevo apio
        Siete capas, gratinada al horno.
    539 Canelones de espinacas | 12.50 | lasana | gluten leche huevo
        Con ricota y bechamel ligera.
    550 Ravioli de calabaza | 13.20 | ravioli | gluten leche huevo
        Con mantequilla de salvia.
    551 Ñoquis sorrentina | 12.20 | noquis | gluten leche
        Tomate, mozzarella y albahaca, al horno.
    552 Tortellini al brodo | 11.90 | sopa | gluten huevo leche apio
        En caldo de gallina. Solo en los meses fríos.
    `,
    {
      530: { options: [sauces] },
      532: pasta,
      533: pasta,
      534: pasta,
      537: pasta,
      552: { when: { since: day(30), until: day(120) } },
    },
  ),
  category(
    '7',
    'Risottos y segundos',
    `
    560 Risotto de setas | 13.90 | risotto | leche sulfitos
        Arroz carnaroli, boletus y parmesano.
    561 Risotto de marisco | 15.90 | risotto-marisco | crustaceos moluscos pescado
        Con azafrán y ralladura de limón.
    562 Milanesa de ternera | 14.90 | milanesa | gluten huevo leche
        Con espaguetis o patatas.
    563 Saltimbocca | 15.50 | pollo-brasa | leche sulfitos
        Ternera, jamón y salvia al vino blanco.
    564 Lubina al horno | 17.90 | salmon | pescado
        Con patata panadera y aceitunas.
    565 Pollo a la cazadora | 13.50 | albondigas | apio sulfitos
        Tomate, aceitunas y romero.
    566 Osobuco de domingo | 18.90 | albondigas | apio sulfitos
        Con risotto a la milanesa. Sábados y domingos.
    `,
    { 566: { when: { days: '0000011' } } },
  ),
  category(
    '12',
    'Postres',
    `
    570 Tiramisú | 6.20 | tiramisu | gluten huevo leche
        Mascarpone, café y cacao. Hecho cada mañana.
    571 Panna cotta | 5.50 | panna-cotta | leche
        Con coulis de frambuesa.
    572 Cannoli | 5.90 | cannoli | gluten leche nueces
        Rellenos de ricota y pistacho.
    573 Coulant de chocolate | 6.50 | brownie | gluten huevo leche
        Con helado de stracciatella.
    574 Tarta de limón | 5.80 | tarta-limon | gluten huevo leche
        Con merengue tostado.
    575 Helado artesano | 4.90 | helado-pistacho | leche
        Una, dos o tres bolas.
    576 Pizza de avellana y plátano | 7.90 | pizza-dulce | gluten leche nueces
        Para compartir.
    577 Affogato | 4.80 | helado | leche huevo
        Helado de vainilla ahogado en café.
    `,
    { 575: { isFamily: true, options: [gelati] }, 572: { notAt: ['UNI0301'] } },
  ),
  category(
    '20',
    'Menús',
    `
    580 Menú de mediodía | 12.90 | pasta-tomate | gluten leche
        Entrante, pizza o pasta, y postre o café. De lunes a viernes, de 12:00 a 16:00.
    581 Menú para dos | 32.00 | pizza-margarita | gluten leche
        Un antipasto, dos principales y un postre.
    582 Minestrone | 6.50 | sopa | apio
        Verduras y alubias.
    583 Crema de tomate asado | 6.50 | gazpacho | leche
        Con albahaca.
    `,
    {
      580: {
        when: { days: '1111100', from: '12:00:00', to: '16:00:00' },
        courses: [
          { name: 'Entrantes', dishes: '502 505' },
          { name: 'Entrantes', dishes: '582', week: 'A' },
          { name: 'Entrantes', dishes: '583', week: 'B' },
          { name: 'Principales', dishes: '510 515 532 534' },
          { name: 'Postre o café', dishes: '571 240 242' },
        ],
      },
      581: {
        courses: [
          { name: 'Antipasto', dishes: '590 502 509' },
          { name: 'Principales', dishes: '510 513 516 531 533' },
          { name: 'Postre', dishes: '570 571' },
        ],
      },
      582: { isHidden: true },
      583: { isHidden: true },
    },
  ),
  ...drinks(),
  coffees(),
];
