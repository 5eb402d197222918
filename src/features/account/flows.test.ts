/*
 * Runs the account thunks against a real store, with the member pool, the register and the phone's
 * storage replaced by small in-memory fakes. Each test calls start(), dispatches thunks as screens
 * would, and then compares the store, the fakes' calls and what is left in storage. The fakes
 * share state: signing in changes what the pool reports, and registering changes what the register
 * finds. Storage outlives a store, which lets a test open a second one to imitate a restart.
 */
import { KEY_ECOMMERCE_DATA } from '@/core/http';
import { loadString, saveString } from '@/core/storage';
import { memberPool, type MemberSession } from '@/platform/memberPool';
import { push } from '@/platform/push';
import { storeIn } from '@/testing/renderScreen';

import {
  confirmSignUpThunk,
  forgotPasswordSubmitThunk,
  forgotPasswordThunk,
  resendSignUpThunk,
  signInThunk,
  validateUserThunk,
} from './authOperations';
import {
  setForgotPasswordEmailReducer,
  setPageOneReducer,
  setPageTwoReducer,
  setResetRequiredAction,
} from './authSlice';
import type { MemberRecord } from './memberRecord';
import type { MemberRegistrationRequest } from './requests';
import { getCurrentUserSessionThunk, renewSessionThunk, requestSession } from './session';

/**
 * Backs both kinds of storage, so a test can see at once whether anything was left on the phone.
 */
const mockHeld = new Map<string, string>();
// Jest lifts this call above the imports. That works because the map is read inside the methods,
// which run later, and because its name begins with "mock", which Jest requires of outside
// variables used in a factory.
jest.mock('@/platform/storage', () => {
  const store = {
    // A missing key gives null, not undefined.
    getItem: async (key: string) => mockHeld.get(key) ?? null,
    setItem: async (key: string, value: string) => void mockHeld.set(key, value),
    removeItem: async (key: string) => void mockHeld.delete(key),
  };
  return { storage: store, protectedStorage: store };
});
jest.mock('@/platform/deviceId', () => ({ deviceId: async () => 'phone-1' }));

const EVA = 'eva@example.com';
const notFound = { code: '404', message: 'Member not found' };
const offline = { code: 'ERR_NETWORK', message: 'Network Error' };
const wrongPassword = {
  code: 'NotAuthorizedException',
  message: 'Incorrect username or password.',
};

/**
 * A session that stays valid; tests that need a failing one replace currentSession.
 */
const session: MemberSession = {
  isValid: () => true,
  getAccessToken: () => ({ getJwtToken: () => 'jwt', payload: { sub: 'sub' } }),
};

type Store = ReturnType<typeof storeIn>;

/** A member pool and a register, as far as the flows see them. */
function start() {
  // The pool's memory of who is signed in: signIn sets it, signOut clears it and currentUserInfo
  // reports it. Tests ask currentUserInfo to learn whether the pool was really signed out.
  let signedIn: string | undefined;
  // Tests change an entry to imitate an account whose password differs from the one typed.
  const passwords: Record<string, string> = { [EVA]: 'Velari1!' };
  // Starts empty, so a lookup fails with notFound until a test adds a record or a registration
  // succeeds.
  const register: Record<string, MemberRecord> = {};

  jest
    .spyOn(memberPool, 'currentUserInfo')
    .mockImplementation(async () => (signedIn ? { username: signedIn } : undefined));
  // Resolves whether or not somebody is signed in, so currentUserInfo alone tells the two apart
  // here.
  jest.spyOn(memberPool, 'currentSession').mockResolvedValue(session);
  jest.spyOn(memberPool, 'signOut').mockImplementation(async () => {
    signedIn = undefined;
  });

  const accounts = {
    validateUser: jest.fn(),
    signIn: jest.fn(async (username: string, password: string) => {
      if (passwords[username] !== password) throw wrongPassword;
      signedIn = username;
      return { username, signInUserSession: session };
    }),
    confirmSignUp: jest.fn(async () => 'SUCCESS'),
    resendSignUp: jest.fn(async () => undefined),
    forgotPassword: jest.fn(async () => undefined),
  };
  const members = {
    findMember: jest.fn(async (email: string) => {
      const record = register[email];
      if (!record) throw notFound;
      return record;
    }),
    memberRegistration: jest.fn(async (request: MemberRegistrationRequest) => {
      // The request itself becomes the record, so a later findMember returns what was registered.
      register[request.email] = { ...request, numeroSocio: 7 };
      return { code: 200, numeroSocio: 7 };
    }),
  };

  // Each call makes a new store over the same fakes and the same held storage, as a restarted app
  // would find them.
  const open = () => storeIn({ services: { accounts, members } });
  return { accounts, members, passwords, register, open, store: open() };
}

