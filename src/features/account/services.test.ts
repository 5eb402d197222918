/*
 * Checks how the two account services turn answers into results or rejections, without a network.
 * An adapter put on each service's axios client ends the request in a canned answer, so the
 * client's own handling still runs around it. For the member register the adapter also records
 * requests in `sent`, which lets a test look at the headers or prove that nothing went out.
 */
import { AxiosError, type AxiosResponse, type InternalAxiosRequestConfig } from 'axios';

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
    // Reads `answer` when a request is made, not when the adapter is installed, so a test can
    // change it between two calls.
    members.client.defaults.adapter = async config => {
      sent.push(config);
      return { status: 200, data: answer, headers: {}, statusText: '', config } as AxiosResponse;
    };
  });

  // Each row has a label, a call, an answer that must resolve and one that must reject. Both come
  // with status 200, so the body decides: for a brand, `success: true` passes and the text 'true'
  // fails.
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
    ['a search told nothing', () => members.findMember('a@b.es'), { numeroSocio: 7 }, {}],
    ['a search for nobody', () => members.findMember('a@b.es'), { numeroSocio: 7 }, { code: 404 }],
    ['the consents kept', () => members.findOptIn('7'), [{ brands: [] }], []],
  ])('tells whether %s succeeded', async (_what, call, success, failure) => {
    answer = success;
    await expect(call()).resolves.toBeTruthy();
    answer = failure;
    await expect(call()).rejects.toBeTruthy();
    // The session's token goes out as it is, with no scheme such as Bearer before it.
    expect(sent[0]?.headers).toMatchObject({ Authorization: 'of-ana', scope: 'socio' });
  });

  // A 404 in the body is kept as the error's code, while a web page or a 429 leaves the axios code
  // standing. The session check relies on the difference: it takes ERR_BAD_REQUEST for an open
  // question, but a plain 404 for a member who no longer exists, whose account it then forgets on
  // the phone.
  it.each([
    [404, { code: 404, message: 'Member not found' }, 404],
    [404, '<html>Not found</html>', 'ERR_BAD_REQUEST'],
    [429, { code: 'TOO_MANY', message: 'Later' }, 'ERR_BAD_REQUEST'],
  ])('takes a status of %s with %j for %s', async (status, data, code) => {
    // In axios it is the adapter that rejects a bad status, so this one has to throw the error
    // itself.
    members.client.defaults.adapter = async config => {
      const response = { status, data, headers: {}, statusText: '', config } as AxiosResponse;
      throw new AxiosError('', AxiosError.ERR_BAD_REQUEST, config, {}, response);
    };
    await expect(members.findMember('a@b.es')).rejects.toMatchObject({ code });
  });

  it('writes to no record without a member number', async () => {
    // The number is missing in different ways: no record, undefined, or empty text.
    const calls = [
      () => members.editMember(contactEdit({})),
      () => members.changeFavoriteBrand('66', undefined),
      () => members.deleleMember('Otro', ''),
      () => members.updateOptIn(optInUpdate({ club: true })),
    ];
    // The async wrapper turns a synchronous throw into a rejection, so a call may refuse either
    // way.
    for (const call of calls)
      await expect((async () => call())()).rejects.toMatchObject({ code: 'MEMBER_REQUIRED' });
    expect(sent).toEqual([]);
  });
});

describe('the account check', () => {
  const accounts = new AuthService();
  const check = (data: unknown, status = 200) => {
    accounts.client.defaults.adapter = async config => {
      // The address must be escaped: a bare `+` can be read as a space, and a bare `&` would begin
      // another parameter. The `@` may go either way.
      expect(accounts.client.getUri(config)).toMatch(/mail\?email=a%2Bb%26c(@|%40)example\.com$/);
      return { status, data, headers: {}, statusText: '', config } as AxiosResponse;
    };
    return accounts.validateUser('a+b&c@example.com');
  };

  it.each([
    [{ response: { statusCode: 200, response: { UserStatus: 'CONFIRMED' } } }, 'CONFIRMED'],
    [{ response: { statusCode: 200, response: null } }, undefined],
  ])('reads %j', async (body, status) => {
    // The 200 inside the body counts, although the response itself carries 500.
    expect(await check(body, 500)).toBe(status);
  });

  // A 422 in the body becomes 'UNKNOWN', on which `useAccountRequest` goes ahead and signs the
  // address up. Other failures must therefore stay distinct from it.
  it.each([
    [{ response: { statusCode: 422 } }, { message: 'UNKNOWN' }],
    [{ response: { statusCode: 500 } }, { response: { statusCode: 500 } }],
    ['<html>Wi-Fi</html>', { code: 'UNEXPECTED_ANSWER' }],
  ])('fails on %j', async (body, failure) => {
    await expect(check(body)).rejects.toMatchObject(failure);
  });
});
