/*
 * Stands in for a payment gateway with test cards. The merchant's calls need a key and answer with
 * an address for the browser; the pages there need none and are found by the random id of a visit.
 * A form visit stores a card and records its entry, which gives the merchant the ids for a later
 * charge. A charge is accepted or refused at once, or waits for the holder's answer on a challenge
 * page. Operations recorded per order are the shared truth: whether an order is paid is read from
 * them each time.
 */
import { randomUUID } from 'crypto';
import { type FastifyReply, type FastifyRequest } from 'fastify';

import { type Service } from '../../backend';
import { type Body, bodyOf, numberIn, recordIn, textIn } from '../../body';
import { Refusal } from '../../refusal';
import { type GatewayCard, TEST_CARDS } from '../../seeds/cards';
import { settleOrder } from '../orders';
import { settleTicket } from '../tickets';
import { paymentsOf, record, type Visit } from './operations';
import { challengePage, formPage, resultPage } from './pages';

type OfVisit = { Params: { id: string } };

/**
 * This code and the next two are recorded with an operation. The last two are only answered to the
 * merchant and leave no trace under the order.
 */
const CARD_REFUSED = 123;
const CHARGE_REFUSED = 101;
const CHALLENGE_FAILED = 102;
const UNKNOWN_CARD = 103;
const ALREADY_PAID = 104;

/** The refusals of an answer; `errorCode` 0 is none. */
const refusal = (errorCode: number) => ({ errorCode, challengeUrl: null, authCode: null });

/**
 * The moment from which a card is no longer good. Date counts months from 0, so the month as
 * written is already the next one: `12/40` gives 1 January 2041, and the card works through all of
 * December. `1240` and `12 / 40` read the same; anything else gives undefined.
 */
const lastDay = (expiry: string) => {
  const [, month = '', year = ''] = /^(0[1-9]|1[0-2])\s*\/?\s*(\d\d)$/.exec(expiry.trim()) ?? [];
  return month ? new Date(2000 + Number(year), Number(month), 1) : undefined;
};

