/*
 * Fetches the lists that menus are put together from, and the store records of restaurants. Most
 * requests pass through `recently` under a key of their own, and their answers through a reader
 * that fixes the type callers get. The news is the exception: it is requested directly and handed
 * over unread, as unknown.
 */
import { config } from '@/core/config';
import {
  flag,
  HttpService,
  list,
  readAs,
  type Reader,
  recently,
  record,
  TokenType,
} from '@/core/http';
import { type RestaurantRecord, restaurantRecord } from '@/core/restaurantRecord';

import { categoryRow, groupRow, tariff } from './lists';
import { definitionRow, productRow, restaurantRow } from './model';

const refusal = record({ error: flag });
const stores = record({ data: list(restaurantRecord) }, 'data');

/** The lists that menus are made of, by business line, and the restaurants that they are for. */
export class MenusService extends HttpService {
  constructor() {
    super(TokenType.ZORVO, config('MENU_BASE_URL'));
  }

  /**
   * Being arrow fields, these keep their `this` when passed on detached; the methods written in
   * the ordinary way must be called on the service.
   */
  getCategories = (brand: string, signal?: AbortSignal) =>
    this.rows(categoryRow, `/cms/getcategoriesweights/${brand}`, signal);

  getGroups = (brand: string, signal?: AbortSignal) =>
    this.rows(groupRow, `/getrestaurantgroups/${brand}`, signal);

  getProducts = (brand: string, signal?: AbortSignal) =>
    this.rows(productRow, `/getrestaurantproducts/${brand}`, signal);

  /** What the set menus consist of. A brand without any answers an error. */
  getMenus(brand: string, signal?: AbortSignal) {
    const path = `/getrestaurantmenus/${brand}`;
    // The refusal is looked for first, since it is an object and not the list that definitionRow
    // is read from. With error true the result is an empty list.
    return recently(path, async () => {
      const { data } = await this.get(path, { signal });
      return refusal(data)?.error === true ? [] : readAs(list(definitionRow), data);
    });
  }

  async getNews(brand: string, signal?: AbortSignal): Promise<unknown> {
    return (await this.get(`/cms/getnews/${brand}`, { signal })).data;
  }

  /** Nothing for a line whose restaurants the menu service doesn't know. */
  getRestaurants = (brand: string, signal?: AbortSignal) =>
    this.rowsIfAny(restaurantRow, `/getrestaurants/${brand}`, signal);

  /** The same. */
  getPrices = (brand: string, signal?: AbortSignal) =>
    this.rowsIfAny(tariff, `/getrestaurantprices/${brand}`, signal);

  findStores(search: { marca: string; codigoPos: string }, signal?: AbortSignal) {
    const params = { ...search, app: true };
    // The key names brand and code because the path is the same for every search.
    return recently(`stores of ${search.marca} ${search.codigoPos}`, async () => {
      const { data } = await this.get(`${config('CMS_URL')}/stores`, { params, signal });
      return readAs(stores, data).data;
    });
  }

  getStore(id: string, signal?: AbortSignal): Promise<RestaurantRecord> {
    // The id is encoded so that a slash or question mark in it can't change the path.
    const path = `${config('CMS_URL')}/stores/${encodeURIComponent(id)}`;
    return recently(path, async () =>
      readAs(restaurantRecord, (await this.get(path, { signal })).data),
    );
  }

  private rows<Row>(row: Reader<Row>, path: string, signal?: AbortSignal) {
    return recently(path, async () => readAs(list(row), (await this.get(path, { signal })).data));
  }

  private rowsIfAny<Row>(row: Reader<Row>, path: string, signal?: AbortSignal) {
    return recently(path, async () => {
      const { data } = await this.get(path, { signal });
      // An empty answer gives undefined, which callers can tell from an empty list.
      return data ? readAs(list(row), data) : undefined;
    });
  }
}

/**
 * Tells the store's types about the service; the instance is registered with addServices in the
 * slice.
 */
declare module '@/core/store' {
  interface Services {
    menus: MenusService;
  }
}
