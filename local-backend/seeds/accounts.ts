export type AccountStatus = 'CONFIRMED' | 'UNCONFIRMED' | 'RESET_REQUIRED';

export type AccountSeed = { sub: string; email: string; status: AccountStatus };

/** Every code that the member pool "e-mails". */
export const CODE = '123456';

/** The password of all seeded accounts. */
export const PASSWORD = 'Velari1!';

export const ACCOUNTS: AccountSeed[] = [
  {
    sub: '5d0a1c2e-0000-4000-8000-000000001001',
    email: 'ana@example.com',
    status: 'CONFIRMED',
  },
  {
    sub: '5d0a1c2e-0000-4000-8000-000000001002',
    email: 'beto@example.com',
    status: 'RESET_REQUIRED',
  },
  {
    sub: '5d0a1c2e-0000-4000-8000-000000001003',
    email: 'carla@example.com',
    status: 'CONFIRMED',
  },
  {
    sub: '5d0a1c2e-0000-4000-8000-000000001004',
    email: 'dani@example.com',
    status: 'UNCONFIRMED',
  },
];