/** The card gateway: its calls, and the pages that it shows inside the app. */
export const gateway: Service = (app, { config, state }) => {
  const forMerchant = {
    preHandler: async ({ headers }: FastifyRequest) => {
      if (headers['paycomet-api-token'] !== config.PAYCOMET_API_KEY)
        throw new Refusal(401, 'The gateway key is missing or wrong');
    },
  };
  const html = (reply: FastifyReply, page: string) =>
    reply.type('text/html; charset=utf-8').header('cache-control', 'no-store').send(page);

  // The visit is kept by reference, and the challenge's answer later changes it in place. The
  // address takes the host that the caller used, and its path must match the page routes below
  // under the prefix `/paycomet`.
  const openPage = (request: FastifyRequest, kind: Visit['kind'], visit: Visit) => {
    const id = randomUUID();
    state.gateway.visits[id] = visit;
    return `http://${request.host}/paycomet/pages/${kind}/${id}`;
  };
  // An unknown id and an id of the other kind get the same 404, so a form's address never opens a
  // challenge. The cast is needed because comparing with a generic `kind` doesn't narrow the type.
  const visitOf = <Kind extends Visit['kind']>(id: string, kind: Kind) => {
    const visit = state.gateway.visits[id];
    if (visit?.kind !== kind) throw new Refusal(404, 'This page has closed');
    return visit as Visit & { kind: Kind };
  };
  const wayOf = (payment: Body) => ({
    order: textIn(payment, 'order'),
    urlOk: textIn(payment, 'urlOk', /^https?:/),
    urlKo: textIn(payment, 'urlKo', /^https?:/),
  });
  // Runs after refused charges too, and is handed only the order, not the outcome.
  const settle = (order: string) => {
    settleOrder(state, order);
    settleTicket(state, order);
  };
  const cardOf = ({ idUser, tokenUser }: Body) =>
    state.gateway.cards.find(card => card.idUser === idUser && card.tokenUser === tokenUser);

  app.post('/form', forMerchant, async request => {
    const way = wayOf(recordIn(bodyOf(request), 'payment'));
    return { errorCode: 0, challengeUrl: openPage(request, 'form', { kind: 'form', ...way }) };
  });

  app.post('/payments/preauth', forMerchant, async request => {
    const payment = recordIn(bodyOf(request), 'payment');
    const way = wayOf(payment);
    textIn(payment, 'originalIp');
    const cents = numberIn(payment, 'amount');
    if (!cents) throw new Refusal(400, 'There is nothing to charge');

    // Comes before the card is looked up, so a paid order answers 104 whatever the card. Refused
    // charges don't count, and such an order can be tried again.
    if (paymentsOf(state.gateway, way.order).length) return refusal(ALREADY_PAID);
    const card = cardOf(payment);
    if (!card) return refusal(UNKNOWN_CARD);
    const answer = {
      errorCode: 0,
      amount: String(cents),
      currency: payment.currency,
      methodId: payment.methodId,
      order: way.order,
      authCode: null as string | null,
      challengeUrl: null as string | null,
      idUser: card.idUser,
      tokenUser: card.tokenUser,
      cardCountry: 'ESP',
      methodData: null,
    };
    // Nothing is recorded or settled yet; that waits until the holder answers the page.
    if (card.charges === 'challenge') {
      const visit = { kind: 'challenge', ...way, card, cents, isOver: false } as const;
      return { ...answer, challengeUrl: openPage(request, 'challenge', visit) };
    }
    // An undefined `errorId` is what makes the recorded charge count as paid.
    const errorId = card.charges === 'refuse' ? CHARGE_REFUSED : undefined;
    record(state.gateway, way.order, { type: 'charge', cents, card, errorId });
    settle(way.order);
    return errorId ? refusal(errorId) : { ...answer, authCode: randomUUID().slice(0, 6) };
  });

  app.post<{ Params: { order: string } }>(
    '/payments/:order/info',
    forMerchant,
    async ({ params }) => ({ errorCode: 0, payment: { order: params.order } }),
  );

  app.post('/cards/info', forMerchant, async request => {
    const card = cardOf(bodyOf(request));
    if (!card) return { errorCode: UNKNOWN_CARD };
    const { pan, expiryDate, cardBrand } = card;
    return { errorCode: 0, pan, expiryDate, cardBrand };
  });

  app.get<OfVisit>('/pages/form/:id', async ({ params }, reply) => {
    visitOf(params.id, 'form');
    return html(reply, formPage());
  });

  app.post<OfVisit>('/pages/form/:id', async ({ params, body }, reply) => {
    const { order, urlOk, urlKo } = visitOf(params.id, 'form');
    const fields = new URLSearchParams(String(body));
    const number = (fields.get('number') ?? '').replace(/\D/g, '');
    const expiry = fields.get('expiry') ?? '';
    const known = TEST_CARDS[number];
    if (!known) return html(reply, formPage('Este número no es de una tarjeta de prueba.'));
    if (
      !/^\d{3,4}$/.test(fields.get('cvv') ?? '') ||
      !((lastDay(expiry)?.getTime() ?? 0) > Date.now())
    )
      return html(reply, formPage('Revisa la caducidad y el CVV.'));

    // The refusal is recorded before the redirect, so it can be looked up once the app sees
    // `urlKo`. Status 303 has the browser fetch that address with GET rather than post the card
    // again.
    if (known.charges === 'no entry') {
      record(state.gateway, order, { type: 'card', cents: 0, errorId: CARD_REFUSED });
      return reply.redirect(urlKo, 303);
    }
    // Counts on from the cards already held: with one there, the next is 7002. This stays unique
    // as long as cards are only added.
    const idUser = String(7001 + state.gateway.cards.length);
    // Only the last four digits of the number are kept. The expiry is brought to one form: `12 /
    // 40` becomes `1240`, then `12/40`.
    const card: GatewayCard = {
      idUser,
      tokenUser: randomUUID(),
      pan: `XXXX-XXXX-XXXX-${number.slice(-4)}`,
      expiryDate: expiry.replace(/\D/g, '').replace(/^../, '$&/'),
      cardBrand: known.brand,
      charges: known.charges,
    };
    state.gateway.cards.push(card);
    record(state.gateway, order, { type: 'card', cents: 0, card });
    return reply.redirect(urlOk, 303);
  });

  app.get<OfVisit>('/pages/challenge/:id', async ({ params }, reply) => {
    const { card, cents, urlOk, urlKo } = visitOf(params.id, 'challenge');
    const amount = `${(cents / 100).toFixed(2).replace('.', ',')} €`;
    const merchant = config.PAYCOMET_MERCHANT_DESCRIPTION ?? '';
    // The last nine characters of the masked number, such as `XXXX-4444`.
    return html(reply, challengePage({ amount, merchant, urlOk, urlKo, card: card.pan.slice(-9) }));
  });

  app.post<OfVisit>('/pages/challenge/:id', async ({ params, body }) => {
    const visit = visitOf(params.id, 'challenge');
    const { order, card, cents } = visit;
    // Another page may have paid it meanwhile.
    const isPaid = paymentsOf(state.gateway, order).length > 0;
    // The first answer decides, and a repeated one changes nothing. There is no await between the
    // check and the record, so two pages answered together can't both charge. An accept that comes
    // too late records nothing and reports `isPaid` false.
    if (!visit.isOver && !(isPaid && body === 'accept')) {
      // Anything but `accept` counts as a refusal, cancelling included.
      const errorId = body === 'accept' ? undefined : CHALLENGE_FAILED;
      record(state.gateway, order, { type: 'charge', cents, card, errorId });
      settle(order);
      visit.isPaid = !errorId;
    }
    // The visit is closed but not deleted, so asking again repeats its result instead of giving a
    // 404.
    visit.isOver = true;
    return { isPaid: !!visit.isPaid };
  });

  app.get<{ Params: { outcome: string } }>('/result/:outcome', async ({ params }, reply) =>
    html(reply, resultPage(params.outcome === 'ok')),
  );
};
