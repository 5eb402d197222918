/*
 * Checks that a member's data goes when the session or the account ends, and that it stays when a
 * failure says nothing about the member. The main test holds service answers back, ends the
 * session in one of four ways, releases the answers and then searches the store and the storage
 * for traces. The others start the app with a failing pool or register, or let events overlap in
 * an awkward order. The bill under CURRENT_TICKET belongs to the session, while the profile photo
 * belongs to the account.
 */
import { act } from '@testing-library/react-native';

import { CURRENT_TICKET, load, loadString, PROFILE_IMAGE, save, saveString } from '@/core/storage';
import { memberPool } from '@/platform/memberPool';
import { renderHookIn, storeIn } from '@/testing/renderScreen';

import { useProfile, useUserSession } from './accessors';
import { generatePartnerQrThunk } from './memberOperations';
import type { MemberRecord, QrResult } from './memberRecord';
import { getCurrentUserSessionThunk, renewSessionThunk } from './session';
import { clearProfile, setSessionAction, setUserProfile } from './userSlice';

/**
 * The name and the number 7007 are easy to search for, and neither occurs in Leo's data.
 */
const eva: MemberRecord = {
  numeroSocio: 7007,
  email: 'eva@example.com',
  nombre: 'Eva',
  BBLLVelari: true,
  saldoPuntos: 90,
};
const leo: MemberRecord = { numeroSocio: 8, email: 'leo@example.com', nombre: 'Leo' };

/**
 * Renders the session hooks with Eva logged in. Calls to the register and for codes stay open
 * until a test resolves them through answers, which holds the resolvers in the order of the calls.
 */
function signedIn() {
  const answers: ((answer: unknown) => void)[] = [];
  const later = () => new Promise<never>(resolve => answers.push(resolve as never));
  const members = { findMember: later, findOptIn: later, deleleMember: jest.fn(async () => ({})) };
  const qr = { generatePartnerQr: jest.fn(later) };
  const { result, store } = renderHookIn(() => ({ ...useProfile(), ...useUserSession() }), {
    member: eva,
    services: { members, qr },
  });
  // A function, so that each use reads the hook's latest result and not the one from the first
  // render.
  return { store, answers, members, qr, member: () => result.current };
}

beforeEach(() => {
  const session = {
    isValid: () => true,
    getAccessToken: () => ({ getJwtToken: () => 'jwt', payload: {} }),
  };
  jest.spyOn(memberPool, 'currentUserInfo').mockResolvedValue({ username: eva.email });
  jest.spyOn(memberPool, 'currentSession').mockResolvedValue(session as never);
  jest.spyOn(memberPool, 'signOut').mockResolvedValue();
});
afterEach(() => jest.restoreAllMocks());

it.each(['signing out', 'leaving the club', 'another member', 'the pool’s ending the session'])(
  '%s leaves nothing behind, late answers included',
  async how => {
    const { store, answers, members, member } = signedIn();
    const code = (chain: string): QrResult => ({ chain, requestId: '1' });
    await save(CURRENT_TICKET, { ticket: 'of Eva' });
    await saveString(PROFILE_IMAGE, 'of-Eva');
    await act(async () => {
      const first = store.dispatch(generatePartnerQrThunk(eva.numeroSocio));
      // Taking the resolver out empties the list again, so the indexes below start at 0.
      answers.pop()?.(code('first code of Eva'));
      await first;
    });
    expect(store.getState().user.QR.chain).toBe('first code of Eva');

    await act(async () => {
      // Four requests are under way when the session ends. Their order here fixes which entry of
      // answers belongs to which.
      const late = [
        store.dispatch(generatePartnerQrThunk(eva.numeroSocio)),
        member().findOptIn(),
        member().findMember(eva.email),
        store.dispatch(getCurrentUserSessionThunk()),
      ];
      // Lets the promise chains that can run do so, since the session check asks the pool before
      // it calls the register.
      await new Promise(process.nextTick);
      if (how === 'leaving the club') await member().deleteUserProfile('Otro');
      if (how === 'another member') {
        // Leo takes over without a logout in between, so the change of member alone has to discard
        // Eva's data.
        store.dispatch(setSessionAction({ username: leo.email }));
        store.dispatch(setUserProfile(leo));
      } else if (how.startsWith('the pool')) {
        jest.spyOn(memberPool, 'currentSession').mockRejectedValue({ code: 'NoCurrentUser' });
        await store.dispatch(renewSessionThunk());
      } else await member().logout();
      // Confirms that the four requests are really open and that ending the session made no
      // further one.
      expect(answers).toHaveLength(4);
      // The answers arrive after the end of the session and must be ignored.
      answers[0]?.(code('late code of Eva'));
      answers[1]?.({ optInVelari: true, brands: [{ brandName: 'of Eva' }] });
      answers[2]?.(eva);
      answers[3]?.(eva);
      await Promise.all(late);
    });

    expect(await load(CURRENT_TICKET)).toBeNull();
    // A photo outlasts the session, and no account.
    const photo = how === 'leaving the club' ? null : 'of-Eva';
    expect(await loadString(PROFILE_IMAGE)).toBe(photo);
    expect(members.deleleMember).toHaveBeenCalledTimes(how === 'leaving the club' ? 1 : 0);
    // Searches the whole state and not just the user slice, because late answers may land
    // elsewhere.
    expect(JSON.stringify(store.getState())).not.toMatch(/eva|7007/i);
    const isLeo = how === 'another member';
    // The loading flags must be down too, although the requests that raised them were overtaken.
    expect(store.getState().user).toMatchObject({
      isLoggedIn: isLeo,
      isLoading: false,
      isLoadingQR: false,
      contact: { partnerId: isLeo ? leo.numeroSocio : '' },
    });
  },
);

