// How long a menu takes to assemble, and the longest time for which that holds the interface up:
// `npx tsx scripts/menuBenchmark.ts`
import { setFlagsFromString } from 'node:v8';

import { buildMenu } from '@/features/menu/assembly';
import type { MenuLists } from '@/features/menu/lists';
import { menuRow } from '@/testing/menuRow';

// Room for a whole run: how busy the machine is with collecting garbage would blur the comparison.
setFlagsFromString('--max-semi-space-size=128');
// Equal to the maximum, which leaves the young generation no range to grow through while the runs
// are timed.
setFlagsFromString('--min-semi-space-size=128');

/**
 * Fixed, so that the result does not hang on the day of the run. It lies after both dates of the
 * prices in listsOf(), 01/01/2023 and 01/01/2024.
 */
const NOW = new Date('2024-05-15T13:00:00Z');
const CHANNELS = [0, 2];
const OPTIONS = 8;

const range = <Item>(length: number, make: (index: number) => Item) =>
  Array.from({ length }, (_, i) => make(i));

/** A restaurant's menu of so many dishes, each with two of its groups of options, and of set menus. */
function listsOf(dishes: number): MenuLists {
  // Both must come out whole, since they serve as list lengths and as divisors: 1000 dishes give
  // 250 extras and 100 kinds. With 1010 dishes there would be 252.5 extras, and options would
  // point to ids such as x0.5 that no product has.
  const extras = dishes / 4;
  const kinds = dishes / 10;
  const text = (words: string) => ({ es: words });
  const product = (IdProducto: string, Calificadores: object[] = []) => ({
    IdProducto,
    DesProducto: text(`Plato ${IdProducto}`),
    DesCorta: text(`Plato ${IdProducto}`),
    Observaciones: text('Con tomate, queso curado y albahaca fresca'),
    DesFamilia: 'Platos',
    TipoProducto: 'P',
    Canal: 0,
    Imagen: `${IdProducto}.png`,
    Calificadores: Calificadores as never[],
    TiendasExcluidas: [],
  });
  // Kinds start three extras apart and so overlap: kind 0 offers x0 to x7, kind 1 x3 to x10, and
  // the remainder wraps the last ones round to the first. The parity of the place deals the eight
  // options out to two groups, g1-0 and g1-1 for kind 1.
  const option = (kind: number, place: number) => ({
    IdCalificativo: `x${(kind * 3 + place) % extras}`,
    IdGrupo: `g${kind}-${place % 2}`,
    DesCalificativo: text(`Extra ${place}`),
    DesGrupo: text('Extras'),
    TipoCalificativo: 'E',
    PVPIncremento: 0.5,
    Canal: 0,
  });
  // Called for the groups and again for the products, so the ids in both lists agree. With 100
  // kinds, d7 and d107 both offer the options of kind 7.
  const optionsOf = (kind: number) => range(OPTIONS, place => option(kind, place));
  // Dishes fill categories 0 to 17 in turn and set menus 18 and 19, which together are the 20
  // categories below.
  const setMenus = range(kinds, index => index);
  const ids = [...range(dishes, id => `d${id}`), ...range(extras, id => `x${id}`)];

  return {
    categories: range(20, id => ({ id: `${id}`, name: `Categoría ${id}` })),
    groups: [
      ...range(dishes, id => menuRow(`${id % 18}`, `d${id}`)),
      ...range(kinds, optionsOf).flatMap(options =>
        options.map(({ IdCalificativo, IdGrupo }) =>
          menuRow(IdGrupo, IdCalificativo, { Nivel: 2 }),
        ),
      ),
      ...setMenus.map(id => menuRow(`${18 + (id % 2)}`, `m${id}`, { EsMenu: '1' })),
    ],
    products: [
      ...range(dishes, id => product(`d${id}`, optionsOf(id % kinds))),
      ...range(extras, id => product(`x${id}`)),
      ...setMenus.map(id => product(`m${id}`)),
    ],
    definitions: setMenus.map(id => ({
      IdProducto: `m${id}`,
      Componentes: range(8, part => ({
        IdProducto: `d${(id * 8 + part) % dishes}`,
        Secuencia: '',
        GuiaMenu: text(part < 4 ? 'Primeros' : 'Segundos'),
      })),
    })),
    restaurant: {
      prices: ids.flatMap(IdArticulo => [
        { IdArticulo, PVP: 9.5, FechaVigor: '01/01/2023' },
        { IdArticulo, PVP: 9.9, FechaVigor: '01/01/2024' },
      ]),
    },
  };
}

function measure(dishes: number) {
  const lists = listsOf(dishes);
  // The lists are built once, outside the timed part, and shared by all 30 runs; the request and
  // the work itself are new each time.
  const runs = range(30, () => {
    const request = {
      brand: 'KR',
      restaurant: 'UNI0101',
      groupsChannel: CHANNELS,
      productsChannel: CHANNELS,
      menuChannel: CHANNELS,
    };
    const work = buildMenu(request, lists, NOW);
    let total = 0;
    let longest = 0;
    // Each next() carries the work on to its next pause, and nothing else could run during that
    // stretch. Steps of 2, 5 and 1 ms make a total of 8 and a longest of 5; the call that reports
    // the end counts as well.
    for (let isDone = false; !isDone;) {
      const start = performance.now();
      isDone = !!work.next().done;
      const step = performance.now() - start;
      total += step;
      longest = Math.max(longest, step);
    }
    return { total, longest };
  });
  // Disturbances only ever add time, so the least of the runs is the nearest to the work's own
  // cost. Total and longest step are reduced separately and may stem from different runs.
  const least = (times: number[]) => Math.min(...times).toFixed(1);
  return {
    dishes,
    'whole menu (ms)': least(runs.map(({ total }) => total)),
    'longest step (ms)': least(runs.map(({ longest }) => longest)),
  };
}

// Four times the dishes show how the cost grows: a whole menu that takes about four times as long
// grows in proportion.
console.table([1000, 4000].map(measure));
