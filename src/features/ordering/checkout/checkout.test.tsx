/*
 * Follows a payment from the checkout screen to its outcome. The first group polls a charge that
 * was stored beforehand and checks the one result handed to the callback; the second renders the
 * payment screen, or a bare component around one hook, with a basket in the store and fake
 * services. What people would see is read from the screen, from the modal in the store or from a
 * mocked alert. Charges live in storage and the clock is shared, so tests that set them must put
 * them back.
 */
import { act, screen, userEvent, waitFor } from '@testing-library/react-native';

import { clock } from '@/core/clock';
import { FlowType } from '@/core/ordering/flowType';
import { CHARGES, remove, save } from '@/core/storage';
import type { TokenizedPayment } from '@/features/payments';
import * as alerts from '@/platform/alert';
import { openBasket } from '@/testing/basket';
import { publishRemoteValues } from '@/testing/remoteValues';
import { renderHookIn, renderScreen, signOut } from '@/testing/renderScreen';

import { PaymentTADScreen } from './PaymentTADScreen';
import type { Confirmation } from './placeOrder';
import { type PaymentEnd, useCheckPayment } from './useCheckPayment';
import { useEarlierPayments } from './useEarlierPayments';
import { usePayRun } from './usePayRun';

describe('a payment that is waited for', () => {
  // Told apart by `TransactionType` alone: both have the response OK, yet only '6' ends the wait
  // as paid.
  const open = { Response: 'OK', TransactionType: '1' } as const;
  const paid = { Response: 'OK', TransactionType: '6' } as const;

  const params = { order: { order_no: 'aa-1', flow: FlowType.TAKE_AWAY }, paymentId: 'Vl22-1' };
  const next = { name: 'PROCESS_PAYMENT_TAD_SCREEN', params };
  // The hook is given only the payment's id, so the stored charge has to carry the same one,
  // 'Vl22-1'. Its date is that of the run, which keeps it recent.
  const charge = { order: 'Vl22-1', agreedOn: new Date().toISOString(), isSent: true, next };
  beforeEach(() => save(CHARGES, [charge]));
  afterEach(() => remove(CHARGES));

  // A KO isn't final by itself: the first row reads open, KO, paid and ends as paid at the third
  // read. Without a paid answer the wait ends after four reads, as refused if they were KO and as
  // open if nothing was decided.
  it.each<[string, (TokenizedPayment | undefined)[], PaymentEnd, number]>([
    ['is found complete', [open, { Response: 'KO' }, paid], 'paid', 3],
    ['is found after a read that failed', [undefined, paid], 'paid', 2],
    ['is not called refused when it stays open', [], 'open', 4],
    ['is refused', Array.from({ length: 4 }, () => ({ Response: 'KO' }) as const), 'refused', 4],
  ])('%s', async (_, answers, end, reads) => {
    // `waitFor` gives up after a second by default, so the reads have to follow each other
    // quickly.
    publishRemoteValues({ payment_config: { checkStatusTimes: 2, checkStatusScheduledMs: 100 } });
    const getDetails = jest.fn(async () => {
      // The length is asked, not the value, because an `undefined` in the list stands for a read
      // that fails. With `answers.shift() ?? open` the second row would never throw. Once the list
      // is used up, the payment stays open.
      const answer = answers.length ? answers.shift() : open;
      if (!answer) throw new Error('down');
      return answer;
    });
    const onResult = jest.fn();
    renderHookIn(() => useCheckPayment('Vl22-1', onResult), {
      services: { payments: { getDetails } },
    });
    await waitFor(() => expect(onResult).toHaveBeenCalledWith(end));
    expect(getDetails).toHaveBeenCalledTimes(reads);
  });

  it('is never denied, nor waited for without end, when something breaks', async () => {
    jest.spyOn(console, 'error').mockImplementation();
    // An object where a list of charges belongs. The outcome must be 'open', since a broken record
    // says nothing about whether money was taken.
    await save(CHARGES, { of: 'another kind' });
    const onResult = jest.fn();
    renderHookIn(() => useCheckPayment('Vl22-1', onResult));
    await waitFor(() => expect(onResult).toHaveBeenCalledWith('open'));
  });

  it('is not waited for longer when nobody answers', async () => {
    jest.useFakeTimers();
    const onResult = jest.fn();
    // This promise never settles, so only a time limit within the hook can bring a result in the
    // 25 seconds that are advanced.
    renderHookIn(() => useCheckPayment('Vl22-1', onResult), {
      services: { payments: { getDetails: () => new Promise(() => undefined) } },
    });
    await act(() => jest.advanceTimersByTimeAsync(25_000));
    // Real timers come back before the assertion, so that a failing one doesn't leave fake timers
    // to the tests that follow.
    jest.useRealTimers();
    expect(onResult).toHaveBeenCalledWith('open');
  });
});

