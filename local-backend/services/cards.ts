/*
 * Keeps members' saved cards in the shared state and reports on payments made through the gateway.
 * The card routes need a member and first find the member's record, whose number is the key under
 * which the cards are filed. The payment and terminal routes need only the app's token. Several
 * failures are told in the body, as "KO", with an ordinary 200 answer.
 */
import { ownRecord } from '../access';
import { type Service } from '../backend';
import { bodyOf, flagIn, numberIn, textIn } from '../body';
import { type SavedCard } from '../seeds/cards';

/** Members' saved cards, and what became of each payment order. */
export const cards: Service = (app, { state, only }) => {
  const forMembers = { preHandler: only.member };
  const forApp = { preHandler: only.app };

  app.post('/loyaltycrmsf/apexrest/findPaymentMethods', forMembers, async request => {
    const { numeroSocio } = ownRecord(state, request, numberIn(bodyOf(request), 'memberNumber'));
    return { paymentMethods: state.savedCards[numeroSocio] ?? [] };
  });

  app.post('/loyaltycrmsf/apexrest/createPaymentMethod', forMembers, async request => {
    const body = bodyOf(request);
    const { numeroSocio } = ownRecord(state, request, numberIn(body, 'memberNumber'));
    const card: SavedCard = {
      cardNumber: textIn(body, 'cardNumber'),
      expirationDate: textIn(body, 'expirationDate'),
      idUser: textIn(body, 'idUser'),
      tokenUser: textIn(body, 'tokenUser'),
      memberNumber: numeroSocio,
      cardBrand: textIn(body, 'cardBrand'),
      default_x: flagIn(body, 'default'),
      type: textIn(body, 'type'),
    };
    const held = (state.savedCards[numeroSocio] ??= []);
    // Number and expiry date together make a card known, so the same number with a new date is
    // saved as another card.
    const isKnown = held.some(
      ({ cardNumber, expirationDate }) =>
        cardNumber === card.cardNumber && expirationDate === card.expirationDate,
    );
    if (isKnown) return { message: 'KO', code: 200 };
    held.push(card);
    return { message: 'OK', code: 200 };
  });

  app.post('/loyaltycrmsf/apexrest/editPaymentMethods', forMembers, async request => {
    const body = bodyOf(request);
    const { numeroSocio } = ownRecord(state, request, numberIn(body, 'memberNumber'));
    const held = state.savedCards[numeroSocio] ?? [];
    const rest = held.filter(({ tokenUser }) => tokenUser !== textIn(body, 'tokenUser'));
    // Deleting is the one edit there is. If no card has the token, or the delete flag is not set,
    // the list stays as it was.
    if (rest.length === held.length || !flagIn(body, 'delete')) return { message: 'KO' };
    state.savedCards[numeroSocio] = rest;
    return { message: 'OK' };
  });

  app.get<{ Params: { order: string } }>(
    '/loyaltypayment/details/:order',
    forApp,
    async ({ params }) => {
      // An order can have several operations, and the last one decides. Its cents go out as euros,
      // 1250 as 12.5; an order without operations gives an empty object.
      const last = state.gateway.operations[params.order]?.at(-1);
      if (!last) return {};
      return {
        Response: last.errorId ? 'KO' : 'OK',
        ErrorID: last.errorId ?? null,
        IdUser: last.card?.idUser ?? null,
        TokenUser: last.card?.tokenUser ?? null,
        AmountEur: last.cents / 100,
        TransactionType: last.type === 'card' ? '107' : '3',
      };
    },
  );

  /** Each restaurant charges on a terminal of its own. */
  app.get<{ Params: { brand: string; restaurant: string } }>(
    '/panel/tpv/get_tpv/:brand/:restaurant',
    forApp,
    async ({ params }) => ({ terminal: `${params.brand}-${params.restaurant}` }),
  );
};
