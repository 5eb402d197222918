import { clock } from '@/core/clock';
import { isEqual, type Services, servicesOfStore } from '@/core/store';

import { buildMenu } from './assembly';
import { changesAt } from './assembly/validity';
import { keepLists, keptLists } from './kept';
import { type MenuLists, readLists } from './lists';
import type { MenuData, MenuRequest } from './model';
import { urlByBrand } from './pictures';
import { inSteps } from './steps';

const MOST = 4;

type Made = Map<string, { lists: MenuLists; menu: MenuData }>;

/** The last menus that each store was given, with what they are made of. */
const madeFor = new WeakMap<Services, Made>();

const nameOf = ({ brand, restaurant }: MenuRequest) => `${brand} ${restaurant}`;
const lastMade = (services: Services, request: MenuRequest) =>
  madeFor.get(servicesOfStore(services))?.get(nameOf(request));

/** The lists that the phone has of a menu that was seen before. */
export const listsAtHand = async (services: Services, request: MenuRequest) =>
  lastMade(services, request)?.lists ?? keptLists(request);

/** Puts a menu together, unless the last one is made of the same lists and its hours still hold. */
export async function menuOf(
  services: Services,
  request: MenuRequest,
  lists: MenuLists,
  readOn: string,
): Promise<MenuData> {
  const now = clock.now();
  const last = lastMade(services, request);
  const isCurrent = last?.lists === lists && now.getTime() < (last.menu.until ?? 0);
  if (isCurrent && (last.menu.restaurant?.consultinOn ?? readOn) === readOn) return last.menu;

  const made = isCurrent
    ? last.menu
    : await inSteps(buildMenu(request, lists, now, urlByBrand(request.brand)));
  const restaurant = made.restaurant && { ...made.restaurant, consultinOn: readOn };
  // The store would take its time to freeze every dish.
  const menu = Object.freeze({ ...made, restaurant, until: changesAt(lists.groups, now) });
  keep(services, request, { lists, menu });
  return menu;
}

function keep(
  services: Services,
  request: MenuRequest,
  last: { lists: MenuLists; menu: MenuData },
) {
  const store = servicesOfStore(services);
  const others = [...(madeFor.get(store) ?? [])].filter(([name]) => name !== nameOf(request));
  madeFor.set(store, new Map([[nameOf(request), last], ...others.slice(0, MOST - 1)]));
}

/** Asks the menu service. */
export async function readMenu(
  services: Services,
  request: MenuRequest,
  readOn: string,
  signal: AbortSignal,
) {
  const read = await readLists(services.menus, request, signal);
  const before = lastMade(services, request)?.lists;
  const lists = isEqual(before, read) ? before! : read;
  void keepLists(request, lists);
  return menuOf(services, request, lists, readOn);
}
