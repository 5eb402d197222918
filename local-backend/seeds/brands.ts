/** A brand of the group. Pictures are paths on this server. */
export type Brand = {
  /**
   * Not derivable from `machine_name`: 'marca-quentas' goes with 'dizerev'.
   */
  id: string;
  title: string;
  /**
   * Ends the names of the per-brand settings in content.ts, such as `pedido_minimo_kiro` and
   * `costo_envio_dizerev`, so a rename here has to be made there too.
   */
  machine_name: string;
  /**
   * HTML in two forms: the text of 'dorrels' has its tags escaped as entities (`&lt;p&gt;`), the
   * other three carry plain tags.
   */
  description: string;
  secundary_text: string;
  /**
   * A number kept as text. Compared as strings, '10' would come before '2', so sorting needs the
   * numeric value.
   */
  position: string;
  /**
   * The picture of the restaurant comes first, then any dishes. The list may hold a single
   * picture, as for 'dizerev'.
   */
  pictures: string[];
};

/**
 * `dish('costillas')` gives '/images/dishes/detalle/costillas.jpg'; the name goes in without
 * folder or extension.
 */
const dish = (name: string) => `/images/dishes/detalle/${name}.jpg`;
const place = (name: string) => `/images/restaurants/${name}.jpg`;

/**
 * Builds new objects on each call, so a caller may change its list without altering what the next
 * call returns.
 */
export const seedBrands = (): Brand[] => [
  {
    id: 'marca-kiro',
    title: 'Kiro',
    machine_name: 'kiro',
    secundary_text: '<p>Brasa, hamburguesas y mesas largas.</p>',
    description:
      '<p>Kiro nació en 1994 alrededor de una parrilla y un puñado de amigos. Treinta años después seguimos encendiendo la brasa cada mañana.</p><p>Nuestra carne madura veintiún días, el pan llega recién hecho y las costillas pasan doce horas al horno antes de tocar el fuego.</p><p>Ven con hambre y con tiempo: las mesas son grandes y aquí nadie tiene prisa.</p>',
    position: '1',
    pictures: [place('kiro-sala'), dish('costillas'), dish('hamburguesa-bacon')],
  },
  {
    id: 'marca-dorrels',
    title: 'Dorrel&#039;s Sandera',
    machine_name: 'dorrels',
    secundary_text: '<p>Del primer café a la última tostada.</p>',
    description:
      '&lt;p&gt;Desayunos que se alargan, comidas rápidas que no lo parecen y meriendas de las de antes. Dorrel&#039;s Sandera abre temprano para que el día empiece bien.&lt;/p&gt;&lt;p&gt;Tostamos nuestro café en Valencia y horneamos la bollería en cada local. Y junto al mar, &lt;b&gt;Mareval&lt;/b&gt; sirve los arroces de la casa.&lt;/p&gt;',
    position: '2',
    pictures: [place('dorrels-sala'), dish('cafe-leche'), place('mareval-terraza')],
  },
  {
    id: 'marca-pellini',
    title: 'Pellini',
    machine_name: 'pellini',
    secundary_text: '<p>Pasta fresca y horno de piedra.</p>',
    description:
      '<p>En Pellini la masa reposa cuarenta y ocho horas y la pasta se hace a la vista de todos.</p><p>Cocinamos recetas del norte y del sur de Italia, con harina de molino, tomate de temporada y quesos que elegimos uno a uno.</p>',
    position: '3',
    pictures: [place('pellini-sala'), dish('pizza-margarita')],
  },
  {
    id: 'marca-quentas',
    title: 'Zelt Quenta&#039;s',
    machine_name: 'dizerev',
    secundary_text: '<p>Tacos, lima y sobremesa.</p>',
    description:
      '<p>Zelt Quenta’s es una cantina para compartir: tortillas de maíz hechas al momento, guacamole en mortero y salsas para todos los valientes.</p><p>Los jueves hay música en directo y las margaritas llegan en jarra.</p>',
    position: '10',
    pictures: [place('quentas-sala')],
  },
];
