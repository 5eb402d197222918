import { type Config } from './config';
import { seedCoupons, seedHistory } from './seeds/club';
import { seedControlButtons, seedParameters, seedVersionNotices } from './seeds/content';
import { seedClubTerms } from './seeds/legal';
import { seedMembers } from './seeds/members';
import { seedMenuGroups } from './seeds/menu';
import { seedPool } from './services/pool/accounts';

/** Everything that the back ends remember. A new area adds its seed here. */
export const seedState = (config: Config) => ({
  settings: {
    serviceTokenSeconds: 60 * 60,
    memberTokenSeconds: 60 * 60,
    refreshTokenSeconds: 30 * 24 * 60 * 60,
  },
  pool: seedPool(config),
  members: seedMembers(),
  coupons: seedCoupons(),
  history: seedHistory(),
  parameters: seedParameters(),
  versionNotices: seedVersionNotices(),
  clubTerms: [seedClubTerms()],
  menuGroups: seedMenuGroups(),
  controlButtons: seedControlButtons(),
});

export type State = ReturnType<typeof seedState>;

export const memberByEmail = (state: State, email: string) =>
  state.members.find(member => member.email.toLowerCase() === email.toLowerCase());
