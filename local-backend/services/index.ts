/*
 * Gathers the services in one table, from which a backend can start them by name. A service is a
 * function that adds its routes to the app it is given. Some names stand for several such
 * functions, which are then called in turn with the same app and backend. Some keys differ from
 * the imported name, such as paycomet for gateway and tickets for receipts, and it is the key that
 * counts in an address.
 */
import { type Service } from '../backend';
import { accounts } from './accounts';
import { allergens } from './allergens';
import { auth } from './auth';
import { cards } from './cards';
import { cms } from './cms';
import { cmsApi } from './cmsApi';
import { commerce } from './commerce';
import { contentPages } from './contentPages';
import { gateway } from './gateway';
import { geocoding } from './geocoding';
import { images } from './images';
import { inbox } from './inbox';
import { loyalty } from './loyalty';
import { menu } from './menu';
import { places } from './places';
import { orderChecks, orderRecords } from './orders';
import { pool } from './pool';
import { pos } from './pos';
import { qr } from './qr';
import { receipts } from './receipts';
import { register } from './register';
import { remoteConfig } from './remoteConfig';
import { reservations } from './reservations';
import { storeMenu } from './storeMenu';
import { posTickets, ticketOrders } from './tickets';
import { tiles } from './tiles';

/** By the first part of the path, as `.env.example` names it. */
export const services: Record<string, Service> = {
  accounts,
  allergens,
  auth,
  cms,
  'cms-api': cmsApi,
  commerce,
  geocoding,
  // Both add routes to one app, so no method and path may occur twice among them: Fastify refuses
  // a duplicate route at the start.
  images: (app, backend) => {
    images(app, backend);
    contentPages(app, backend);
  },
  // Coupons, cards, messages and order records share this first part of the path, though they live
  // in separate modules.
  loyalty: (app, backend) => {
    loyalty(app, backend);
    cards(app, backend);
    inbox(app, backend);
    ticketOrders(app, backend);
    orderRecords(app, backend);
  },
  menu,
  paycomet: gateway,
  places,
  pool,
  // The check of an order before payment belongs to the point of sale's address, while the
  // recorded orders are read under loyalty.
  pos: (app, backend) => {
    pos(app, backend);
    orderChecks(app, backend);
  },
  'pos-tickets': posTickets,
  qr,
  register,
  'remote-config': remoteConfig,
  reservations,
  'store-menu': storeMenu,
  tickets: receipts,
  tiles,
};
