import type { AxiosResponse, InternalAxiosRequestConfig } from 'axios';

import { registerMemberSession } from '@/core/http';

import { AuthService } from './authService';
import { MemberService } from './memberService';
import { contactEdit, optInUpdate } from './requests';

describe('the member register', () => {
  const members = new MemberService();
  let sent: InternalAxiosRequestConfig[];
  let answer: unknown;

  beforeEach(() => {
    sent = [];
    registerMemberSession({
      current: async () => ({ accessToken: 'of-ana', isValid: true }),
      renew: async () => ({ accessToken: 'of-ana' }),
    });
    members.client.defaults.adapter = async config => {
      sent.push(config);
      return { status: 200, data: answer, headers: {}, statusText: '', config } as AxiosResponse;
    };
  });

  it.each<[string, () => Promise<unknown>, unknown, unknown]>([
    [
      'an edit',
      () => members.editMember(contactEdit({}, { numeroSocio: 7, email: '' })),
      { code: 200 },
      { code: '200' },
    ],
    ['a brand', () => members.changeFavoriteBrand('66', 7), { success: true }, { success: 'true' }],
    ['a farewell', () => members.deleleMember('Otro', '7'), { success: true }, {}],
    [
      'consents',
      () => members.updateOptIn(optInUpdate({}, 7)),
      { success: 'yes' },
      { success: false },
    ],
    ['a search', () => members.findMember('a@b.es'), { numeroSocio: 7 }, undefined],
    ['a search for nobody', () => members.findMember('a@b.es'), { numeroSocio: 7 }, { code: 404 }],
    ['the consents kept', () => members.findOptIn('7'), [{ brands: [] }], []],
  ])('tells whether %s succeeded', async (_what, call, success, failure) => {
    answer = success;
    await expect(call()).resolves.toBeTruthy();
    answer = failure;
    await expect(call()).rejects.toMatchObject({ message: 'Something went wrong' });
    expect(sent[0]?.headers).toMatchObject({ Authorization: 'of-ana', scope: 'socio' });
  });

  it('writes to no record without a member number', async () => {
    const calls = [
      () => members.editMember(contactEdit({})),
      () => members.changeFavoriteBrand('66', undefined),
      () => members.deleleMember('Otro', ''),
      () => members.updateOptIn(optInUpdate({ club: true })),
    ];
    for (const call of calls)
      await expect((async () => call())()).rejects.toMatchObject({ code: 'MEMBER_REQUIRED' });
    expect(sent).toEqual([]);
  });
});

describe('the account check', () => {
  const fetched = jest.spyOn(globalThis, 'fetch');
  afterAll(() => fetched.mockRestore());

  const check = (body: string) => {
    fetched.mockResolvedValue({ json: async () => JSON.parse(body) } as Response);
    return new AuthService().validateUser('a+b&c@example.com');
  };

  it.each([
    ['{"response":{"statusCode":200,"response":{"UserStatus":"CONFIRMED"}}}', 'CONFIRMED'],
    ['{"response":{"statusCode":200}}', undefined],
  ])('reads %s', async (body, status) => {
    expect(await check(body)).toBe(status);
    expect(fetched.mock.lastCall?.[0]).toMatch(/\?email=a%2Bb%26c%40example\.com$/);
  });

  it.each([
    ['{"response":{"statusCode":422}}', { message: 'UNKNOWN' }],
    ['{"response":{"statusCode":500}}', { response: { statusCode: 500 } }],
    ['not JSON', expect.any(SyntaxError)],
  ])('fails on %s', async (body, failure) => {
    await expect(check(body)).rejects.toEqual(
      'message' in failure ? expect.objectContaining(failure) : failure,
    );
  });
});
