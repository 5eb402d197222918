import { combineReducers, configureStore } from '@reduxjs/toolkit';

import { KEY_ECOMMERCE_DATA } from '@/core/http';
import { loadString, saveString } from '@/core/storage';
import type { AppDispatch, RootState, Services } from '@/core/store';
import { latestMiddleware } from '@/core/store/latest';
import { memberPool, type MemberSession } from '@/platform/memberPool';
import { protectedStorage } from '@/platform/storage';
import { configurationReducer } from '@/theme';

import {
  confirmSignUpThunk,
  forgotPasswordThunk,
  resendSignUpThunk,
  signInThunk,
  validateUserThunk,
} from './authOperations';
import { authSlice, setPageOneReducer, setPageTwoReducer } from './authSlice';
import { generatePartnerQrThunk } from './memberOperations';
import type { MemberRecord, QrResult } from './memberRecord';
import type { MemberRegistrationRequest } from './requests';
import { getCurrentUserSessionThunk, renewSessionThunk, signOutThunk } from './session';
import { userSlice } from './userSlice';

const mockHeld = new Map<string, string>();
jest.mock('@/platform/storage', () => {
  const store = {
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

const session: MemberSession = {
  isValid: () => true,
  getAccessToken: () => ({ getJwtToken: () => 'jwt', payload: { sub: 'sub' } }),
};

interface Store {
  dispatch: AppDispatch;
  getState: () => RootState;
}

/** A member pool and a register, as far as the flows see them. */
function start() {
  let signedIn: string | undefined;
  const passwords: Record<string, string> = { [EVA]: 'Velari1!' };
  const register: Record<string, MemberRecord> = {};

  jest
    .spyOn(memberPool, 'currentUserInfo')
    .mockImplementation(async () => (signedIn ? { username: signedIn } : undefined));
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
      register[request.email] = { ...request, numeroSocio: 7 };
      return { code: 200, numeroSocio: 7 };
    }),
  };
  const qr = { generatePartnerQr: jest.fn<Promise<QrResult>, [number]>() };

  const open = () =>
    configureStore({
      reducer: combineReducers({
        user: userSlice.reducer,
        auth: authSlice.reducer,
        configuration: configurationReducer,
      }),
      middleware: defaults =>
        defaults({
          thunk: { extraArgument: { accounts, members, qr } as unknown as Services },
          serializableCheck: false,
          immutableCheck: false,
        }).concat(latestMiddleware),
    }) as unknown as Store;
  return { accounts, members, qr, passwords, register, open, store: open() };
}

const signIn = (password = 'Velari1!', requiresBBLLVelari?: boolean) =>
  signInThunk({ email: EVA, password, requiresBBLLVelari });

beforeEach(() => {
  mockHeld.clear();
  jest.spyOn(console, 'error').mockImplementation(() => undefined);
});
afterEach(() => jest.restoreAllMocks());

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
    await saveString(KEY_ECOMMERCE_DATA, 'of somebody else');
    await store.dispatch(signIn());
    const { user, auth, configuration } = store.getState();
    expect(user).toMatchObject({ isLoggedIn: true, username: EVA, contact: { partnerId: 7 } });
    expect(auth.signIn).toMatchObject({ signedIn: true, response: { username: EVA } });
    expect(configuration).toMatchObject({ theme: 'Pellini', favoriteBrand: 'Pellini' });
    expect(await loadString(KEY_ECOMMERCE_DATA)).toBeNull();
  });

  it.each([
    ['a wrong password', 'other', undefined, { code: 'INCORRECT_PASSWORD' }],
    ['terms that had to be accepted', 'Velari1!', true, { message: 'Something went wrong' }],
  ])('signs out again after %s', async (_what, password, required, error) => {
    const { store, register } = start();
    register[EVA] = { numeroSocio: 7, email: EVA };
    await store.dispatch(signIn(password, required));
    expect(store.getState().auth).toMatchObject({ isLoading: false, error });
    expect(store.getState().user).toMatchObject({ isLoggedIn: false, flatProfile: undefined });
    expect(await memberPool.currentUserInfo()).toBeUndefined();
  });

  it('lets nobody in before the terms, not even by a check in the background', async () => {
    const { store, register } = start();
    const record = { numeroSocio: 7, email: EVA, nombre: 'Eva' };
    register[EVA] = record;
    await store.dispatch(signIn());
    expect(store.getState().auth.signIn.signedIn).toBe(true);
    await store.dispatch(renewSessionThunk());
    expect(store.getState().user).toMatchObject({ isLoggedIn: false, flatProfile: record });
    register[EVA] = { ...record, BBLLVelari: true };
    await store.dispatch(getCurrentUserSessionThunk());
    expect(store.getState().user.isLoggedIn).toBe(true);
  });
});

