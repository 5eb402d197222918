import { clock } from '@/core/clock';
import { DAY } from '@/core/dates/madridClock';
import {
  DATA_PRICES,
  getAsync,
  load,
  MENU_DATA,
  MENU_DATA_UPDATE,
  removeAsync,
  save,
  storeAsync,
} from '@/core/storage';
import { isEqual } from '@/core/store';

import type { BrandLists, MenuLists, RestaurantLists } from './lists';
import type { MenuRequest } from './model';

const MOST_PARTS = 8;
const LONGEST = 7 * DAY;

type Moments = Record<string, number>;

const brandPart = ({ brand }: MenuRequest) => `${MENU_DATA}_${brand}`;
const restaurantPart = ({ brand, restaurant }: MenuRequest) =>
  `${DATA_PRICES}_${restaurant}_${brand}`;

/** What the device is known to hold, by name: that isn't stored again. */
const stored = new Map<string, unknown>();

/**
 * What a menu that was seen before is made of. The lists are kept, not the menu: what they hold for
 * this day and hour is worked out when it is shown.
 */
export async function keptLists(request: MenuRequest): Promise<MenuLists | undefined> {
  const moments = (await load<Moments>(MENU_DATA_UPDATE)) ?? {};
  const read = async <Part>(name: string) => {
    const age = clock.now().getTime() - (moments[name] ?? 0);
    if (age >= LONGEST) return null;
    const part = await getAsync<Part>(name).catch(() => null);
    stored.set(name, part);
    return part;
  };
  const restaurant = request.restaurant && (await read<RestaurantLists>(restaurantPart(request)));
  if (restaurant === null) return undefined;
  const lists = await read<BrandLists>(brandPart(request));
  return lists ? { ...lists, ...(restaurant && { restaurant }) } : undefined;
}

let writing = Promise.resolve();
/** One after the other, so that each knows what the last one kept. */
const inTurn = (write: () => Promise<void>) => (writing = writing.then(write));

async function forget(names: string[]) {
  for (const name of names) stored.delete(name);
  // A part that can't be removed now is written over later.
  await Promise.all(names.map(name => removeAsync(name).catch(() => undefined)));
}

/** Keeps the lists in place of the oldest ones. */
export const keepLists = (request: MenuRequest, { restaurant, ...lists }: MenuLists) =>
  inTurn(async () => {
    const held = (await load<Moments>(MENU_DATA_UPDATE)) ?? {};
    const now = clock.now().getTime();
    const parts = new Map<string, unknown>([[brandPart(request), lists]]);
    if (restaurant) parts.set(restaurantPart(request), restaurant);
    try {
      for (const [name, part] of parts) {
        if (isEqual(stored.get(name), part)) continue;
        await storeAsync(name, part);
        stored.set(name, part);
      }
      const names = Object.keys(held)
        .filter(name => !parts.has(name))
        .sort((one, other) => (held[other] ?? 0) - (held[one] ?? 0));
      const room = MOST_PARTS - parts.size;
      await forget(names.slice(room));
      await save(
        MENU_DATA_UPDATE,
        Object.fromEntries([
          ...[...parts.keys()].map(name => [name, now]),
          ...names.slice(0, room).map(name => [name, held[name]]),
        ]),
      );
    } catch {
      // The device has no room for so much.
      await forget([...Object.keys(held), ...parts.keys()]);
      await save(MENU_DATA_UPDATE, {});
    }
  });

/** Forgets every menu that is kept on the device. */
export const clearMenuData = () =>
  inTurn(async () => {
    await forget(Object.keys((await load<Moments>(MENU_DATA_UPDATE)) ?? {}));
    await save(MENU_DATA_UPDATE, {});
  });
