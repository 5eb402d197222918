/*
 * Renders a list of screens against a local back end whose answers are distorted on their way in,
 * and expects each screen to still draw something. The distorting happens in an axios adapter that
 * wraps the usual one: it applies whatever `change` holds when an answer arrives, and counts the
 * answers in `read`. Each case therefore sets `change`, zeroes `read` and forgets earlier answers
 * before it renders. One real sign-in, made before the first case, serves them all.
 */
import { act, screen, waitFor } from '@testing-library/react-native';
import { CognitoUser } from 'amazon-cognito-identity-js';
import axios, { getAdapter } from 'axios';
import type { ReactElement } from 'react';

import { forgetAnswers, registerMemberSession } from '@/core/http';
import type { RouteName, RouteParams } from '@/core/navigation';
import { createServices } from '@/core/store/registry';
import { HistoricScreen } from '@/features/club/history';
import { ElClubScreen } from '@/features/club/home';
import { PromosScreen } from '@/features/club/coupons/screens/PromosScreen';
import { AboutScreen } from '@/features/content/about';
import { FrequentQuestions } from '@/features/content/faq/FrequentQuestions';
import { HomeScreen } from '@/features/home/HomeScreen';
import { NotificationScreen } from '@/features/home/inbox/NotificationScreen';
import { Menu } from '@/features/menu/screens';
import { OrdersListScreen } from '@/features/ordering/orders/OrdersListScreen';
import { OrderScreen } from '@/features/ordering/shop/OrderScreen';
import { DetailsScreen } from '@/features/restaurants/detail/DetailsScreen';
import { SearchScreen } from '@/features/restaurants/search';
import { startRealBackend } from '@/testing/backend';
import { renderScreen } from '@/testing/renderScreen';

import { poolAt, signIn } from '../../local-backend/testing';
import './startUp/neighbours';
import { setUpProcess } from './startUp/processSetUp';

jest.mock('@/platform/network', () => ({ isConnected: async () => true }));

/**
 * `place` numbers the fields of one answer from 1. Remainder 0 empties fields 3, 6 and 9,
 * remainder 1 fields 1, 4 and 7, remainder 2 the rest, so the three variants together empty each
 * numbered field once.
 */
type Change = (field: unknown, place: number) => unknown;

/** What back ends may send in place of a field. */
const oddities: Record<string, Change> = {
  'texts for numbers': field => (typeof field === 'number' ? String(field) : field),
  'numbers for texts': (field, place) => (typeof field === 'string' ? place : field),
  'every third field empty': (field, place) => (place % 3 === 0 ? null : field),
  'every third field empty, from the second': (field, place) => (place % 3 === 1 ? null : field),
  'every third field empty, from the third': (field, place) => (place % 3 === 2 ? null : field),
};
/** Tokens, and how a call went. */
const KEPT = ['token', 'customer_id', 'code', 'status', 'chain'];

/**
 * Copies a JSON value with `change` applied to the fields of its objects. A field gets its number
 * after those inside it, because `walk(field)` is evaluated before `++place`: in {a: {b: 5}, c:
 * 'x'}, b is 1, a is 2 and c is 3, so 'numbers for texts' gives {a: {b: 5}, c: 3}. Kept names stay
 * as sent, with all that is in them, and take no number. Bare texts and numbers in a list are not
 * fields and stay too.
 */
function changed(sent: unknown, change: Change): unknown {
  let place = 0;
  const walk = (value: unknown): unknown =>
    Array.isArray(value)
      ? value.map(walk)
      : typeof value === 'object' && value !== null
        ? Object.fromEntries(
            Object.entries(value).map(([name, field]) => [
              name,
              KEPT.includes(name) ? field : change(walk(field), ++place),
            ]),
          )
        : value;
  return walk(sent);
}

beforeEach(() => jest.spyOn(console, 'error').mockImplementation(() => undefined));

/**
 * The email signs in at the pool below, and the same record is given to each screen as its member.
 */
const ana = { numeroSocio: 1001, email: 'ana@example.com' };
let backend: Awaited<ReturnType<typeof startRealBackend>>;
let change: Change;
let read: number;

beforeAll(async () => {
  backend = await startRealBackend();
  setUpProcess();
  const user = new CognitoUser({ Username: ana.email, Pool: poolAt(backend.url) });
  const accessToken = (await signIn(user, 'Velari1!')).getAccessToken().getJwtToken();
  const session = { accessToken, isValid: true };
  // Comes after `setUpProcess`, which registers a session source of its own.
  registerMemberSession({ current: async () => session, renew: async () => session });
  // Taken before the default is replaced; otherwise the new adapter would call itself.
  const send = getAdapter(axios.defaults.adapter);
  axios.defaults.adapter = async request => {
    const answer = await send(request);
    // Token answers pass unchanged and uncounted, so `read` above zero means that a distorted
    // answer has come in.
    if (request.url?.endsWith('/token')) return answer;
    read++;
    // Adapters hand over the body as text and axios parses it later, so it is turned back into
    // text here. An empty body is treated as null.
    return { ...answer, data: JSON.stringify(changed(JSON.parse(answer.data || 'null'), change)) };
  };
});
afterAll(() => backend.close());

/**
 * Route, element and, where needed, the route's params; the others get an empty object.
 */
const screens: [RouteName, ReactElement, object?][] = [
  ['HOME', <HomeScreen key="" />],
  ['RESTAURANTS', <SearchScreen key="" />],
  ['RESTAURANT_DETAIL', <DetailsScreen key="" />, { id: '1001' }],
  ['MENU', <Menu key="" />, { line: 'KR', restaurant: 'UNI01001' }],
  ['ORDER_SCREEN', <OrderScreen key="" />, { restaurant: { centroCostosSap: '1001' } }],
  ['ORDERS_LIST', <OrdersListScreen key="" />],
  ['EL_CLUB', <ElClubScreen key="" />],
  ['Promos', <PromosScreen key="" />],
  ['HISTORIC', <HistoricScreen key="" />],
  ['NOTIFICATION_SCREEN', <NotificationScreen key="" />],
  ['ABOUT', <AboutScreen key="" />],
  ['FREQUENT_QUESTIONS', <FrequentQuestions key="" />],
];

describe.each(Object.entries(oddities))('%s', (_what, oddity) => {
  it.each(screens)('leave %s standing', async (route, element, params = {}) => {
    change = oddity;
    read = 0;
    forgetAnswers();
    await renderScreen(element, {
      route,
      params: params as RouteParams[typeof route],
      member: ana,
      services: createServices(),
    } as never);
    // Without this, a screen that asked for nothing would pass untested.
    await waitFor(() => expect(read).toBeGreaterThan(0));
    // Real time for the remaining answers to arrive and be drawn.
    await act(() => new Promise(resolve => setTimeout(resolve, 300)));
    // `toJSON` gives null when nothing is drawn, as after a render error that nothing caught.
    expect(screen.toJSON()).toBeTruthy();
  });
});
