import { config } from '@/core/config';
import { asRecord, HttpService, TokenType } from '@/core/http';
import { FlowType } from '@/core/ordering/flowType';

/** What a restaurant sells to take away, or delivers. */
export interface StoreMenu {
  items?: Record<string, unknown>;
}

const channels = {
  [FlowType.EMPTY]: '',
  [FlowType.TAKE_AWAY]: 'Take_Away',
  [FlowType.DELIVERY]: 'Delivery',
};

export class MenuTADService extends HttpService {
  constructor() {
    super(TokenType.ZORVO, `${config('MW_MENU_BASE_URL')}/menu`);
  }

  async getMenuByStoreId(storeId: string, channel: FlowType, signal?: AbortSignal) {
    const path = `/store/${encodeURIComponent(storeId)}/channel/${channels[channel]}`;
    return asRecord<StoreMenu>((await this.get(path, { signal })).data);
  }
}

declare module '@/core/store' {
  interface Services {
    storeMenus: MenuTADService;
  }
}