describe('signing up', () => {
  it('registers the member once the code is confirmed, and keeps nothing', async () => {
    const { store, members } = start();
    fillIn(store);
    await store.dispatch(confirm());
    expect(store.getState().auth.signUp.signedUp).toBe(true);
    expect(members.memberRegistration.mock.calls).toEqual([
      [expect.objectContaining({ email: EVA, nombre: 'Eva', fechaNacimiento: '1990-02-09' })],
    ]);
    expect([...mockHeld.keys()]).toEqual([]);
  });

  it('finishes a registration that failed at the next sign-in, after a restart', async () => {
    const { store, members, open } = start();
    fillIn(store);
    members.memberRegistration.mockRejectedValueOnce(offline);
    await store.dispatch(confirm());
    expect(store.getState().auth.error).toMatchObject(offline);
    expect([...mockHeld.values()].join()).not.toContain('Velari1!');

    const later = open();
    members.findMember.mockRejectedValueOnce(offline);
    await later.dispatch(signIn());
    expect(members.memberRegistration).toHaveBeenCalledTimes(1);
    await later.dispatch(signIn('Velari1!', true));
    expect(members.memberRegistration.mock.calls[1]).toEqual(
      members.memberRegistration.mock.calls[0],
    );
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
    expect([...mockHeld.keys()]).toEqual([]);
  });

  it('asks the pool for the code once, though a later step has to be tried again', async () => {
    const { store, accounts, members } = start();
    fillIn(store);
    members.memberRegistration.mockRejectedValueOnce(offline);
    await store.dispatch(confirm());
    await store.dispatch(confirm());
    expect(accounts.confirmSignUp).toHaveBeenCalledTimes(1);
    expect(store.getState().auth).toMatchObject({ error: undefined, signUp: { signedUp: true } });
  });

  it('leads on to a new password when the account has another one', async () => {
    const { store, passwords } = start();
    passwords[EVA] = 'Older1!!';
    fillIn(store);
    await store.dispatch(confirm());
    expect(store.getState().auth).toMatchObject({
      isLoading: false,
      error: undefined,
      signUp: { needsPassword: true },
    });
    passwords[EVA] = 'Newer1!!';
    await store.dispatch(signIn('Newer1!!', true));
    expect(store.getState().user).toMatchObject({
      isLoggedIn: true,
      profile: { firstName: 'Eva' },
    });
  });

  it.each([
    ['UNKNOWN', { userStatus: 'UNKNOWN', error: undefined }],
    ['no answer', { userStatus: undefined, error: { message: 'no answer' } }],
  ])('takes the account check’s failure “%s” for what it is', async (message, state) => {
    const { store, accounts } = start();
    accounts.validateUser.mockRejectedValue(new Error(message));
    await store.dispatch(validateUserThunk(EVA));
    expect(store.getState().auth).toMatchObject(state);
  });

  it('tells codes that went out from codes that went out again', async () => {
    const { store } = start();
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

describe('a member who leaves', () => {
  async function signedIn() {
    const world = start();
    world.register[EVA] = { numeroSocio: 7, email: EVA, BBLLVelari: true, saldoPuntos: 90 };
    await world.store.dispatch(signIn());
    return world;
  }

  it('leaves nothing behind, answers that are still on their way included', async () => {
    const { store, qr, members, register } = await signedIn();
    const answers: ((code: QrResult) => void)[] = [];
    qr.generatePartnerQr.mockImplementation(() => new Promise(resolve => answers.push(resolve)));
    const code = (chain: string) => ({ chain, requestId: '1' });

    const first = store.dispatch(generatePartnerQrThunk(7));
    answers[0]?.(code('of Eva'));
    await first;
    expect(store.getState().user.QR.chain).toBe('of Eva');

    const late = store.dispatch(generatePartnerQrThunk(7));
    let found: (record: MemberRecord) => void = () => undefined;
    members.findMember.mockImplementationOnce(() => new Promise(resolve => (found = resolve)));
    const check = store.dispatch(getCurrentUserSessionThunk());
    await new Promise(process.nextTick);
    await protectedStorage.setItem(KEY_ECOMMERCE_DATA, 'basket token');
    await store.dispatch(signOutThunk());
    answers[1]?.(code('late'));
    found(register[EVA] as MemberRecord);
    await Promise.all([late, check]);

    expect(store.getState().user).toEqual({
      ...userSlice.getInitialState(),
      isLoggedIn: false,
    });
    expect([...mockHeld.keys()]).toEqual([]);
  });

  it('gives way to another member, whose card is not the last one’s', async () => {
    const { store, qr, register, passwords } = await signedIn();
    qr.generatePartnerQr.mockResolvedValue({ chain: 'of Eva', requestId: '1' });
    await store.dispatch(generatePartnerQrThunk(7));
    register['leo@example.com'] = { numeroSocio: 8, email: 'leo@example.com', BBLLVelari: true };
    passwords['leo@example.com'] = 'Velari1!';
    await store.dispatch(signInThunk({ email: 'leo@example.com', password: 'Velari1!' }));
    expect(store.getState().user).toMatchObject({ QR: { chain: '' }, contact: { partnerId: 8 } });
  });

  it.each([Number.NaN, 0, 7.5])('asks for no code for the member number %s', async number => {
    const { store, qr } = await signedIn();
    await store.dispatch(generatePartnerQrThunk(number));
    expect(qr.generatePartnerQr).not.toHaveBeenCalled();
    expect(store.getState().user.isLoadingQR).toBe(false);
  });
});
