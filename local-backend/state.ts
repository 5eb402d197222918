/*
 * Builds the one object in which the local back ends keep their data, by running the seed of each
 * area. Stores, dishes and menus are made first, because the commerce seed takes them as input,
 * and the same objects then become part of the state. Services receive this object and may change
 * it in place, so a change made by one is seen by the others. The lifetimes under settings are in
 * seconds: 30 * 60 is half an hour for a guest's basket.
 */
import { type Body } from './body';
import { type Config } from './config';
import { seedBanners, seedSlides } from './seeds/banners';
import { seedBenefits, seedTeasers } from './seeds/benefits';
import { seedBrands } from './seeds/brands';
import { seedSavedCards } from './seeds/cards';
import { seedControlButtons, seedParameters, seedVersionNotices } from './seeds/content';
import { seedCoupons } from './seeds/coupons';
import { seedHistory } from './seeds/history';
import { seedInbox } from './seeds/inbox';
import { seedLegalTexts } from './seeds/legal';
import { seedFormerRecords, seedMembers } from './seeds/members';
import { seedDishes, seedMenus } from './seeds/menu';
import { seedNews } from './seeds/news';
import { seedOptIns } from './seeds/optIns';
import { seedCommerce } from './seeds/orders';
import { seedClubSteps, seedQuestionCategories, seedQuestions } from './seeds/questions';
import { seedRemoteValues } from './seeds/remoteValues';
import { seedServiceCatalogue, seedStores } from './seeds/stores';
import { seedBookings } from './seeds/reservations';
import { seedTickets } from './seeds/tickets';
import { seedGateway } from './services/gateway/operations';
import { seedPool } from './services/pool/accounts';

/** What restaurants sell, by which orders are priced. */
const seedShops = () => ({ stores: seedStores(), dishes: seedDishes(), menus: seedMenus() });

/**
 * Taken from what the seed returns, so a field added there reaches this type without a second
 * edit.
 */
export type Shops = ReturnType<typeof seedShops>;

/** Everything that the back ends remember. A new area adds its seed here. */
const seedAll = (config: Config, shops: Shops) => ({
  ...shops,
  commerce: seedCommerce(shops),
  settings: {
    serviceTokenSeconds: 60 * 60,
    memberTokenSeconds: 60 * 60,
    refreshTokenSeconds: 30 * 24 * 60 * 60,
    lockSeconds: 30,
    guestBasketSeconds: 30 * 60,
    memberBasketSeconds: 24 * 60 * 60,
    orderSeconds: 25 * 60,
    /** How the commerce service answers for a basket that has become an order: 200 gives the order. */
    usedBasketStatus: 200,
  },
  pool: seedPool(config),
  members: seedMembers(),
  formerRecords: seedFormerRecords(),
  optIns: seedOptIns(),
  coupons: seedCoupons(),
  history: seedHistory(),
  inbox: seedInbox(),
  slides: seedSlides(),
  banners: seedBanners(),
  gateway: seedGateway(),
  savedCards: seedSavedCards(),
  tickets: seedTickets(),
  /** By the commerce order's number. */
  orderRecords: {} as Record<string, Body>,
  bookings: seedBookings(),
  benefits: seedBenefits(),
  teasers: seedTeasers(),
  parameters: seedParameters(),
  versionNotices: seedVersionNotices(),
  legalTexts: seedLegalTexts(),
  questionCategories: seedQuestionCategories(),
  questions: seedQuestions(),
  clubSteps: seedClubSteps(),
  brands: seedBrands(),
  news: seedNews(),
  serviceCatalogue: seedServiceCatalogue(),
  controlButtons: seedControlButtons(),
  remoteValues: seedRemoteValues(),
});

/**
 * The shops are seeded once and handed on, so commerce starts from the very stores, dishes and
 * menus that the state holds. Each call runs all the seeds again.
 */
export const seedState = (config: Config) => seedAll(config, seedShops());

/**
 * Derived from the seeds, so a new area is typed for the services as soon as its seed is added.
 */
export type State = ReturnType<typeof seedState>;

/**
 * Both sides are lowered, so capitals in an address do not matter. The first match wins, and an
 * unknown address gives undefined, which callers must handle.
 */
export const memberByEmail = (state: State, email: string) =>
  state.members.find(member => member.email.toLowerCase() === email.toLowerCase());
