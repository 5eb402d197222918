/*
 * Covers payments whose outcome the app does not hear at once, for bills and for orders, along
 * with settings in unexpected forms. Answers are cut off before paying, and each story returns the
 * page where the outcome should show.
 */
import {
  app,
  chargedOnce,
  comeBackLater,
  DETAILS,
  down,
  isCharged,
  loseAnswers,
  unsure,
} from './chargeSteps';

chargedOnce(['bill', 'order'], {
  'the answer gets lost': async (page, { pay }) => {
    await loseAnswers();
    await pay(page);
    return page;
  },
  'nobody answers, and people come back later': async (page, { pay }) => {
    await loseAnswers();
    await down(DETAILS);
    await pay(page);
    return comeBackLater(page);
  },
  'the back office does not know yet, and people pay again': async (page, { pay, payAgain }) => {
    // The bill needs several reads before it shows the payment, and the details are empty, so
    // neither source can confirm the first charge when people pay again.
    await app.changeTicket('890', { lateReads: 4 });
    await loseAnswers();
    await app.phone().route(DETAILS, route => route.fulfill({ json: {} }));
    await pay(page);
    await unsure(page);
    return payAgain(page);
  },
  'settings are written by hand': async (_, { open, pay }) => {
    // A new phone, so that both settings are in place before the app first asks for them.
    await app.takeNewPhone();
    // The settings travel as a JSON string inside the JSON answer. The value 'pronto' is no
    // number, so it can't serve as a delay.
    const payment_config = JSON.stringify({
      checkStatusScheduledMs: 'pronto',
      checkTransactionTypes: '3,6',
    });
    await app
      .phone()
      .route('**/remote-config', route => route.fulfill({ json: { payment_config } }));
    await app
      .phone()
      .route('**/parametros', route =>
        route.fulfill({ json: [{ variable: 'ta_waiting', valor: '20-30 min' }] }),
      );
    const page = await open();
    await pay(page);
    return page;
  },
  'the app closes, and somebody signs in': async (page, { pay }) => {
    await loseAnswers();
    await pay(page);
    await isCharged();
    // Signing in comes after the charge is known to have happened, so the payment was begun before
    // there was a member.
    await app.rememberMember('ana@example.com', 'Kiro');
    return app.open('/VELARI/HOME');
  },
});
