import { config } from '@/core/config';
import { asList, asRecord, HttpService, TokenType } from '@/core/http';

import type { RestaurantRecord } from '../restaurants';
import {
  type MenuCategoryRow,
  type MenuDefinitionRow,
  type MenuGroupRow,
  type MenuTariff,
  payloadCleanup,
} from './lists';
import type { MenuProduct, MenuRestaurantRow } from './model';

/** The lists that menus are made of, by business line, and the restaurants that they are for. */
export class MenusService extends HttpService {
  constructor() {
    super(TokenType.ZORVO, config('MENU_BASE_URL'));
  }

  getCategories = async (brand: string, signal?: AbortSignal) =>
    asList<MenuCategoryRow>(await this.read(`/cms/getcategoriesweights/${brand}`, signal));

  getGroups = async (brand: string, signal?: AbortSignal) =>
    asList<MenuGroupRow>(await this.read(`/getrestaurantgroups/${brand}`, signal));

  getProducts = async (brand: string, signal?: AbortSignal) =>
    asList<MenuProduct>(await this.read(`/getrestaurantproducts/${brand}`, signal));

  /** What the set menus consist of. A brand without any answers an error. */
  async getMenus(brand: string, signal?: AbortSignal): Promise<MenuDefinitionRow[]> {
    const body = await this.read(`/getrestaurantmenus/${brand}`, signal);
    return (body as { error?: unknown }).error === true ? [] : asList(body);
  }

  /** Nothing for a line whose restaurants the menu service doesn't know. */
  async getRestaurants(brand: string, signal?: AbortSignal) {
    const body = await this.read(`/getrestaurants/${brand}`, signal);
    return body ? asList<MenuRestaurantRow>(body) : undefined;
  }

  /** The same. */
  async getPrices(brand: string, signal?: AbortSignal) {
    const body = await this.read(`/getrestaurantprices/${brand}`, signal);
    return body ? asList<MenuTariff>(body) : undefined;
  }

  async findStores(search: { marca: string; codigoPos: string }, signal?: AbortSignal) {
    const params = { ...search, app: true };
    const { data } = await this.get(`${config('CMS_URL')}/stores`, { params, signal });
    return asList<RestaurantRecord>(asRecord<{ data: unknown }>(data).data);
  }

  async getStore(id: string, signal?: AbortSignal) {
    const path = `${config('CMS_URL')}/stores/${encodeURIComponent(id)}`;
    return asRecord<RestaurantRecord>((await this.get(path, { signal })).data);
  }

  private async read(path: string, signal?: AbortSignal): Promise<unknown> {
    return payloadCleanup((await this.get<unknown>(path, { signal })).data);
  }
}

declare module '@/core/store' {
  interface Services {
    menus: MenusService;
  }
}
