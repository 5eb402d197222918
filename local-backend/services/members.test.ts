/** @jest-environment node */
import { CognitoUser } from 'amazon-cognito-identity-js';

import { poolAt, signIn, startForTests } from '../testing';

/**
 * One server for all tests here. It is set before the first test runs, so helpers may use it
 * inside their bodies but not while the file loads.
 */
let server: Awaited<ReturnType<typeof startForTests>>;

beforeAll(async () => {
  // The client's phone version warns of weak random numbers outside a phone.
  jest.spyOn(console, 'warn').mockImplementation(() => undefined);
  server = await startForTests();
});
afterAll(() => server.close());
// Puts the state back before each test, because the tests change members, coupons and tickets, and
// would otherwise depend on their order.
beforeEach(() => server.call('/control/reset', 'POST'));

type Headers = Record<string, string>;
/**
 * A request with a body is a POST unless a method is given, so PATCH has to be named. The status
 * isn't checked: tests read the code from the JSON body.
 */
const ask = async (headers: Headers, path: string, body?: unknown, method?: string) =>
  (await server.call(path, method ?? (body ? 'POST' : 'GET'), body, headers)).json();

const user = (Username: string) => new CognitoUser({ Username, Pool: poolAt(server.url) });
/**
 * Signs in through the real Cognito client against the local pool, then sends the access token
 * with the scope of a member. The default password fits the members that are in the state from the
 * start.
 */
async function memberHeaders(email: string, password = 'Velari1!'): Promise<Headers> {
  const session = await signIn(user(email), password);
  return { authorization: session.getAccessToken().getJwtToken(), scope: 'socio' };
}
/**
 * The app itself logs in at the auth service and sends no scope, unlike a member.
 */
async function appHeaders(): Promise<Headers> {
  const login = { username: 'velari-app', password: 'local-only' };
  return { authorization: (await ask({}, '/auth/token', login)).token };
}
const find = (headers: Headers, email: string) =>
  ask(headers, '/register/apexrest/findMember', { email });
/**
 * Takes off the outer response. For a known account there is another one inside, which is why some
 * tests read response again.
 */
const accountStatus = async (email: string) =>
  (await ask({}, `/accounts/api/users/validate/mail?email=${email}`)).response;

it('takes a person from sign-up through membership to leaving', async () => {
  const email = 'eva@example.com';
  const eva = user(email);
  // resolve is passed as the callback, so an error would also resolve the promise. A sign-up or
  // confirmation that failed would show at the sign-in below.
  await new Promise(resolve => poolAt(server.url).signUp(email, 'Secreta2?', [], [], resolve));
  await new Promise(resolve => eva.confirmRegistration('123456', true, resolve));
  const headers = await memberHeaders(email, 'Secreta2?');
  // An account in the pool doesn't make a member yet, so the search finds nobody.
  expect(await find(headers, email)).toMatchObject({ code: 404 });

  // Lacks the postal code, the birth date and the club, so it is refused. The 9000 points are
  // there to see that nobody can bring a balance along: the member starts at 0.
  const known = { email, nombre: 'Eva', apellido1: 'Gil', movil: '699999999', saldoPuntos: 9000 };
  const register = (body: object) => ask(headers, '/register/apexrest/memberRegistration', body);
  expect(await register(known)).toMatchObject({ code: 400 });
  const whole = {
    ...known,
    codigoPostal: '28001',
    fechaNacimiento: '1990-02-03',
    BBLLVelari: true,
  };
  const { code, numeroSocio } = await register(whole);
  expect(code).toBe(200);
  // Registering the same person again gives the same number, not a second member.
  expect((await register(whole)).numeroSocio).toBe(numeroSocio);

  // The level is sent together with the name, but only the name may change: further down the
  // member is still "Bronce".
  const edit = { numeroSocio, nombre: 'Eva María', tierLevel: 'Oro', hijos: [] };
  expect(await ask(headers, '/register/apexrest/editMember', edit)).toMatchObject({ code: 200 });
  const account = `/register/data/v57.0/sobjects/Account/OMN_MemberNumber__c/${numeroSocio}/`;
  const brand = { OMN_FavoriteBrand__r: { OMN_ExternalId__c: '70' } };
  // The preferred brand is set through the account's address, and findMember then shows it as
  // marcaPreferida.
  expect(await ask(headers, account, brand, 'PATCH')).toMatchObject({ success: true });
  expect(await find(headers, email)).toMatchObject({
    nombre: 'Eva María',
    marcaPreferida: '70',
    tierLevel: 'Bronce',
    saldoPuntos: 0,
  });

  // The same PATCH that changes a brand ends the membership when it carries a reason for leaving.
  // Afterwards neither the member nor the account can be found.
  const leave = { OMN_DischargeReason__pc: 'Otro motivo', OMN_LowChannel__pc: 'App' };
  expect(await ask(headers, account, leave, 'PATCH')).toMatchObject({ success: true });
  expect(await find(headers, email)).toMatchObject({ code: 404 });
  expect(await accountStatus(email)).toEqual({ statusCode: 422 });
});