describe('the checkout', () => {
  const member = { numeroSocio: 7, email: 'ana@example.com', nombre: 'Ana', movil: '612345678' };
  const basket = { basket_id: 'b1', order_total: 20 };
  // The same document with an order number, which is what makes it an order for the tests below.
  const order = { ...basket, order_no: 'aa-1' };

  // Both ways empty the store and set the attempts from 2 back to 0. They differ in the service
  // call: one deletion for a basket, none once there is an order number.
  it.each([
    ['deletes the basket', basket, 1],
    ['forgets a basket that has become an order', order, 0],
  ])('%s when people cancel', async (_, orderEcommerce, deletions) => {
    const deleteBasket = jest.fn(async () => undefined);
    const { store } = await renderScreen(<PaymentTADScreen />, {
      route: 'PAYMENT_TAD_SCREEN',
      member,
      state: {
        ...openBasket('b1', { orderEcommerce }),
        deliveryTakeaway: { paymentAttemps: 2 },
      },
      services: { baskets: { deleteBasket }, savedCards: { findPaymentMethods: async () => [] } },
    });
    await userEvent.press(screen.getByRole('button', { name: 'Cancelar pedido' }));
    // Says yes to the question that the button has put into the store, by calling the modal's
    // callback directly.
    await act(async () => store.getState().shoppingCart.modal?.callback?.());
    await waitFor(() => expect(store.getState().shoppingCart.data.basketId).toBeUndefined());
    expect(deleteBasket).toHaveBeenCalledTimes(deletions);
    expect(store.getState().deliveryTakeaway.paymentAttemps).toBe(0);
  });

  // The document in the store has no `order_total`, while the one that the service gives has 20.
  // So the amount can appear only after the second read.
  it('takes a total that it can’t read for none, and reads it again', async () => {
    const getBasket = jest.fn(async () => basket);
    await renderScreen(<PaymentTADScreen />, {
      member,
      state: openBasket('b1', { orderEcommerce: { basket_id: 'b1' } }),
      services: { baskets: { getBasket }, savedCards: { findPaymentMethods: async () => [] } },
    });
    // Of the products, and of all.
    expect(screen.getAllByText('No disponible')).toHaveLength(2);
    await userEvent.press(screen.getByText('Volver a intentar'));
    expect(await screen.findByText('20,00 €')).toBeOnTheScreen();
  });

  // Amount and restaurant are left out together when unknown. The expected text runs on to the
  // next sentence, 'Si', so that a stray 'de' or 'en' before the full stop would fail.
  it.each([
    [16.9, 'Kiro Centro', 'se ha cobrado tu pedido de 16,90 € en Kiro Centro. Si'],
    [undefined, undefined, 'se ha cobrado tu pedido. Si'],
  ])('tells which order may have been paid: %s', async (order_total, c_ard_nameStore, text) => {
    const order = { order_no: 'aa-1', flow: FlowType.TAKE_AWAY, order_total, c_ard_nameStore };
    const next = { name: 'PROCESS_PAYMENT_TAD_SCREEN', params: { order, paymentId: 'p' } };
    const agreedOn = new Date().toISOString();
    await save(CHARGES, [{ order: 'p', agreedOn, isSent: true, next }]);
    const alert = jest.spyOn(alerts, 'showAlert').mockImplementation();
    let mayPay: ReturnType<typeof useEarlierPayments> | undefined;
    const Checkout = () => {
      mayPay = useEarlierPayments();
      return null;
    };
    await renderScreen(<Checkout />);
    // Not awaited: the mocked alert presses no button, so the test doesn't count on an answer.
    void mayPay?.();
    await waitFor(() => expect(alert).toHaveBeenCalled());
    expect(alert.mock.calls[0]?.[0].message).toContain(text);
    alert.mockRestore();
    // The clean-up in the first group doesn't reach this one, and a charge left behind would be
    // found by later tests.
    await remove(CHARGES);
  });

  it('tells nobody that a payment failed whose payer has left', async () => {
    // Replaced as soon as the basket is asked for; calling it then lets that read finish. This
    // holds the payment halfway for as long as the test needs.
    let answer = () => {};
    const getBasket = jest.fn(
      () => new Promise<typeof basket>(give => (answer = () => give(basket))),
    );
    let run: ReturnType<typeof usePayRun> | undefined;
    const Checkout = () => {
      // Assigned on each render, so `run?.isRunning` below tells the latest state and not that of
      // the first render.
      run = usePayRun({ findTerminal: async () => '1' });
      return null;
    };
    const { store } = await renderScreen(<Checkout />, {
      member,
      state: openBasket('b1', { orderEcommerce: basket }),
      services: { baskets: { getBasket } },
    });
    // `void` keeps `act` from waiting for the payment, which can't end before `answer` is called.
    await act(async () => void run?.handleConfirmPayment({ total: 20 } as Confirmation));
    await waitFor(() => expect(getBasket).toHaveBeenCalled());
    expect(run?.isRunning).toBe(true);
    // Signing out comes before the answer. The run must still finish and free itself, but leave no
    // modal to whoever uses the phone next.
    act(() => signOut(store));
    await act(async () => answer());
    expect(run?.isRunning).toBe(false);
    expect(store.getState().shoppingCart.modal).toBeUndefined();
  });

  // No basket is put into the store, which is how the screen comes to have nothing to pay.
  it('leads home when there is nothing to pay', async () => {
    const { route } = await renderScreen(<PaymentTADScreen />, {
      route: 'PAYMENT_TAD_SCREEN',
      member,
      services: { savedCards: { findPaymentMethods: async () => [] } },
    });
    await waitFor(() => expect(route()?.name).toBe('HOME'));
  });

  it('of a delivery records a card that was entered for it', async () => {
    const log = jest.spyOn(console, 'log').mockImplementation();
    const { store } = await renderScreen(<PaymentTADScreen />, {
      member,
      state: openBasket('b1', {
        orderEcommerce: basket,
        shop: { flowType: FlowType.DELIVERY },
      }),
      services: { savedCards: { findPaymentMethods: async () => [] } },
    });
    // Searches the arguments of all logged calls at once; the text splits into more than one piece
    // when it occurs. Asking before and after the dispatch shows that the card causes the entry,
    // not the opening of the screen.
    const entries = () =>
      JSON.stringify(log.mock.calls).split('agregar metodo de pago formulario').length > 1;
    expect(entries()).toBe(false);
    const type = 'payment/setTemporalPaymentMethodAction';
    act(() => void store.dispatch({ type, payload: { data: { tokenUser: 't1' } } }));
    expect(entries()).toBe(true);
    log.mockRestore();
  });

  it('asks a member for the phone that the club does not know', async () => {
    await renderScreen(<PaymentTADScreen />, {
      member: { ...member, movil: undefined },
      state: openBasket('b1', { orderEcommerce: basket }),
      services: { savedCards: { findPaymentMethods: async () => [] } },
    });
    // The empty field shows that the missing number is not filled with some other text, while the
    // name still comes from the member.
    const phone = screen.getByLabelText('Número de teléfono');
    expect(phone).toHaveDisplayValue('');
    expect(screen.getByLabelText('Nombre')).toHaveDisplayValue('Ana');
    await userEvent.type(phone, '612345678');
    await userEvent.press(screen.getByRole('button', { name: 'Cerrar el formulario' }));
    // Nine digits are typed without blanks; the closed form shows them grouped as 3, 2, 2 and 2.
    expect(screen.getByText('612 34 56 78')).toBeOnTheScreen();
  });

  // The same two openings on each day of the week, 13:00 to 16:00 and 20:00 to 23:00, so the
  // weekday of the fixed date plays no part.
  const lunch = ['L', 'M', 'X', 'J', 'V', 'S', 'D'].map(diaSemana => ({
    tipoDia: '5',
    diaSemana,
    horaInicio: '13:00',
    horaFin: '16:00',
    horaInicio2: '20:00',
    horaFin2: '23:00',
  }));
  // Sets the clock before rendering, as the screen judges the opening hours by it. `fields` is
  // spread first, so it can add to the basket but can't replace the document or the shop.
  const open = (document: object, time: string, fields = {}) => {
    clock.setForTests(`2026-12-17T${time}:00+01:00`);
    return renderScreen(<PaymentTADScreen />, {
      member,
      state: openBasket('b1', {
        ...fields,
        orderEcommerce: document,
        shop: {
          flowType: FlowType.TAKE_AWAY,
          restaurantId: '1001',
          restaurantGU: { centroCostosSap: '1001', horarioSf: lunch },
        },
      }),
      services: {
        savedCards: { findPaymentMethods: async () => [] },
        payments: { getDetails: async () => ({}) },
      },
    });
  };
  // Holds for the whole group, wherever it stands in it.
  afterEach(() => clock.setForTests());

  it('of a closed restaurant offers a later time', async () => {
    // 16:05 is five minutes after the first opening ends and well before the second begins at
    // 20:00, so 20:30 is a time that can be offered.
    await open(basket, '16:05');
    expect(screen.getByText('El restaurante está cerrado ahora. Elige otra hora.')).toBeVisible();
    await userEvent.press(screen.getByRole('button', { name: '20:30' }));
    await userEvent.press(screen.getByRole('button', { name: 'Continuar' }));
    await userEvent.press(screen.getByRole('button', { name: 'Confirmar' }));
    expect(await screen.findByText('20:30 hr')).toBeOnTheScreen();
    expect(screen.queryByText('El restaurante está cerrado ahora.')).toBeNull();
  });

  it('an order that the restaurant can’t make any more gives its dishes back', async () => {
    const alert = jest.spyOn(alerts, 'showAlert').mockImplementation();
    const dishes = [{ item_id: '1', product_id: '300', quantity: 1 }];
    const { store } = await open({ ...order, product_items: dishes }, '16:05', {
      productList: dishes,
    });
    // The last alert is the one that is on the screen; its button is pressed by calling `onPress`,
    // because the mock shows nothing.
    const cancel = alert.mock.lastCall?.[0].buttons?.find(({ text }) => text === 'Cancelar pedido');
    await act(async () => cancel?.onPress?.());
    // The basket's id goes, yet its dishes aren't lost: the modal offers to recover them.
    await waitFor(() =>
      expect(store.getState().shoppingCart.modal?.button_text).toBe('Sí, recuperar'),
    );
    expect(store.getState().shoppingCart.data.basketId).toBeUndefined();
    alert.mockRestore();
  });

  it.each([
    ['can be changed', basket, true],
    ['stays as it is once it exists, and says why', order, false],
  ])('an order %s', async (_, document, isOpen) => {
    // 14:00 lies within the first opening, so nothing but the order number decides whether things
    // can be changed.
    await open(document, '14:00');
    const ways = /^Modificar/;
    // `queryAllByRole` gives an empty list where `getAllByRole` would throw, which the row without
    // buttons needs.
    expect(screen.queryAllByRole('button', { name: ways })).toHaveLength(isOpen ? 3 : 0);
    expect(!!screen.queryByText(/^Tu pedido ya no puede ser modificado/)).toBe(!isOpen);
    const comment = screen.getByLabelText('Comentarios (opcional)');
    // React Native takes a text field without this prop for editable, hence the `true`.
    expect(comment.props.editable ?? true).toBe(isOpen);
  });
});
