/*
 * Builds an HTML page for each brand that lists its dishes with their allergens. A request names a
 * brand, whose guide gives the colour and one or more menus; each menu becomes a heading, a
 * section for each category and a last section for everything that can be chosen along with the
 * dishes. The pages are put together anew on each request, and no token is asked for.
 */
import { type Service } from '../backend';
import { Refusal } from '../refusal';
import { ALLERGENS, type Category, type Dish } from '../seeds/menus/dishes';
import { dorrelsMenu, marevalMenu } from '../seeds/menus/dorrels';
import { kiroMenu } from '../seeds/menus/kiro';
import { pelliniMenu } from '../seeds/menus/pellini';
import { quentasMenu } from '../seeds/menus/quentas';

/**
 * The menus are functions, called while the page is built; their keys serve as headings and in the
 * page title.
 */
type Guide = { color: string; menus: Record<string, () => Category[]> };

const GUIDES: Record<string, Guide> = {
  kiro: { color: '#da002d', menus: { Kiro: kiroMenu } },
  pellini: { color: '#00553e', menus: { Pellini: pelliniMenu } },
  quentas: { color: '#e31837', menus: { 'Zelt Quenta': quentasMenu } },
  dorrels: {
    color: '#171847',
    menus: { "Dorrel's Sandera": dorrelsMenu, Mareval: marevalMenu },
  },
};

/**
 * Collects the dishes behind all option groups, then the options of those, down to dishes without
 * any. A dish must not lead back to itself, or this would not end.
 */
const optionsOf = (dishes: Dish[]): Dish[] =>
  dishes.flatMap(({ options = [] }) => {
    const chosen = options.flatMap(group => group.options.map(({ dish }) => dish));
    return [...chosen, ...optionsOf(chosen)];
  });

function section(title: string, dishes: Dish[]): string {
  const items = dishes.map(({ name, allergens }) => {
    const named = allergens.map(allergen => ALLERGENS[allergen]).join(', ');
    return `<dt>${name}</dt><dd>${named || 'Sin alérgenos de declaración obligatoria'}</dd>`;
  });
  return `<h3>${title}</h3><dl>${items.join('')}</dl>`;
}

function menuPart(title: string, categories: Category[]): string {
  const options = optionsOf(categories.flatMap(({ dishes }) => dishes));
  // One extra can belong to many dishes, so it is listed once by its id: ids 7, 8, 7 leave 7 and
  // 8, with the data of the later 7.
  const extras = [...new Map(options.map(option => [option.id, option])).values()];
  return [
    `<h2>${title}</h2>`,
    ...categories.map(({ name, dishes }) => section(name, dishes)),
    section('Guarniciones, salsas y extras', extras),
  ].join('\n');
}

const page = ({ color, menus }: Guide) => `<!doctype html>
<html lang="es">
<meta charset="utf-8">
<meta name="viewport" content="width=device-width">
<title>Alérgenos · ${Object.keys(menus).join(' y ')}</title>
<style>
  body { color: #171717; font: 16px/1.5 system-ui, sans-serif; margin: 0 auto; max-width: 640px; padding: 16px }
  h1, h2 { color: ${color}; line-height: 1.2 }
  h3 { border-bottom: 2px solid ${color}; margin: 32px 0 0; padding-bottom: 4px }
  dl { margin: 0 }
  dt { font-weight: bold; padding-top: 12px }
  dd { border-bottom: 1px solid #dfdfdf; color: #434343; margin: 0; padding-bottom: 12px }
</style>
<h1>Alérgenos de nuestra carta</h1>
<p>En las cocinas se trabaja con todos los ingredientes, así que puede haber trazas. Si tienes una alergia, avisa a quien te atienda.</p>
${Object.entries(menus)
  .map(([title, menu]) => menuPart(title, menu()))
  .join('\n')}
</html>`;

/** What each brand's dishes contain; public pages. */
export const allergens: Service = app => {
  const guideOf = (brand = '') => {
    // The own-key check keeps inherited names such as "toString" from passing as a brand; they get
    // the 404 too.
    const guide = Object.hasOwn(GUIDES, brand) && GUIDES[brand];
    if (!guide) throw new Refusal(404, 'There is no such brand');
    return page(guide);
  };
  app.get<{ Querystring: { brand?: string } }>('/index.html', async ({ query }, reply) =>
    reply.type('text/html; charset=utf-8').send(guideOf(query.brand)),
  );
  app.get('/dorrels/', async (_, reply) =>
    reply.type('text/html; charset=utf-8').send(guideOf('dorrels')),
  );
};
