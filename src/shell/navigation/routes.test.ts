/*
 * Checks the route tables against the list of screen names, the bar at the bottom for some routes,
 * and the parameter types of `navigate`.
 */
import { navigate, SCREEN_NAMES } from '@/core/navigation';

import { footerRouteOf } from '../bottomBar/footerRoutes';
import { accountRoutes, mainRoutes, profileRoutes } from './routes';

it('registers every route name once, but for those that name no screen', () => {
  const stacks = [...accountRoutes, ...mainRoutes, ...profileRoutes].map(({ name }) => name);
  const others = ['AUTH', 'VELARI', 'PROFILE', 'Promos', 'Ocio', 'Canjeadas'];
  const noScreen = ['MY_ACCOUNT', 'BRANDS', 'UPDATE_PASSWORD_CODE', 'goBack'];
  // Both sides are sorted, so order is free, but a name that is missing or entered twice fails.
  expect([...stacks, ...others, ...noScreen].sort()).toEqual(Object.values(SCREEN_NAMES).sort());
});

it.each([
  ['HOME', false, 'brand'],
  ['Promos', false, 'club'],
  ['NEW_PASSWORD', false, undefined],
  ['NEW_PASSWORD', true, 'brand'],
  ['MY_ADDRESS', false, 'brand'],
  ['QR_READER', true, undefined],
  [undefined, true, undefined],
])('%s, signed in %s, has the bar in the style of %s', (screen, isLoggedIn, style) => {
  // No row means no bar: NEW_PASSWORD has one only when signed in.
  const row = footerRouteOf(screen, undefined, isLoggedIn);
  expect(row && (row.isVelari ? 'club' : 'brand')).toBe(style);
});

it('knows each route’s parameters', () => {
  const misuses = () => {
    // @ts-expect-error -- no such route
    navigate('HOMME');
    // @ts-expect-error -- a coupon must be named
    navigate(SCREEN_NAMES.PROMOTION_DETAIL);
    // @ts-expect-error -- not a parameter of this route
    navigate(SCREEN_NAMES.RESTAURANTS, { deepThem: 'kiro' });
  };
  // This does call `misuses`, but the type checker does the real work: an expected error that no
  // longer occurs fails there.
  expect(misuses).not.toThrow();
});
