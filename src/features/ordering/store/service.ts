import { filterValidDate } from '@/core/basket';
import { clock } from '@/core/clock';
import { config } from '@/core/config';
import { DATE_FORMAT, inMadrid } from '@/core/dates';
import { asRecord, HttpService, TokenType } from '@/core/http';
import { FlowType } from '@/core/ordering/flowType';

type Translated = { translations?: { es?: string } };

/** A product, or something that can be chosen with one. */
export interface StoreMenuItem {
  id: string;
  title?: Translated;
  description?: Translated;
  short_description?: Translated;
  /** In cents. */
  price?: number;
  /** File name at the brand's site of pictures. */
  image_url?: string;
  /** A `TypeItem`. */
  modifier_type?: string;
  modifier_group_ids?: string[];
  dish_info?: { alcoholic?: boolean };
  visibility_info?: { start_time?: string; end_time?: string };
  /** These two go to the point of sale as they are. */
  type?: string;
  tax_1?: string | number;
}

export interface StoreModifierGroup {
  title?: Translated;
  quantity?: { min_permitted?: number; max_permitted?: number };
  modifier_options?: { id: string; selected?: boolean; type_item?: string }[];
}

export interface StoreCategory {
  id: string;
  root?: boolean;
  title?: Translated;
  entities?: Record<string, { id: string; type: string }>;
}

/** What a restaurant sells to take away, or delivers. */
export interface StoreMenu {
  items?: Record<string, StoreMenuItem>;
  menus?: Record<string, { categories?: Record<string, StoreCategory> }>;
  modifier_groups?: Record<string, StoreModifierGroup>;
  /** Ids of its price lists. The spelling is the service's. */
  restaurant?: { id: string; delivery_price_id?: string; takea_away_price_id?: string };
  /** By the restaurant's id. */
  tables?: Record<string, { id: string } | undefined>;
}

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
  return { ...menu, items: Object.fromEntries(sold) };
}

export class MenuTADService extends HttpService {
  constructor() {
    super(TokenType.ZORVO, `${config('MW_MENU_BASE_URL')}/menu`);
  }

  async getMenuByStoreId(storeId: string, channel: FlowType, signal?: AbortSignal) {
    const path = `/store/${encodeURIComponent(storeId)}/channel/${channels[channel]}`;
    return withTodaysItems(asRecord<StoreMenu>((await this.get(path, { signal })).data));
  }
}

declare module '@/core/store' {
  interface Services {
    storeMenus: MenuTADService;
  }
}