// Nobody is logged in after either start. The bill is deleted just when the pool says that the
// session is over, not when it can't be reached.
it.each([
  ['has ended', { code: 'NotAuthorizedException' }, null],
  ['can’t be asked about', { code: 'NetworkError' }, 'of Eva'],
])('a start with a session that %s', async (_how, failure, kept) => {
  const { result, store } = renderHookIn(useUserSession);
  await save(CURRENT_TICKET, 'of Eva');
  jest.spyOn(memberPool, 'currentSession').mockRejectedValue(failure);
  await act(async () => void (await store.dispatch(getCurrentUserSessionThunk())));
  expect(result.current.isLoggedIn).toBe(false);
  expect(await load(CURRENT_TICKET)).toBe(kept);
});

// The last two columns are the bill and the photo expected afterwards. Only the 404 removes both;
// the end of the session removes the bill, and the remaining failures remove nothing.
it.each([
  ['no longer knows the member', { code: 404, message: 'Member not found' }, null, null],
  ['takes no token, and the pool ends the session', { code: 'NoCurrentUser' }, null, 'of-Eva'],
  ['doesn’t take the phone’s token', { code: 'TOKEN_REFUSED' }, 'of Eva', 'of-Eva'],
  ['turns everybody away for a while', { code: 'ERR_BAD_REQUEST' }, 'of Eva', 'of-Eva'],
  ['is out of order', { code: 500, message: 'Internal error' }, 'of Eva', 'of-Eva'],
])('a start at which the register %s', async (_how, failure, bill, photo) => {
  const findMember = jest.fn().mockRejectedValue(failure);
  const store = storeIn({ services: { members: { findMember } } });
  await save(CURRENT_TICKET, 'of Eva');
  await saveString(PROFILE_IMAGE, 'of-Eva');
  await store.dispatch(getCurrentUserSessionThunk());
  expect(store.getState().user.isLoggedIn).toBe(false);
  // The photo column also tells the cases apart here: where the photo goes, the account is gone,
  // and the pool has to be signed out as well.
  expect(memberPool.signOut).toHaveBeenCalledTimes(photo ? 0 : 1);
  expect(await load(CURRENT_TICKET)).toBe(bill);
  expect(await loadString(PROFILE_IMAGE)).toBe(photo);
});

it('an account is deleted, and leaves no photo, though the session ends by itself meanwhile', async () => {
  const { store, members, member } = signedIn();
  await saveString(PROFILE_IMAGE, 'of-Eva');
  members.deleleMember.mockImplementation(async () => {
    // Right after the answer.
    setTimeout(() => store.dispatch(clearProfile()));
    return {};
  });
  let signedOut = () => {};
  // Holds the sign-out open, so that the profile is cleared while the deletion is still running.
  jest.spyOn(memberPool, 'signOut').mockReturnValue(new Promise(done => (signedOut = done)));
  await act(async () => {
    const deleting = member().deleteUserProfile('');
    // 20 ms are enough for the timer above to fire before the sign-out is released.
    await new Promise(resolve => setTimeout(resolve, 20));
    signedOut();
    // The deletion has to finish normally, though the member it began with is no longer in the
    // store.
    await expect(deleting).resolves.toBeUndefined();
  });
  expect(await loadString(PROFILE_IMAGE)).toBeNull();
});

it('what comes late from a register that has forgotten Eva takes nothing from Leo', async () => {
  let answer = (_failure: unknown) => {};
  const findMember = () => new Promise<never>((_, reject) => (answer = reject));
  const store = storeIn({ services: { members: { findMember } } });
  const check = store.dispatch(getCurrentUserSessionThunk());
  // Lets the check get as far as the register; before that, answer is still the empty function and
  // the rejection would be lost.
  await new Promise(setImmediate);
  // From here on the pool and the store both belong to Leo, while the open request is still about
  // Eva.
  jest.spyOn(memberPool, 'currentUserInfo').mockResolvedValue({ username: leo.email });
  store.dispatch(setSessionAction({ username: leo.email }));
  store.dispatch(setUserProfile(leo));
  await save(CURRENT_TICKET, 'of Leo');
  // For the current member this failure would mean signing out and deleting the bill; here it
  // concerns somebody else.
  answer({ code: 404, message: 'Member not found' });
  await check;
  expect(store.getState().user).toMatchObject({ isLoggedIn: true, username: leo.email });
  expect(await load(CURRENT_TICKET)).toBe('of Leo');
  expect(memberPool.signOut).not.toHaveBeenCalled();
});

// None of these is a positive whole number, so the thunk has to stop before the service and leave
// no loading flag raised.
it.each([Number.NaN, 0, 7.5])('asks for no code for the member number %s', async number => {
  const { store, qr } = signedIn();
  await act(async () => void (await store.dispatch(generatePartnerQrThunk(number))));
  expect(qr.generatePartnerQr).not.toHaveBeenCalled();
  expect(store.getState().user.isLoadingQR).toBe(false);
});
