import { type Config } from './config';
import { seedBenefits, seedTeasers } from './seeds/benefits';
import { seedSavedCards } from './seeds/cards';
import { seedControlButtons, seedParameters, seedVersionNotices } from './seeds/content';
import { seedCoupons } from './seeds/coupons';
import { seedHistory } from './seeds/history';
import { seedLegalTexts } from './seeds/legal';
import { seedFormerRecords, seedMembers } from './seeds/members';
import { seedDishes, seedMenus } from './seeds/menu';
import { seedOptIns } from './seeds/optIns';
import { seedClubSteps, seedQuestionCategories, seedQuestions } from './seeds/questions';
import { seedRemoteValues } from './seeds/remoteValues';
import { seedServiceCatalogue, seedStores } from './seeds/stores';
import { seedBookings } from './seeds/reservations';
import { seedTickets } from './seeds/tickets';
import { seedGateway } from './services/gateway/operations';
import { seedPool } from './services/pool/accounts';

/** Everything that the back ends remember. A new area adds its seed here. */
export const seedState = (config: Config) => ({
  settings: {
    serviceTokenSeconds: 60 * 60,
    memberTokenSeconds: 60 * 60,
    refreshTokenSeconds: 30 * 24 * 60 * 60,
    lockSeconds: 30,
  },
  pool: seedPool(config),
  members: seedMembers(),
  formerRecords: seedFormerRecords(),
  optIns: seedOptIns(),
  coupons: seedCoupons(),
  history: seedHistory(),
  gateway: seedGateway(),
  savedCards: seedSavedCards(),
  tickets: seedTickets(),
  bookings: seedBookings(),
  benefits: seedBenefits(),
  teasers: seedTeasers(),
  parameters: seedParameters(),
  versionNotices: seedVersionNotices(),
  legalTexts: seedLegalTexts(),
  questionCategories: seedQuestionCategories(),
  questions: seedQuestions(),
  clubSteps: seedClubSteps(),
  stores: seedStores(),
  serviceCatalogue: seedServiceCatalogue(),
  dishes: seedDishes(),
  menus: seedMenus(),
  controlButtons: seedControlButtons(),
  remoteValues: seedRemoteValues(),
});

export type State = ReturnType<typeof seedState>;

export const memberByEmail = (state: State, email: string) =>
  state.members.find(member => member.email.toLowerCase() === email.toLowerCase());
