/*
 * Produces the seed menu of a Mexican restaurant. The same small groups are reached at different
 * depths: tacos ask for salsas and extras directly, the burrito gets to salsas through its
 * filling, and fajitas get to extras through the guacamole side. For that reason salsas and extras
 * must stay above the groups that read them during load. quentasMenu then ties everything together
 * by dish code, which appears in the text row, in the settings key and in the course strings, so
 * renumbering a dish means changing each place that names it.
 */
import { day } from '../../days';
import { type Category, category, extra, group } from './dishes';
import { coffees, drinks } from './drinks';

/**
 * At least one salsa is required and two are allowed, so a taco can't be ordered without any. All
 * four burrito fillings lead here as well, and a new salsa shows up in both places.
 */
const salsas = group('G1', 'Salsa', { kind: 'C', level: 2, min: 1, max: 2 }, [
  extra('901', 'Verde, suave'),
  extra('902', 'Roja, picante'),
  extra('903', 'Habanero, muy picante'),
]);

/**
 * Gluten comes in with the wheat tortilla alone: the row of 610 lists only sulphites, so the
 * choice decides. The 0 for 912 is written out because the allergen word is a later positional
 * argument.
 */
const tortillas = group('G2', 'Tortilla', { kind: 'C', level: 2, min: 1, max: 1 }, [
  extra('911', 'De maíz'),
  extra('912', 'De trigo', 0, 'gluten'),
]);

/**
 * Up to three of the four, or none. Guacamole costs 1.9 here as 921, while 933 is guacamole as a
 * fajita side at 0; the separate codes keep the two prices apart.
 */
const extras = group('G3', 'Añade', { kind: 'E', level: 2, min: 0, max: 3 }, [
  extra('921', 'Guacamole', 1.9),
  extra('922', 'Crema agria', 0.9, 'leche'),
  extra('923', 'Queso fundido', 1.2, 'leche'),
  extra('924', 'Jalapeños', 0.8),
]);

/**
 * Ends the choice when picked, as it carries no group of its own, unlike guacamole 933 beside it
 * in fajitaParts.
 */
const rice = extra('931', 'Arroz a la mexicana', 0, '', { picture: 'arroz' });
/**
 * Row 620 is priced 0, so the filling sets the price: 12.2 for beef, 9.9 for vegetables. Requiring
 * exactly one is what gives the burrito a price at all. Each filling then asks for one or two
 * salsas, but no extras are offered on this path.
 */
const fillings = group('G4', 'Relleno', { kind: 'P', level: 2, min: 1, max: 1 }, [
  extra('941', 'Pollo en tinga', 10.9, '', { picture: 'burrito', options: [salsas] }),
  extra('942', 'Ternera a la brasa', 12.2, '', { picture: 'burrito', options: [salsas] }),
  extra('943', 'Cochinita', 11.5, 'sulfitos', { picture: 'burrito', options: [salsas] }),
  extra('944', 'Verduras y frijoles', 9.9, '', { picture: 'burrito', options: [salsas] }),
]);

/**
 * Exactly two of the three sides, all at 0, so the pick itself doesn't alter the price. Rice with
 * beans finishes the step, while guacamole opens extras: adding sour cream there brings in 0.9.
 */
const fajitaParts = group('G5', 'Va con', { kind: 'C', level: 1, min: 2, max: 2 }, [
  rice,
  extra('932', 'Frijoles refritos', 0, '', { picture: 'frijoles' }),
  extra('933', 'Guacamole', 0, '', { picture: 'guacamole', options: [extras] }),
]);
/**
 * Both entries can be taken together, for 4.5 + 1.5 = 6.00 on top. The prawns add crustaceans,
 * which none of the fajita rows list.
 */
const fajitaExtras = group('G6', 'Más para tu sartén', { kind: 'E', level: 1, min: 0, max: 2 }, [
  extra('951', 'Gambas', 4.5, 'crustaceos', { picture: 'gambas' }),
  extra('952', 'Otras cuatro tortillas', 1.5, 'gluten'),
]);

/**
 * Tortilla and salsa must be answered, while extras may be left out. Dish 618 spreads this bundle
 * to add its weekend limit, so the object shared by the other tacos stays as it is.
 */
const tacos = { options: [tortillas, salsas, extras] };
/**
 * Used directly by 630, 632 and 633. Dish 631 takes a copy with a supplement of 4, and it is also
 * the one fajita dish named in courses of both set menus, 680 and 681.
 */
const fajitas = { options: [fajitaParts, fajitaExtras] };

/**
 * One flavour has to be chosen for dish 671, with no price difference between the three. It is
 * read only inside quentasMenu when that function runs, so its position among the other groups is
 * free.
 */
