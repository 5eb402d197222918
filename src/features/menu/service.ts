import { config } from '@/core/config';
import { asList, HttpService, TokenType } from '@/core/http';

import type { MenuRestaurantRow } from './model';

/** The menus' raw lists. */
export class MenusService extends HttpService {
  constructor() {
    super(TokenType.ZORVO, config('MENU_BASE_URL'));
  }

  getGroups = (brand: string, signal?: AbortSignal) =>
    this.list(`/getrestaurantgroups/${brand}`, signal);

  getRestaurants = (brand: string, signal?: AbortSignal) =>
    this.list<MenuRestaurantRow>(`/getrestaurants/${brand}`, signal);

  private async list<Row>(path: string, signal?: AbortSignal): Promise<Row[]> {
    return asList((await this.get(path, { signal })).data);
  }
}

declare module '@/core/store' {
  interface Services {
    menus: MenusService;
  }
}