it("closes others' records", async () => {
  // All of these ask for the records of one member, by email or by the number 1001. A new route
  // that takes a member belongs in this list.
  const requests: [string, string, object?][] = [
    ['POST', '/register/apexrest/findMember', { email: 'ana@example.com' }],
    ['POST', '/register/apexrest/memberRegistration', { email: 'ana@example.com' }],
    ['POST', '/register/apexrest/memberUnification', { email: 'ana@example.com' }],
    ['POST', '/register/apexrest/editMember', { numeroSocio: 1001, nombre: 'X' }],
    ['POST', '/register/apexrest/findOptIn', { memberNumber: '1001' }],
    ['POST', '/register/apexrest/updateOptIn', { memberNumber: '1001', brands: [] }],
    ['PATCH', '/register/data/v57.0/sobjects/Account/OMN_MemberNumber__c/1001/', {}],
    ['GET', '/loyalty/loyaltyheroku/coupons/members/1001'],
    ['GET', '/loyalty/loyaltyheroku/transactions/historical/members/1001/'],
  ];
  // Carla is signed in, but as somebody else, so she gets 403. The empty headers stand for a
  // caller without a token, who gets 401.
  const carla = await memberHeaders('carla@example.com');
  for (const [method, path, body] of requests) {
    const answers = [carla, {}].map(headers => server.call(path, method, body, headers));
    const statuses = (await Promise.all(answers)).map(({ status }) => status);
    // The path is compared with itself so that a failure shows which request it was.
    expect([path, ...statuses]).toEqual([path, 403, 401]);
  }
});

it('joins what a member had in both former clubs', async () => {
  const email = 'beto@example.com';
  const beto = user(email);
  // Asking for a new password puts the account into RESET_REQUIRED, and the code with the new
  // password brings it back to CONFIRMED.
  await new Promise((onSuccess, onFailure) => beto.forgotPassword({ onSuccess, onFailure }));
  expect((await accountStatus(email)).response).toEqual({ UserStatus: 'RESET_REQUIRED' });
  await new Promise<unknown>((onSuccess, onFailure) =>
    beto.confirmPassword('123456', 'Nueva123!', { onSuccess, onFailure }),
  );
  expect((await accountStatus(email)).response).toEqual({ UserStatus: 'CONFIRMED' });

  const headers = await memberHeaders(email, 'Nueva123!');
  expect(await find(headers, email)).toMatchObject({ BBLLVelari: false, saldoPuntos: 100 });
  // The member has 100 points in one club before the move, and 60 more come from the other: 100 +
  // 60 = 160.
  const move = { email, BBLLVelari: true, nombre: 'Alberto', saldoPuntos: 100 };
  // A second request, after a lost answer, adds nothing.
  for (let i = 0; i < 2; i += 1) {
    expect(await ask(headers, '/register/apexrest/memberUnification', move)).toMatchObject({
      code: 200,
    });
  }
  expect(await find(headers, email)).toMatchObject({
    BBLLVelari: true,
    nombre: 'Alberto',
    saldoPuntos: 160,
  });
  const { consumos } = await ask(
    headers,
    '/loyalty/loyaltyheroku/transactions/historical/members/1002/',
  );
  // The history must explain the balance: its two rows of 60 and 100 add up to the 160 above, with
  // no third row from the repeated request.
  expect(consumos.map((row: { puntos: number }) => row.puntos)).toEqual([60, 100]);
});

