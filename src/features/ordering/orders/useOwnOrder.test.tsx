/*
 * Renders the order hooks in a store whose list request stays open until the test answers it, so
 * that members can sign in or out while it waits. The tests follow one order number, 'aa-1',
 * through those changes and check that neither a listed order nor one paid as a guest shows for
 * the next person.
 */
import { act } from '@testing-library/react-native';

import { setUserProfile, signOutThunk, userSlice } from '@/features/account';
import { memberPool } from '@/platform/memberPool';
import { renderHookIn, signOut } from '@/testing/renderScreen';

import { keepPaidOrder } from '../commerce';
import { useOwnOrder, useOrders } from './slice';

const ana = { numeroSocio: 1, email: 'ana@example.com' };
const leo = { numeroSocio: 2, email: 'leo@example.com' };
const order = { order_no: 'aa-1' };

/** With a list of orders that waits for its answer. */
function open(member?: typeof ana) {
  // Each request for the list leaves its resolver here; answer takes the last one out and settles
  // it, so the length is the number of requests still waiting.
  const answers: ((list: { data: object[] }) => void)[] = [];
  const services = {
    commerceCustomers: { signInCustomer: async () => ({ customerId: 'c', customerNo: '1' }) },
    baskets: { getCustomerOrders: () => new Promise<never>(give => answers.push(give as never)) },
  };
  const { store, result } = renderHookIn(() => useOwnOrder('aa-1'), { member, services });
  const signIn = ({ email, ...record }: typeof ana) =>
    act(async () => {
      store.dispatch(userSlice.actions.setSessionAction({ username: email }));
      store.dispatch(setUserProfile({ email, ...record }));
    });
  const answer = (data: object[]) => act(async () => answers.pop()?.({ data }));
  return { store, shown: () => result.current, signIn, answer, answers };
}

beforeEach(() => void jest.spyOn(memberPool, 'signOut').mockResolvedValue());

it('reads a member’s order by its number, and gives it to nobody after them', async () => {
  const { store, shown, signIn, answer, answers } = open(ana);
  // Lets the hook's effect sign the customer in and send the request; before that there is no
  // resolver to answer.
  await act(async () => undefined);
  expect(shown()).toMatchObject({ load: { status: 'pending' }, isMissing: false });
  await answer([order]);
  expect(shown().load).toEqual({ status: 'ok', data: order });

  await act(async () => void (await store.dispatch(signOutThunk())));
  // A guest has no list to wait for, so the order counts as missing at once, although load stays
  // pending without data or error.
  expect(shown()).toMatchObject({ load: { status: 'pending' }, isMissing: true });
  await signIn(leo);
  // Ana's resolver was taken out when it was answered, so the one waiting is from Leo's own
  // request.
  expect(answers).toHaveLength(1);
  await answer([]);
  expect(shown().isMissing).toBe(true);
});

it('what was on its way for a member who has left arrives nowhere', async () => {
  const { store, shown, answer } = open(ana);
  await act(async () => undefined);
  await act(async () => void (await store.dispatch(signOutThunk())));
  // This settles Ana's request after she has left.
  await answer([order]);
  expect(shown().isMissing).toBe(true);
  expect(JSON.stringify(store.getState())).not.toContain('aa-1');
});

it('shows a guest the order just paid, which nobody lists, until a member comes', async () => {
  const { store, shown, signIn, answer } = open();
  await act(async () => store.dispatch(keepPaidOrder(order)));
  expect(shown().load).toEqual({ status: 'ok', data: order });
  // The paid order was kept with the guest as payer, which Leo does not match.
  await signIn(leo);
  await answer([]);
  expect(shown().isMissing).toBe(true);
});

it('whoever waits for the orders of a member who has left waits no longer', async () => {
  const { store, result } = renderHookIn(() => useOrders(), {
    member: ana,
    services: {
      commerceCustomers: { signInCustomer: async () => ({ customerId: 'c', customerNo: '1' }) },
    },
  });
  // The member leaves before the reading settles; it must still resolve, with undefined, and
  // neither reject nor hang.
  await act(async () => {
    const reading = result.current.getDataCustomer();
    signOut(store);
    await expect(reading).resolves.toBeUndefined();
  });
});
