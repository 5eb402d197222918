import { filterValidDate } from '@/core/basket';
import { clock } from '@/core/clock';
import { config } from '@/core/config';
import { DATE_FORMAT, inMadrid } from '@/core/dates';
import {
  asSent,
  flag,
  HttpService,
  list,
  number,
  readAs,
  type ReadBy,
  record,
  table,
  text,
  TokenType,
} from '@/core/http';
import { nextOf } from '@/core/dates/madridClock';
import { FlowType } from '@/core/ordering/flowType';

const translated = record({ translations: record({ es: text }) });

/** A product, or something that can be chosen with one. */
const storeMenuItem = record(
  {
    id: text,
    title: translated,
    description: translated,
    short_description: translated,
    /** In cents. */
    price: number,
    /** File name at the brand's site of pictures. */
    image_url: text,
    /** A `TypeItem`. */
    modifier_type: text,
    modifier_group_ids: list(text),
    dish_info: record({ alcoholic: flag }),
    visibility_info: record({ start_time: text, end_time: text }),
    /** These two go to the point of sale as they are. */
    type: text,
    tax_1: asSent,
  },
  'id',
);
export type StoreMenuItem = ReadBy<typeof storeMenuItem>;

const storeModifierGroup = record({
  title: translated,
  quantity: record({ min_permitted: number, max_permitted: number }),
  modifier_options: list(record({ id: text, selected: flag, type_item: text }, 'id')),
});
export type StoreModifierGroup = ReadBy<typeof storeModifierGroup>;

const storeCategory = record(
  {
    id: text,
    root: flag,
    title: translated,
    entities: table(record({ id: text, type: text }, 'id', 'type')),
  },
  'id',
);
export type StoreCategory = ReadBy<typeof storeCategory>;

/** What a restaurant sells to take away, or delivers. */
const storeMenu = record({
  items: table(storeMenuItem),
  menus: table(record({ categories: table(storeCategory) })),
  modifier_groups: table(storeModifierGroup),
  /** Ids of its price lists. The spelling is the service's. */
  restaurant: record({ id: text, delivery_price_id: text, takea_away_price_id: text }, 'id'),
  /** By the restaurant's id. */
  tables: table(record({ id: text }, 'id')),
});
export type StoreMenu = ReadBy<typeof storeMenu> & {
  /** When something else is sold, in milliseconds. */
  until?: number;
};

const channels = {
  [FlowType.EMPTY]: '',
  [FlowType.TAKE_AWAY]: 'Take_Away',
  [FlowType.DELIVERY]: 'Delivery',
};

/** Leaves out what isn't sold at this hour. */
function withTodaysItems({ items = {}, ...menu }: StoreMenu): StoreMenu {
  const now = clock.now();
  const today = inMadrid(now).format(DATE_FORMAT['DD/MM/YYYY']);
  const sold = Object.entries(items).filter(([, item]) => filterValidDate(item, now, today));
  const times = Object.values(items).flatMap(({ visibility_info: hours }) => [
    ...(hours?.start_time ? [hours.start_time] : []),
    ...(hours?.end_time ? [hours.end_time] : []),
  ]);
  return { ...menu, items: Object.fromEntries(sold), until: nextOf(times, now) };
}

export class MenuTADService extends HttpService {
  constructor() {
    super(TokenType.ZORVO, `${config('MW_MENU_BASE_URL')}/menu`);
  }

  async getMenuByStoreId(storeId: string, channel: FlowType, signal?: AbortSignal) {
    const path = `/store/${encodeURIComponent(storeId)}/channel/${channels[channel]}`;
    return withTodaysItems(readAs(storeMenu, (await this.get(path, { signal })).data));
  }

  /** All that a brand sells, at whichever hour. */
  async getMenuByBrandId(brandId: string, channel: FlowType, signal?: AbortSignal) {
    const path = `/brand/${encodeURIComponent(brandId)}/channel/${channels[channel]}`;
    return readAs(storeMenu, (await this.get(path, { signal })).data);
  }
}

declare module '@/core/store' {
  interface Services {
    storeMenus: MenuTADService;
  }
}
