/*
 * Plays the shops' service: it signs customer tokens, registers customers and keeps baskets and
 * orders in the shared state. A caller first needs the app's token, then trades it for a guest's
 * or member's customer token, which the basket and order routes read to tell whose data is meant.
 * Basket handlers find the basket through basketOf, change it, and most answer through changed,
 * which also renews its time to live. Placing an order turns a basket into an order, whose notes
 * and payment cards can still be changed afterwards.
 */
import { randomUUID } from 'crypto';
import { type FastifyRequest } from 'fastify';

import { type Service } from '../../backend';
import { type Body, bodyOf, isRecord, listIn, numberIn, recordIn, textIn } from '../../body';
import { Refusal } from '../../refusal';
import { type State } from '../../state';
import { readToken, signToken, tokenKey, hasEnded } from '../../tokens';
import { type Basket, documentOf, newLine, storeOf } from './baskets';
import { orderCalled, orderDocument, orderOfBasket, placeOrder } from './orders';
import { pricesOf, type WantedLine } from './pricing';

const SHOPS = ['KR', 'DS', 'PL', 'QT'];
const TOKEN_SECONDS = 30 * 60;

/**
 * Tells a field that was left out, which is fine, from one that is there and has to pass textIn.
 */
const optional = (body: Body, name: string) =>
  body[name] === undefined ? undefined : textIn(body, name);

const wantedLine = (body: Body): WantedLine => ({
  product_id: textIn(body, 'product_id'),
  quantity: numberIn(body, 'quantity'),
  c_ard_qualifiers: optional(body, 'c_ard_qualifiers'),
  c_ard_masterID: optional(body, 'c_ard_masterID'),
});

/** A basket ends some time after its last change, a guest's sooner. */
function dropLapsed({ commerce, settings }: State) {
  // The limit itself is already too late: with 60 seconds set, a basket last changed exactly 60
  // seconds ago is dropped.
  commerce.baskets = commerce.baskets.filter(({ owner, changedAt }) => {
    const seconds = owner ? settings.memberBasketSeconds : settings.guestBasketSeconds;
    return Date.now() - changedAt < seconds * 1000;
  });
}