/**
 * Without the second argument the terms aren't demanded, and a member who hasn't accepted them
 * still gets through to the pool.
 */
const signIn = (password = 'Velari1!', requiresBBLLVelari?: boolean) =>
  signInThunk({ email: EVA, password, requiresBBLLVelari });

/**
 * Gives pending promise chains 10 ms of real time to run on, for work that no returned promise
 * covers.
 */
const settled = () => new Promise(resolve => setTimeout(resolve, 10));

// The map belongs to the module, so without clearing it one test's leftovers would reach the next.
beforeEach(() => {
  mockHeld.clear();
  jest.spyOn(console, 'error').mockImplementation(() => undefined);
});
afterEach(() => jest.restoreAllMocks());

/**
 * Fills both pages of the sign-up form in the store. The confirming thunk is given just the
 * address and the code, so the rest of the registration has to come from here.
 */
const fillIn = (store: Store, password = 'Velari1!') => {
  const page = { email: EVA, password, name: 'Eva', surname: 'Sanz', phone: '600111222' };
  store.dispatch(setPageOneReducer(page));
  store.dispatch(setPageTwoReducer({ birthdate: '09/02/1990', zipcode: '28001' }));
};
const confirm = () => confirmSignUpThunk({ email: EVA, code: '123456' });

describe('signing in', () => {
  it('lets in a member who has accepted the terms, in the theme of the brand', async () => {
    const { store, register } = start();
    register[EVA] = { numeroSocio: 7, email: EVA, BBLLVelari: true, marcaPreferida: '70' };
    await store.dispatch(signIn());
    const { user, auth, configuration } = store.getState();
    expect(user).toMatchObject({ isLoggedIn: true, username: EVA, contact: { partnerId: 7 } });
    expect(auth.signIn).toMatchObject({ signedIn: true, response: { username: EVA } });
    // The record's marcaPreferida of "70" has to reach both the theme and the favourite brand.
    expect(configuration).toMatchObject({ theme: 'Pellini', favoriteBrand: 'Pellini' });
  });

  // The columns are whose reset it was, the address it was for, whether it was completed, and the
  // resetRequired expected after Eva signs in. The flag survives just when Eva's own reset was
  // completed; otherwise it is dropped.
  it.each([
    ['their own', EVA, true, true],
    ['their own, which they left', EVA, false, undefined],
    ['somebody else’s', 'beto@example.com', true, undefined],
  ])('after a compulsory reset that is %s', async (_, email, isMade, counts) => {
    const { store, register } = start();
    register[EVA] = { numeroSocio: 7, email: EVA };
    store.dispatch(setForgotPasswordEmailReducer(email));
    store.dispatch(setResetRequiredAction());
    const reset = { email, code: '123456', password: 'Velari1!' };
    // Dispatches the thunk's outcome by hand, so the reducer sees a completed reset without a call
    // to the pool.
    if (isMade) store.dispatch(forgotPasswordSubmitThunk.fulfilled('SUCCESS', 'request', reset));
    await store.dispatch(signIn());
    expect(store.getState().auth.forgotPassword.resetRequired).toBe(counts);
  });

  it('doesn’t wait for the push service, which may never answer', async () => {
    const { store, register } = start();
    register[EVA] = { numeroSocio: 7, email: EVA, BBLLVelari: true, salesforceId: 'sf-7' };
    // This promise never settles, so a thunk that awaited it would hang until the test timed out.
    jest.spyOn(push, 'contactKey').mockReturnValue(new Promise(() => undefined));
    await store.dispatch(signIn());
    await store.dispatch(getCurrentUserSessionThunk());
    expect(store.getState().user.isLoggedIn).toBe(true);
  });

  // The second case has the right password, but the record lacks BBLLVelari while the sign-in
  // demands it. The pool has let the member in by then, so the thunk must undo that.
  it.each([
    ['a wrong password', 'other', undefined, { code: 'INCORRECT_PASSWORD' }],
    ['terms that had to be accepted', 'Velari1!', true, { message: 'Something went wrong' }],
  ])('signs out again after %s', async (_what, password, required, error) => {
    const { store, register } = start();
    register[EVA] = { numeroSocio: 7, email: EVA };
    // Saved before the attempt, to show that a failed sign-in leaves the guest's shop data as it
    // was.
    await saveString(KEY_ECOMMERCE_DATA, 'of the guest');
    await store.dispatch(signIn(password, required));
    expect(store.getState().auth).toMatchObject({ isLoading: false, error });
    expect(store.getState().user).toMatchObject({ isLoggedIn: false, flatProfile: undefined });
    expect(await memberPool.currentUserInfo()).toBeUndefined();
    expect(await loadString(KEY_ECOMMERCE_DATA)).toBe('of the guest');
  });

  it('lets nobody in before the terms, not even by a check in the background', async () => {
    const { store, register, members } = start();
    const record = { numeroSocio: 7, email: EVA, nombre: 'Eva', marcaPreferida: '70' };
    register[EVA] = record;
    await store.dispatch(signIn());
    // Being signed in to the pool and being logged in to the app are separate: the first holds
    // here, the second has to wait for the terms.
    expect(store.getState().auth.signIn.signedIn).toBe(true);
    // The theme stays at its default, although the record already names a brand.
    expect(store.getState().configuration.theme).toBe('Kiro');
    await store.dispatch(renewSessionThunk());
    // The background check may load the record, but it must not turn that into a login.
    expect(store.getState().user).toMatchObject({ isLoggedIn: false, flatProfile: record });
    // Stands for the terms being accepted at the register; the next session check picks it up.
    register[EVA] = { ...record, BBLLVelari: true };
    await store.dispatch(getCurrentUserSessionThunk());
    expect(store.getState().user.isLoggedIn).toBe(true);

    // A register that can't be reached says nothing about the member; one that answers does.
    members.findMember.mockRejectedValueOnce(offline);
    await store.dispatch(renewSessionThunk());
    expect(store.getState().user.isLoggedIn).toBe(true);
    members.findMember.mockRejectedValueOnce(notFound);
    await store.dispatch(renewSessionThunk());
    expect(store.getState().user.isLoggedIn).toBe(false);
  });

  it.each([
    ['can’t be asked', { code: 'NetworkError', message: '' }, true],
    ['has ended the session', { code: 'NotAuthorizedException', message: '' }, false],
  ])('lasts until the pool says otherwise: one that %s', async (_what, failure, isLoggedIn) => {
    const { store, register } = start();
    register[EVA] = { numeroSocio: 7, email: EVA, BBLLVelari: true };
    await store.dispatch(signIn());
    // Replaced after signing in, so the failure meets a session that is already running.
    jest.spyOn(memberPool, 'currentSession').mockRejectedValue(failure);
    // The caller gets the very same error object, whatever happens to the login.
    await expect(store.dispatch(requestSession())).rejects.toBe(failure);
    // The login state changes apart from the rejected promise, so it needs a moment before it is
    // checked.
    await settled();
    expect(store.getState().user.isLoggedIn).toBe(isLoggedIn);
  });
});

