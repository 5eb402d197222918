/**
 * Sign-in accounts for the local member pool, with at least one in each status, so that normal
 * sign-in, confirmation and password reset each have somebody to try them with.
 */
export type AccountStatus = 'CONFIRMED' | 'UNCONFIRMED' | 'RESET_REQUIRED';

export type AccountSeed = { sub: string; email: string; status: AccountStatus };

/** Every code that the member pool "e-mails". */
export const CODE = '123456';

/** The password of all seeded accounts. */
export const PASSWORD = 'Velari1!';

/**
 * The number must have four digits: after the eight zeros, 1001 completes the twelve that end a
 * UUID.
 */
const account = (number: number, email: string, status: AccountStatus): AccountSeed => ({
  sub: `5d0a1c2e-0000-4000-8000-00000000${number}`,
  email,
  status,
});

export const ACCOUNTS: AccountSeed[] = [
  account(1001, 'ana@example.com', 'CONFIRMED'),
  account(1002, 'beto@example.com', 'RESET_REQUIRED'),
  account(1003, 'carla@example.com', 'CONFIRMED'),
  account(1004, 'dani@example.com', 'UNCONFIRMED'),
  account(1005, 'gema@example.com', 'CONFIRMED'),
  account(1006, 'muchos@example.com', 'CONFIRMED'),
  account(1007, 'kira@example.com', 'RESET_REQUIRED'),
  account(1008, 'dora@example.com', 'RESET_REQUIRED'),
  account(1009, 'nora@example.com', 'CONFIRMED'),
];