/** Customers, baskets and orders of the four brands' shops. */
export const commerce: Service = (app, { config, state, only }) => {
  const key = tokenKey(config, 'customer');
  // Without a customer the token is a guest's. Either kind lasts 1800 seconds.
  const newToken = (customer?: string) => signToken({ customer }, TOKEN_SECONDS, key);

  /** The member's customer id; nothing for a guest. */
  const customerOf = ({ headers }: FastifyRequest) => {
    // A missing header becomes the text "undefined" and goes through the same check as any other
    // wrong token.
    const claims = readToken(String(headers.ecommercesession), key);
    if (!claims || hasEnded(claims)) throw new Refusal(401, 'The customer token is not valid');
    return claims.customer as string | undefined;
  };
  const forApp = { preHandler: only.app };
  // The app's token is checked first, then the customer's. The id is thrown away here; handlers
  // that need it call customerOf again.
  const forCustomer = {
    preHandler: [only.app, async (request: FastifyRequest) => void customerOf(request)],
  };

  // Runs ahead of the routes' own checks, so an unknown shop gives 404 even without a token.
  // Routes without a brand pass.
  app.addHook('preHandler', async ({ params }) => {
    const { brand } = params as { brand?: string };
    if (brand && !SHOPS.includes(brand)) throw new Refusal(404, `There is no shop ${brand}`);
  });

  const customerBySub = (sub: string) => state.commerce.customers.find(known => known.sub === sub);
  const customerAnswer = (customer?: { id: string; no: string }) => {
    if (!customer) throw new Refusal(404, 'There is no such customer');
    return { customer_id: customer.id, customer_no: customer.no };
  };

  app.post('/guestcustomers/:brand/auth', forApp, async () => ({ token: newToken() }));

  app.post('/customers/:brand/auth', forApp, async request => {
    const body = bodyOf(request);
    if (textIn(body, 'client_id') !== config.DWSSO_CLIENT_ID)
      throw new Refusal(401, 'Unknown client');
    // The login is the pool account's sub behind a prefix: "Cognito-abc" looks for "abc".
    const customer = customerBySub(textIn(body, 'login', /^Cognito-./).slice('Cognito-'.length));
    // customerAnswer comes first and throws for an unknown customer. A token signed without an id
    // would be a guest's.
    return { ...customerAnswer(customer), token: newToken(customer?.id) };
  });

  app.get<{ Querystring: { external_id?: string } }>(
    '/customers/:brand/profile',
    forCustomer,
    async ({ query }) => customerAnswer(customerBySub(query.external_id ?? '')),
  );

  app.post('/customers/:brand/auth/signup', forCustomer, async (request, reply) => {
    const body = bodyOf(request);
    const sub = textIn(body, 'external_id');
    // Called only for its check; the address is not stored with the customer.
    textIn(body, 'email', /@/);
    if (!state.pool.accounts.some(account => account.sub === sub))
      throw new Refusal(400, 'Nobody has that external id');
    // A second sign-up is sent by hand, because the common error handler could not give it the
    // fault object.
    if (customerBySub(sub)) {
      const fault = { type: 'CustomerAlreadyRegisteredException' };
      return reply.code(400).send({ fault });
    }
    // Numbers follow the count of customers: after two, the next is "3".
    const customer = { id: randomUUID(), no: String(state.commerce.customers.length + 1), sub };
    state.commerce.customers.push(customer);
    return customerAnswer(customer);
  });

  type OfBasket = { Params: { brand: string; id: string } };

  /** The caller's own basket, in the shop that it was opened in. */
  const basketOf = (request: FastifyRequest): Basket => {
    // Lapsed baskets go first, so one that has ended gets the same 404 as one that never was.
    dropLapsed(state);
    const { brand, id } = request.params as OfBasket['Params'];
    const owner = customerOf(request);
    // Id, shop and owner must all fit. A guest has no owner id, so a guest's token finds only
    // baskets without an owner, and a member's only their own.
    const basket = state.commerce.baskets.find(
      known => known.id === id && known.brand === brand && known.owner === owner,
    );
    if (!basket) throw new Refusal(404, `There is no basket ${id}`);
    return basket;
  };
  // Marks the basket as just used and gives its new document. Plain reading does not come through
  // here, so it does not prolong a basket's life.
  const changed = (basket: Basket) => {
    basket.changedAt = Date.now();
    return documentOf(state, basket);
  };

  app.post<OfBasket>('/:brand/baskets', forCustomer, async request => {
    const body = bodyOf(request);
    const [shipment] = listIn(body, 'shipments');
    const store = storeOf(state, textIn(body, 'c_ard_idStore'));
    // The changedAt of 0 lasts only until changed sets the real time below; left at 0, the basket
    // would count as lapsed on the next look.
    const basket: Basket = {
      id: randomUUID(),
      brand: request.params.brand,
      owner: customerOf(request),
      changedAt: 0,
      storeId: store.centroCostosSap,
      storeName: textIn(body, 'c_ard_nameStore'),
      priceBook: optional(body, 'c_ard_idPricebook'),
      email: String(recordIn(body, 'customer_info').email ?? ''),
      shippingMethod: textIn(recordIn(shipment ?? {}, 'shipping_method'), 'id'),
      lines: [],
      instruments: [],
    };
    // Comes after the whole body has been read, so a refused request leaves no basket behind.
    state.commerce.baskets.push(basket);
    return changed(basket);
  });

  app.get<OfBasket>('/details/:brand/baskets/:id', forCustomer, async request =>
    documentOf(state, basketOf(request)),
  );

  app.get<{ Params: { brand: string; customer: string } }>(
    '/details/:brand/customer/:customer/baskets',
    forCustomer,
    async request => {
      const { brand, customer } = request.params;
      // A guest has no id that could equal the one in the path and is refused as well.
      if (customerOf(request) !== customer) throw new Refusal(403, 'Not your baskets');
      dropLapsed(state);
      const own = state.commerce.baskets.filter(
        basket => basket.owner === customer && basket.brand === brand,
      );
      // Without baskets the answer is an empty object, not an empty list.
      return own.length ? { baskets: own.map(basket => documentOf(state, basket)) } : {};
    },
  );

  app.delete<OfBasket>('/delete/:brand/basket/:id', forCustomer, async (request, reply) => {
    const { id } = basketOf(request);
    // basketOf has already made sure that the basket is the caller's, so the id is enough here.
    state.commerce.baskets = state.commerce.baskets.filter(basket => basket.id !== id);
    return reply.code(204).send();
  });

  app.post<OfBasket>('/products/:brand/baskets/:id/items', forCustomer, async request => {
    const basket = basketOf(request);
    const { body } = request;
    // This body is a list and not a record, so it is checked here; an empty list is refused too.
    if (!Array.isArray(body) || !body.length || !body.every(isRecord))
      throw new Refusal(400, 'Lines come as a list');
    const store = storeOf(state, basket.storeId);
    // All lines are built before the first is added, so one refused line keeps out the whole
    // request. Prices are those of the basket's own restaurant.
    basket.lines.push(...body.map(line => newLine(state, store, wantedLine(line))));
    return changed(basket);
  });

  const lineOf = (basket: Basket, { params }: FastifyRequest) => {
    const { item } = params as { item: string };
    const line = basket.lines.find(({ item_id }) => item_id === item);
    if (!line) throw new Refusal(400, `The basket has no line ${item}`);
    return line;
  };

  app.patch<OfBasket>('/quantity/:brand/baskets/:id/items/:item', forCustomer, async request => {
    const basket = basketOf(request);
    const line = lineOf(basket, request);
    const { c_ard_masterID, ...wanted } = wantedLine(bodyOf(request));
    // Worked out before the line is touched, so a refusal here leaves it as it was.
    const prices = pricesOf(state, storeOf(state, basket.storeId), wanted);
    // An option in the place of its product, or the product again.
    const master = c_ard_masterID ?? line.c_ard_masterID ?? line.product_id;
    // A line for product 100 that is changed to 101 keeps 100 as its master; changed back to 100,
    // it has none. The item_id stays, and qualifiers that the body leaves out are cleared.
    Object.assign(line, wanted, {
      prices,
      c_ard_masterID: master === wanted.product_id ? undefined : master,
    });
    return changed(basket);
  });

  app.delete<OfBasket>('/products/:brand/baskets/:id/items/:item', forCustomer, async request => {
    const basket = basketOf(request);
    // Finding the line first gives a 400 for an unknown one, where the filter alone would quietly
    // remove nothing.
    const { item_id } = lineOf(basket, request);
    basket.lines = basket.lines.filter(line => line.item_id !== item_id);
    return changed(basket);
  });

  app.put<OfBasket>(
    '/details/:brand/baskets/:id/address/shipping/me',
    forCustomer,
    async (request, reply) => {
      // The basket is looked up before the address is read, so an unknown basket gives 404 even if
      // the address is incomplete as well.
      basketOf(request).shippingAddress = addressIn(bodyOf(request));
      return reply.code(204).send();
    },
  );

  app.put<OfBasket>('/details/:brand/baskets/:id/address/billing', forCustomer, async request => {
    const basket = basketOf(request);
    basket.billingAddress = addressIn(bodyOf(request));
    return changed(basket);
  });

  app.post<OfBasket>(
    '/details/:brand/baskets/:id/payment/instrument',
    forCustomer,
    async request => {
      const basket = basketOf(request);
      // Adds to the instruments already there; the new id is the one by which the card can be
      // replaced once the order is made.
      basket.instruments.push({
        payment_instrument_id: randomUUID(),
        payment_card: cardIn(bodyOf(request)),
      });
      return changed(basket);
    },
  );

  app.post<OfBasket>(
    '/products/:brand/baskets/:id/price/adjustments',
    forCustomer,
    async request => {
      const basket = basketOf(request);
      const body = bodyOf(request);
      const value = Number(recordIn(body, 'discount').value);
      // Written as a negation so that NaN, from a missing or unreadable value, is refused too;
      // "value <= 0" would let it through.
      if (!(value > 0)) throw new Refusal(400, 'A discount is an amount above 0');
      // A basket holds one discount at a time, so the old one has to be deleted before another is
      // set.
      if (basket.discount) throw new Refusal(409, 'The basket has a discount');
      const promotion = textIn(body, 'promotion_id');
      // Rounding gives whole cents: 4.35 * 100 falls just short of 435.
      basket.discount = { id: randomUUID(), promotion, cents: Math.round(value * 100) };
      return changed(basket);
    },
  );

  app.delete<{ Params: OfBasket['Params'] & { adjustment: string } }>(
    '/details/:brand/baskets/:id/price_adjustments/:adjustment',
    forCustomer,
    async request => {
      const basket = basketOf(request);
      // Also refuses when there is no discount at all, as undefined never equals the id in the
      // path.
      if (basket.discount?.id !== request.params.adjustment)
        throw new Refusal(400, 'The basket has no such discount');
      basket.discount = undefined;
      return changed(basket);
    },
  );

  app.post<OfBasket>('/:brand/order', forCustomer, async request => {
    const id = textIn(bodyOf(request), 'basket_id');
    // This route names the basket in its body, but basketOf reads the id from the path's
    // parameters, so it is put there.
    request.params.id = id;
    // Looks for an earlier order from the same basket first. With usedBasketStatus at 200 a
    // repeated request gets that order again; any other status refuses it. Only if there is none
    // does the basket itself have to be found.
    const made = orderOfBasket(state, id, customerOf(request));
    const { usedBasketStatus: status } = state.settings;
    if (made && status !== 200) throw new Refusal(status, `The basket ${id} has been ordered`);
    return orderDocument(state, made ?? placeOrder(state, basketOf(request)));
  });

  app.get<{ Params: { brand: string; customer: string }; Querystring: Record<string, string> }>(
    '/customers/:brand/customer/:customer/orders',
    forCustomer,
    async request => {
      const { brand, customer } = request.params;
      if (customerOf(request) !== customer) throw new Refusal(403, 'Not your orders');
      const { count = '100', start = '0', 'cross-sites': ofAllShops } = request.query;
      // With cross-sites set to "true" the orders of all shops count, otherwise only those of the
      // shop in the path.
      const own = state.commerce.orders.filter(
        ({ basket }) =>
          basket.owner === customer && (ofAllShops === 'true' || basket.brand === brand),
      );
      // The page is cut after filtering: start 100 and count 50 give the orders 100 to 149, while
      // total still counts all that matched.
      const data = own.slice(Number(start), Number(start) + Number(count));
      return {
        _v: '1',
        _type: 'customer_order_result',
        count: data.length,
        data: data.map(order => orderDocument(state, order)),
        start: Number(start),
        total: own.length,
      };
    },
  );

  /** A member's order is theirs alone. */
  const orderOf = (request: FastifyRequest) => {
    const { brand, no } = request.params as { brand: string; no: string };
    const order = orderCalled(state, no);
    // The order keeps its basket, so owner and shop are compared on that. A mismatch gives 404 and
    // does not tell that the order exists.
    if (order.basket.owner !== customerOf(request) || order.basket.brand !== brand)
      throw new Refusal(404, `There is no order ${no}`);
    return order;
  };

  app.patch(
    '/details/:brand/order/:no/payment/:instrument',
    forCustomer,
    async (request, reply) => {
      const { instrument } = request.params as { instrument: string };
      const held = orderOf(request).basket.instruments.find(
        ({ payment_instrument_id: id }) => id === instrument,
      );
      if (!held) throw new Refusal(404, `The order has no payment instrument ${instrument}`);
      // Only the card is replaced; the instrument keeps its id, so it can be changed again.
      held.payment_card = cardIn(bodyOf(request));
      return reply.code(204).send();
    },
  );

  app.post('/details/:brand/orders/:no/notes', forCustomer, async (request, reply) => {
    const body = bodyOf(request);
    orderOf(request).notes.push({
      created_by: textIn(body, 'created_by'),
      creation_date: textIn(body, 'creation_date'),
      subject: '',
      text: textIn(body, 'text'),
    });
    return reply.code(204).send();
  });

  app.get('/details/:brand/orders/:no/notes', forCustomer, async request => ({
    notes: orderOf(request).notes,
  }));
};

function cardIn(body: Body) {
  const card = recordIn(body, 'payment_card');
  // Keeps just the last four characters: a number ending in 1234 is stored as twelve X and 1234.
  const masked_number = `XXXXXXXXXXXX${textIn(card, 'number').slice(-4)}`;
  return { card_type: textIn(card, 'card_type'), masked_number };
}

/** Refuses an address without what the courier needs. */
function addressIn(body: Body) {
  // textIn is called for its refusal alone; the body is then kept whole, with whatever other
  // fields it has.
  for (const name of ['last_name', 'address1', 'city', 'country_code']) textIn(body, name);
  return body;
}
