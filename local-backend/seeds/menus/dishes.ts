export const ALLERGENS = {
  gluten: 'Gluten',
  crustaceos: 'Crustáceos',
  huevo: 'Huevo',
  pescado: 'Pescado',
  cacahuete: 'Cacahuete',
  soja: 'Soja',
  leche: 'Leche',
  nueces: 'Frutos de cáscara',
  apio: 'Apio',
  mostaza: 'Mostaza',
  sesamo: 'Sésamo',
  sulfitos: 'Sulfitos',
  altramuz: 'Altramuces',
  moluscos: 'Moluscos',
};

export type Allergen = keyof typeof ALLERGENS;

/** Where something is sold: at the table, to take away and deliver, or both. */
export type Channel = 0 | 1 | 2;

export type When = {
  /** Monday first, "1" on the days it is served. */
  days?: string;
  /** Hours of the day, "12:00:00". */
  from?: string;
  to?: string;
  /** First and last day, "YYYY-MM-DD". */
  since?: string;
  until?: string;
};

type More = {
  /** What can be chosen with it. */
  options?: OptionGroup[];
  /** Makes it a set menu. */
  courses?: Course[];
  when?: When;
  /** Codes of the restaurants that don't serve it. */
  notAt?: string[];
  channel?: Channel;
  /** Its price on top of a set menu's. */
  supplement?: number;
  /** Lists its options on a page of their own. */
  isFamily?: boolean;
  /** Served inside set menus only. */
  isHidden?: boolean;
};

/** Anything with a price: dishes, drinks, set menus, and what is chosen with them. */
export type Dish = More & {
  id: string;
  name: string;
  description: string;
  /** Euros; 0 where only its options cost something. */
  price: number;
  /** File name without its ending. */
  picture: string;
  allergens: Allergen[];
};

/** How an option is priced: its own price, that on top of the dish's, or the supplement alone. */
export type OptionKind = 'P' | 'E' | 'S' | 'G' | 'C';

export type OptionGroup = {
  id: string;
  name: string;
  kind: OptionKind;
  /** 1 for what the dish consists of, 2 for what is added. */
  level: 1 | 2;
  min: number;
  max: number;
  options: { dish: Dish; supplement: number }[];
};

export type Course = {
  name: string;
  /** Ids, one blank between them. */
  dishes: string;
  /** How many of them; one by default. */
  choose?: number;
  /** "A" for even weeks, "B" for odd ones. */
  week?: 'A' | 'B';
};

export type Category = {
  id: string;
  name: string;
  dishes: Dish[];
  /** Holds a family's single products. */
  isSubgroup?: boolean;
};

/** The point of sale's articles that stand for a discount: no line of an order may be one of them. */
export const DISCOUNT_ARTICLES = ['400', '500', '900'];

const LINE = /^(\d+) +(.+?) \| ([\d.]+) \| (\S+) \| ?(.*)$/;

function allergensIn(words: string): Allergen[] {
  const allergens = words.split(' ').filter(Boolean) as Allergen[];
  const unknown = allergens.find(allergen => !(allergen in ALLERGENS));
  if (unknown) throw new Error(`There is no allergen "${unknown}"`);
  return allergens;
}

/**
 * Reads two lines for each dish: "id name | price | picture | allergens", with "-" for no picture,
 * then its description. `more` adds by id what few dishes have.
 */
export function category(
  id: string,
  name: string,
  table: string,
  more: Record<string, More> = {},
): Category {
  const lines = table.split('\n').flatMap(line => line.trim() || []);
  const dishes = lines.flatMap((line, i): Dish[] => {
    if (i % 2) return [];
    const [, dishId = '', title = '', price, picture = '', allergens = ''] = LINE.exec(line) ?? [];
    if (!dishId) throw new Error(`This is no dish: ${line}`);
    if (DISCOUNT_ARTICLES.includes(dishId)) throw new Error(`This stands for a discount: ${line}`);
    return [
      {
        id: dishId,
        name: title,
        description: lines[i + 1] ?? '',
        price: Number(price),
        picture: picture === '-' ? '' : picture,
        allergens: allergensIn(allergens),
        ...more[dishId],
      },
    ];
  });
  const unused = Object.keys(more).find(key => !dishes.some(dish => dish.id === key));
  if (unused) throw new Error(`${name} has no dish ${unused}`);
  return { id, name, dishes };
}

/** Something to choose with a dish. */
export const extra = (
  id: string,
  name: string,
  price = 0,
  allergens = '',
  more: Partial<Dish> = {},
): Dish => ({
  id,
  name,
  price,
  description: '',
  picture: '',
  allergens: allergensIn(allergens),
  ...more,
});

/** A pair adds a supplement to the option's price. */
export const group = (
  id: string,
  name: string,
  rules: Pick<OptionGroup, 'kind' | 'level' | 'min' | 'max'>,
  options: (Dish | [Dish, number])[],
): OptionGroup => ({
  id,
  name,
  ...rules,
  options: options.map(option =>
    Array.isArray(option)
      ? { dish: option[0], supplement: option[1] }
      : { dish: option, supplement: 0 },
  ),
});