describe('a screen that is left', () => {
  // Each case holds back one of the two calls a sign-in makes: to the pool, or to the register
  // after the pool has accepted.
  it.each(['signIn', 'findMember'])('signs nobody in, however late “%s” answers', async step => {
    const { store, accounts, members, register } = start();
    register[EVA] = { numeroSocio: 7, email: EVA, BBLLVelari: true, marcaPreferida: '70' };
    let answer: () => void = () => undefined;
    const late = new Promise<void>(resolve => (answer = resolve));
    const slow: jest.Mock = step === 'signIn' ? accounts.signIn : members.findMember;
    // Kept so that the held call still does its normal work once released. For signIn this means
    // that the pool signs the member in after the screen has gone.
    const usual = slow.getMockImplementation() as (...given: string[]) => unknown;
    slow.mockImplementationOnce((...given: string[]) => late.then(() => usual(...given)));
    const running = store.dispatch(signIn());
    // Lets the thunk reach the held call before it is aborted; aborting earlier would test a
    // sign-in that never started.
    await settled();
    running.abort();
    // Settles on the abort, without waiting for the answer.
    await running;
    answer();
    await settled();
    const { user, auth, configuration } = store.getState();
    expect(user).toMatchObject({ isLoggedIn: false, flatProfile: undefined });
    expect(auth).toMatchObject({ isLoading: false, error: null, signIn: { signedIn: false } });
    expect(configuration.theme).toBe('Kiro');
    // The pool must be signed out again in both cases, even where its sign-in finishes after the
    // abort.
    expect(await memberPool.currentUserInfo()).toBeUndefined();
  });

  // The answer arrives after the abort. If it were stored, a sign-up with another address could
  // pass as confirmed.
  it('confirms no other address with the code of the one before', async () => {
    const { store, accounts, members } = start();
    fillIn(store);
    let answer: (response: string) => void = () => undefined;
    accounts.confirmSignUp.mockReturnValueOnce(new Promise(resolve => (answer = resolve)));
    const running = store.dispatch(confirm());
    await settled();
    running.abort();
    answer('SUCCESS');
    await settled();
    expect(store.getState().auth.signUp.cognitoResponse).toBeUndefined();
    expect(members.memberRegistration).not.toHaveBeenCalled();
  });
});