it('keeps a coupon on its ticket, and refuses what does not go with it', async () => {
  const headers = await appHeaders();
  // An empty step applies the coupon to the ticket, and "/preview" merely shows what it would do.
  // The card decides whose coupons count.
  const discount = (Codigo: string, step = '', Tarjeta = '1001') =>
    ask(headers, `/pos/api/v1/pay-and-go${step}/discount`, {
      IdTienda: '101',
      ceco: '1001',
      LineaDeNegocio: 'KR',
      IdFactura: '890',
      Descuentos: [{ Codigo, Descripcion: '' }],
      Socios: [{ Codigo: '77', Tarjeta }],
    });
  const refused = { error: 'Incompatible Coupon', statusCode: 409 };
  // Codes that exist but don't go with this ticket or member give 409, whereas 6001 gives 404.
  expect(await discount('5002')).toMatchObject(refused);
  expect(await discount('6004', '', '1005')).toMatchObject(refused);
  expect(await discount('6001')).toMatchObject({ statusCode: 404 });

  const reduced = { Ticket: { Precio: 32.4, TotalPendientePago: 32.4 } };
  expect(await discount('5001', '/preview')).toMatchObject(reduced);
  // The look ahead has left the ticket free for another coupon.
  expect(await discount('5003', '/preview')).toMatchObject({ Ticket: { Precio: 34.2 } });
  // Applying the same coupon twice leaves the price at 32.4, not reduced again. From then on the
  // ticket is bound to it, and 5003, which the preview still allowed, is refused.
  expect(await discount('5001')).toMatchObject(reduced);
  expect(await discount('5001')).toMatchObject(reduced);
  expect(await discount('5003')).toMatchObject(refused);
});

it('answers pictures, icons and tickets at the addresses that it gives', async () => {
  const ana = await memberHeaders('ana@example.com');
  const { cupones } = await ask(
    ana,
    '/loyalty/loyaltyheroku/coupons/members/1001?couponOrder=DESC',
  );
  const { consumos } = await ask(
    ana,
    '/loyalty/loyaltyheroku/transactions/historical/members/1001/',
  );
  const { records } = await ask(await appHeaders(), '/cms/catalogs/beneficios');
  const teasers = await ask(ana, '/cms/statics/v2/promotions');
  // Coupons and benefits already carry whole addresses, while teasers have a path that still needs
  // the host and the images prefix. Missing pictures are dropped before the check.
  const pictures: string[] = [
    ...cupones.flatMap((coupon: Headers) => [coupon.imagenPromocion, coupon.logo]),
    ...records.map((benefit: Headers) => benefit.OMN_Url__c),
    ...teasers.map((teaser: Headers) => `${server.url}/images${teaser.image}`),
  ].filter(Boolean);
  // server.call wants a path, so the server's own address is cut off first.
  const status = async (address: string) =>
    (await server.call(address.replace(server.url, ''), 'HEAD')).status;
  // The set folds all answers into their different statuses. An empty list of pictures would fail
  // as well, since an empty set isn't equal to one that holds 200.
  expect(new Set(await Promise.all(pictures.map(status)))).toEqual(new Set([200]));
  const tickets = consumos.flatMap((row: Headers) => row.urlDeFactura ?? []);
  // Both kinds of ticket appear in this history, in this order: one with a page, and one whose
  // address is given although it answers 404.
  expect(await Promise.all(tickets.map(status))).toEqual([200, 404]);
  // The encoded slash makes the path point to state.ts, one folder above the pictures. That file
  // exists, so a 404 shows that the folder's limit holds.
  expect(await status('/images/..%2fstate.ts')).toBe(404);
});