const margaritas = group('G7', 'Sabor', { kind: 'C', level: 2, min: 1, max: 1 }, [
  extra('961', 'Lima', 0, 'sulfitos', { picture: 'margarita' }),
  extra('962', 'Fresa', 0, 'sulfitos', { picture: 'margarita-fresa' }),
  extra('963', 'Mango', 0, 'sulfitos', { picture: 'margarita-mango' }),
]);

/**
 * Array(8).keys() gives 0 to 7, so the taco bundle covers 610 to 617, and 618 is set apart for its
 * weekend days. Dish 622 has hours but no days, so only the time of day is limited. In menu 680,
 * week A starts with 604, 605 or 682 and adds 683 to the mains. Week B swaps in 609 and has no
 * main of its own, leaving 610, 612, 624 and 631. Dish 609 is an ordinary one while 682 and 683
 * are isHidden, so being weekly doesn't imply being hidden.
 */
export const quentasMenu = (): Category[] => [
  category(
    '2',
    'Para picar',
    `
    600 Guacamole en molcajete | 9.50 | guacamole |
        Hecho al momento, con totopos.
    601 Nachos Quenta | 10.90 | nachos | leche
        Frijoles, queso fundido, pico de gallo y crema agria.
    602 Nachos con ternera | 12.90 | nachos | leche
        Con ternera deshilachada y jalapeños.
    603 Alitas al chipotle | 9.50 | alitas | mostaza
        Picantes y con salsa de queso.
    604 Elote asado | 6.20 | mazorca | leche huevo
        Con mayonesa, queso fresco y chile.
    605 Jalapeños rellenos | 7.90 | jalapenos | gluten leche
        De queso crema, con mermelada de tomate.
    606 Croquetas de cochinita | 8.50 | croquetas | gluten leche huevo
        Con cebolla encurtida.
    607 Patatas a la mexicana | 7.50 | patatas-queso | leche
        Con chorizo, queso y pico de gallo.
    608 Ceviche de corvina | 13.50 | ceviche | pescado
        Leche de tigre, boniato y maíz.
    609 Sopa de tortilla | 7.20 | sopa | leche
        Caldo de tomate y chile, con aguacate.
    `,
  ),
  category(
    '8',
    'Tacos',
    `
    610 Tacos de cochinita | 9.80 | tacos | sulfitos
        Tres tortillas de maíz y cebolla morada.
    611 Tacos al pastor | 9.90 | tacos-pastor |
        Cerdo adobado, piña y cilantro.
    612 Tacos de pollo en tinga | 9.20 | tacos | leche
        Pollo, tomate y chipotle.
    613 Tacos de ternera | 10.90 | tacos-pastor |
        Entraña a la brasa y salsa verde.
    614 Tacos de pescado | 10.90 | tacos-pescado | gluten pescado huevo
        Merluza rebozada, col y mayonesa de lima.
    615 Tacos de gambas | 11.90 | tacos-pescado | crustaceos
        Con mango y aguacate.
    616 Tacos de setas | 8.90 | tacos | leche
        Setas asadas y queso fresco.
    617 Tacos de carnitas | 9.90 | tacos-pastor |
        Cerdo confitado seis horas.
    618 Tacos de barbacoa dominical | 11.50 | tacos | sulfitos
        Cordero en hoja de plátano. Sábados y domingos.
    `,
    {
      ...Object.fromEntries([...Array(8).keys()].map(i => [610 + i, tacos])),
      618: { ...tacos, when: { days: '0000011' } },
    },
  ),
  category(
    '9',
    'Burritos y quesadillas',
    `
    620 Burrito a tu gusto | 0 | burrito | gluten leche
        Arroz, frijoles, queso y el relleno que elijas.
    621 Burrito bañado | 12.90 | enchiladas | gluten leche
        Con salsa roja y queso gratinado.
    622 Burrito de desayuno | 10.50 | burrito | gluten huevo leche
        Huevos, patata y chorizo. Hasta las 13:00.
    623 Quesadilla de queso | 7.90 | quesadilla | gluten leche
        Tres quesos y pico de gallo.
    624 Quesadilla de pollo | 9.50 | quesadilla | gluten leche
        Con pimiento asado.
    625 Quesadilla de setas y huitlacoche | 9.90 | quesadilla | gluten leche
        Con epazote.
    626 Gringa al pastor | 9.90 | quesadilla | gluten leche
        Cerdo adobado, queso y piña.
    627 Chimichanga | 11.90 | burrito | gluten leche
        Burrito frito, crujiente, con guacamole.
    628 Caja para llevar | 29.90 | tacos | gluten leche
        Doce tacos, nachos y dos salsas. Solo para llevar.
    `,
    {
      620: { options: [fillings] },
      622: { when: { from: '08:00:00', to: '13:00:00' } },
      628: { channel: 1 },
    },
  ),
  category(
    '10',
    'Fajitas y platos fuertes',
    `
    630 Fajitas de pollo | 14.90 | fajitas | gluten
        Servidas en sartén, con pimiento y cebolla.
    631 Fajitas de ternera | 16.90 | fajitas | gluten
        Con entraña marinada en lima.
    632 Fajitas mixtas | 16.50 | fajitas | gluten
        Pollo y ternera.
    633 Fajitas de verduras | 13.50 | fajitas | gluten
        Calabacín, champiñón y pimiento.
    634 Enchiladas verdes | 12.50 | enchiladas | leche
        Pollo, tomatillo y crema.
    635 Enchiladas rojas | 12.50 | enchiladas | leche
        Queso, cebolla y chile guajillo.
    636 Mole poblano | 15.90 | mole | sesamo cacahuete nueces
        Pollo con arroz. Receta de veinte ingredientes.
    637 Chili con carne | 11.50 | chili |
        Ternera, alubias rojas y arroz.
    638 Arrachera a la parrilla | 18.90 | entrecot |
        Con nopales y cebollitas.
    639 Costillas al tamarindo | 16.50 | costillas | soja
        Glaseadas y muy tiernas.
    640 Chiles en nogada | 14.90 | enchiladas | leche nueces
        Solo en otoño.
    `,
    {
      630: fajitas,
      631: { ...fajitas, supplement: 4 },
      632: fajitas,
      633: fajitas,
      640: { when: { since: day(-100), until: day(-10) } },
    },
  ),
  category(
    '11',
    'Ensaladas y cuencos',
    `
    650 Ensalada Quenta | 10.50 | ensalada-verde | leche
        Maíz, frijol negro, aguacate y tiras de tortilla.
    651 Cuenco de pollo | 11.90 | cuenco | leche
        Arroz, frijoles, maíz, pico de gallo y pollo.
    652 Cuenco vegetariano | 10.90 | cuenco |
        Con boniato asado y guacamole.
    653 Ensalada de mango y gamba | 12.50 | ensalada-salmon | crustaceos
        Con cacahuete tostado aparte.
    `,
  ),
  category(
    '12',
    'Postres',
    `
    660 Churros con cajeta | 5.90 | churros | gluten leche
        Con azúcar y canela.
    661 Tres leches | 5.90 | tarta-queso | gluten huevo leche
        Bizcocho empapado y nata.
    662 Flan de cajeta | 4.90 | flan | leche huevo
        Receta de la casa.
    663 Helado de maíz dulce | 4.90 | helado | leche
        Con palomitas caramelizadas.
    664 Brownie de chocolate y chile | 6.20 | brownie | gluten huevo leche
        Con un punto picante.
    665 Piña a la parrilla | 4.90 | fruta |
        Con lima y sorbete de coco.
    `,
    { 662: { notAt: ['UNI0401'] } },
  ),
  category(
    '13',
    'Margaritas',
    `
    670 Margarita | 6.90 | margarita | sulfitos
        Tequila, triple seco y lima, con sal en el borde.
    671 Margarita granizada | 7.20 | margarita-fresa | sulfitos
        De fresa o de mango.
    672 Margarita sin alcohol | 5.20 | margarita-mango |
        Lima, naranja y agave.
    673 Paloma | 7.20 | margarita-fresa | sulfitos
        Tequila y refresco de pomelo.
    674 Michelada | 4.90 | cerveza-tostada | gluten apio pescado
        Cerveza, lima y salsas.
    675 Agua de jamaica | 3.20 | te-frio |
        Flor de hibisco, muy fría.
    676 Horchata de arroz | 3.20 | batido | nueces
        Con canela.
    `,
    { 671: { isFamily: true, options: [margaritas] } },
  ),
  category(
    '20',
    'Menús',
    `
    680 Menú de mediodía | 12.50 | tacos | gluten leche
        Para picar, plato y bebida. De lunes a viernes, de 12:00 a 16:00.
    681 Fiesta para dos | 33.90 | fajitas | gluten leche
        Guacamole, fajitas y un postre.
    682 Sopa de frijoles | 6.00 | sopa |
        Con cilantro.
    683 Arroz con pollo | 9.00 | arroz |
        Con maíz y guisantes.
    `,
    {
      680: {
        when: { days: '1111100', from: '12:00:00', to: '16:00:00' },
        courses: [
          { name: 'Para picar', dishes: '604 605' },
          { name: 'Para picar', dishes: '682', week: 'A' },
          { name: 'Para picar', dishes: '609', week: 'B' },
          { name: 'Plato', dishes: '610 612 624 631' },
          { name: 'Plato', dishes: '683', week: 'A' },
          { name: 'Bebida', dishes: '210 211 222' },
        ],
      },
      681: {
        courses: [
          { name: 'Para compartir', dishes: '600 601' },
          { name: 'Fajitas', dishes: '630 633 631' },
          { name: 'Postre', dishes: '660 662' },
        ],
      },
      682: { isHidden: true },
      683: { isHidden: true },
    },
  ),
  ...drinks(),
  coffees(),
];