describe('signing up', () => {
  it('registers the member once the code is confirmed, and keeps nothing', async () => {
    const { store, members } = start();
    fillIn(store);
    await store.dispatch(confirm());
    expect(store.getState().auth.signUp.signedUp).toBe(true);
    // Comparing the whole list also proves that there was a single request. The birth date typed
    // as 09/02/1990 must be sent as 1990-02-09.
    expect(members.memberRegistration.mock.calls.map(([request]) => request)).toEqual([
      expect.objectContaining({ email: EVA, nombre: 'Eva', fechaNacimiento: '1990-02-09' }),
    ]);
    // Sign-up data may be held on the phone while the registration is pending, but none may remain
    // after success.
    expect([...mockHeld.keys()]).toEqual([]);
  });

  it('finishes a registration that failed at the next sign-in, after a restart', async () => {
    const { store, members, open } = start();
    fillIn(store);
    // The code is accepted and the registration after it fails, so the account exists in the pool
    // without a record in the register.
    members.memberRegistration.mockRejectedValueOnce(offline);
    await store.dispatch(confirm());
    expect(store.getState().auth.error).toMatchObject(offline);
    // What is kept for the later attempt must not include the password.
    expect([...mockHeld.values()].join()).not.toContain('Velari1!');

    // Nothing carries over in memory, so the registration has to be completed from storage.
    const later = open();
    // An unreachable register doesn't show that the member is missing, so this sign-in must not
    // send the registration again: the count below stays at 1.
    members.findMember.mockRejectedValueOnce(offline);
    await later.dispatch(signIn());
    expect(members.memberRegistration).toHaveBeenCalledTimes(1);
    // Now the register answers that it knows no such member, which sets off the second attempt.
    await later.dispatch(signIn('Velari1!', true));
    const [[first], [second]] = members.memberRegistration.mock.calls as [[unknown], [unknown]];
    // The repeated request must equal the first, although the new store never saw the form.
    expect(second).toEqual(first);
    expect(later.getState().user).toMatchObject({
      isLoggedIn: true,
      profile: { firstName: 'Eva' },
    });
    expect([...mockHeld.keys()]).toEqual([]);
  });

  it('keeps nothing on the phone after a wrong code', async () => {
    const { store, accounts } = start();
    fillIn(store);
    accounts.confirmSignUp.mockRejectedValueOnce({ code: 'CodeMismatchException', message: '' });
    await store.dispatch(confirm());
    expect(store.getState().auth.error).toMatchObject({ code: 'CodeMismatchException' });
    // A refused code leaves no account to finish, so the form's data must not stay behind.
    expect([...mockHeld.keys()]).toEqual([]);
  });

  // A code works once, so the second attempt has to go on from the confirmed step instead of
  // sending it again.
  it('asks the pool for the code once, though a later step has to be tried again', async () => {
    const { store, accounts, members } = start();
    fillIn(store);
    members.memberRegistration.mockRejectedValueOnce(offline);
    await store.dispatch(confirm());
    await store.dispatch(confirm());
    expect(accounts.confirmSignUp).toHaveBeenCalledTimes(1);
    expect(store.getState().auth).toMatchObject({ error: null, signUp: { signedUp: true } });
  });

  it('leads on to a new password when the account has another one', async () => {
    const { store, passwords } = start();
    // The pool confirms the code, but the sign-in that follows fails with the password from the
    // form. That must appear as needsPassword and not as an error.
    passwords[EVA] = 'Older1!!';
    fillIn(store);
    await store.dispatch(confirm());
    expect(store.getState().auth).toMatchObject({
      isLoading: false,
      error: null,
      signUp: { needsPassword: true },
    });
    // Stands for a completed password reset. The sign-in after it must still register the member
    // with the data typed earlier, hence the first name in the profile.
    passwords[EVA] = 'Newer1!!';
    await store.dispatch(signIn('Newer1!!', true));
    expect(store.getState().user).toMatchObject({
      isLoggedIn: true,
      profile: { firstName: 'Eva' },
    });
  });

  // The message "UNKNOWN" is read as a status of the account and clears the error; any other text
  // stays an error and leaves the status undefined.
  it.each([
    ['UNKNOWN', { userStatus: 'UNKNOWN', error: null }],
    ['no answer', { userStatus: undefined, error: { message: 'no answer' } }],
  ])('takes the account check’s failure “%s” for what it is', async (message, state) => {
    const { store, accounts } = start();
    accounts.validateUser.mockRejectedValue(new Error(message));
    await store.dispatch(validateUserThunk(EVA));
    expect(store.getState().auth).toMatchObject(state);
  });

  it('tells codes that went out from codes that went out again', async () => {
    const { store } = start();
    // Returns the pair [sent, reSent] for one of the two flows.
    const flags = (group: 'signUp' | 'forgotPassword') => {
      const { sent, reSent } = store.getState().auth[group];
      return [sent, reSent];
    };
    const seen = [];
    for (let time = 0; time < 4; time++) {
      await store.dispatch(resendSignUpThunk(EVA));
      await store.dispatch(forgotPasswordThunk(EVA));
      seen.push([flags('signUp'), flags('forgotPassword')]);
    }
    // One entry per round, with the sign-up pair before the password pair. The first round sets
    // sent and the second reSent. From then on the sign-up pair stays as it is, while the password
    // pair drops reSent in round three and sets it again in round four.
    expect(seen).toEqual([
      [
        [true, false],
        [true, false],
      ],
      [
        [false, true],
        [false, true],
      ],
      [
        [false, true],
        [false, false],
      ],
      [
        [false, true],
        [false, true],
      ],
    ]);
  });
});
