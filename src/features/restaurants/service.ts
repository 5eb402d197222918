import { ThemeIds } from '@/core/brands';
import { config } from '@/core/config';
import {
  anything,
  HttpService,
  list,
  number,
  readAs,
  recently,
  record,
  TokenType,
} from '@/core/http';
import { type RestaurantRecord, restaurantRecord } from '@/core/restaurantRecord';

import { Estado, type ServiceRecord, serviceRecord } from './record';

/** What a search asks for. */
export interface RestaurantFilters {
  keyword: string;
  /** Where distances are measured from. */
  latitud: number | null;
  longitud: number | null;
  units: string;
  /** Ids of the services that a restaurant must offer. */
  servicios: string[];
  /** Kilometres; at most one counts. */
  distance: string[];
  /** The most restaurants wanted. */
  size: number;
  /** Theme id of the brand; empty for all. */
  marca: string;
}

export interface RestaurantsFound {
  data: RestaurantRecord[];
  total: number;
}

const found = record({ data: list(restaurantRecord), total: number, error: anything });
const catalogue = record({ records: list(serviceRecord) }, 'records');

const ANYWHERE = 2500;
const SHORTEST_KEYWORD = 2;

/** A service counts only where it is in operation, which the catalogue keeps as another one. */
function servicesQuery(services: string[]): string {
  const operational: Record<string, string> = {
    [config('TAKE_AWAY_SERVICE')]: config('TAKE_AWAY_OPERATIONAL'),
    [config('DELIVERY_SERVICE')]: config('DELIVERY_OPERATIONAL'),
  };
  return services
    .flatMap(id => [operational[id] ?? [], id].flat())
    .map(id => `serviciosPorUnidad=${encodeURIComponent(id)}`)
    .join('&');
}

/** The directory of restaurants. */
export class RestaurantsService extends HttpService {
  constructor() {
    super(TokenType.ZORVO, config('CMS_URL'));
  }

  /** `deliveryarea` asks for those that deliver to the position. */
  async getRestaurants(
    filters: RestaurantFilters & { deliveryarea?: boolean },
    signal?: AbortSignal,
  ): Promise<RestaurantsFound> {
    const { keyword, marca } = filters;
    const params = {
      distance: filters.distance[0] || ANYWHERE,
      latitud: filters.latitud || null,
      longitud: filters.longitud || null,
      all: keyword.length < SHORTEST_KEYWORD ? null : keyword,
      units: filters.units || null,
      marca: marca === ThemeIds.Kiro ? `${marca} OR ${ThemeIds.Kiro_XN}` : marca,
      size: filters.size || null,
      deliveryarea: filters.deliveryarea,
      app: true,
      estado: Estado.A,
    };
    const path = `/stores?${servicesQuery(filters.servicios)}`;
    const answer = await this.get(path, { params, signal });
    const { error, data = [], total = data.length } = readAs(found, answer.data);
    if (error) throw error;
    return { data, total };
  }

  getRestaurantById(id: string, signal?: AbortSignal): Promise<RestaurantRecord> {
    const path = `/stores/${encodeURIComponent(id)}`;
    const params = { app: true };
    return recently(path, async () =>
      readAs(restaurantRecord, (await this.get(path, { params, signal })).data),
    );
  }

  /** The catalogue of what restaurants can offer. */
  async getServices(signal?: AbortSignal): Promise<ServiceRecord[]> {
    const { data } = await this.get('/catalogs/servicios', { signal });
    return readAs(catalogue, data).records;
  }
}

declare module '@/core/store' {
  interface Services {
    restaurants: RestaurantsService;
  }
}
