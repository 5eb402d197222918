/*
 * Tests the dialogs that are raised from anywhere in the app: lost connection, feature flag and
 * basket. The first two go through a real store, and the connection dialog also needs the Shell,
 * which supplies a small app context and a host that draws the modal. The basket dialog is driven
 * by props alone. Links and navigation are mocked, so the tests read where the app would have
 * gone.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { type ReactNode, useState } from 'react';
import { Button } from 'react-native';
import { Provider } from 'react-redux';

import { ModalErrorConection } from '@/Components/Organisms/ModalErrorConection';
import { ModalOverlap } from '@/Components/Organisms/ModalOverlap';
import { AppContext, type AppContextValue, type ModalData } from '@/core/appContext';
import { useFeatureFlags } from '@/core/featureFlags';
import { navigationRef, SCREEN_NAMES } from '@/core/navigation';
import { createStore } from '@/core/store';
import { showNoConnectionModal, useUtils } from '@/core/utils';
import { openLink } from '@/platform/links';

import { type CartModal, ModalFeatureFlag, ModalShoppingCart } from '.';

// The mock resolves, so code that awaits the link goes on.
jest.mock('@/platform/links', () => ({ openLink: jest.fn(async () => undefined) }));

const press = (name: string) => fireEvent.press(screen.getByRole('button', { name }));

/**
 * Gives just three members of the context, hence the cast. Cleaning puts an empty object back, and
 * with open unset ModalOverlap draws nothing.
 */
function Shell({ children }: { children: ReactNode }) {
  const [modalData, setModalData] = useState<ModalData>({});
  const value = { modalData, setModalData, cleanModalData: () => setModalData({}) };
  return (
    <AppContext value={value as unknown as AppContextValue}>
      {children}
      <ModalOverlap />
    </AppContext>
  );
}

describe('connection dialog', () => {
  // Going back and dispatching both report here, so one list shows the target whichever way was
  // taken: 'back' or a route name.
  const navigated = jest.fn();
  beforeEach(() => {
    navigated.mockReset();
    // Confirming asks isReady and canGoBack first and would skip navigation if either were false.
    jest.spyOn(navigationRef, 'isReady').mockReturnValue(true);
    jest.spyOn(navigationRef, 'canGoBack').mockReturnValue(true);
    jest.spyOn(navigationRef, 'goBack').mockImplementation(() => navigated('back'));
    jest
      .spyOn(navigationRef, 'dispatch')
      .mockImplementation(action =>
        navigated((action as { payload: { name: string } }).payload.name),
      );
  });
  afterEach(() => jest.restoreAllMocks());

  // The instances read the same store flag, so a single dispatch makes them visible together.
  function Instances({ screenOwn }: { screenOwn?: ReactNode }) {
    const { isModalConnectionVisible } = useUtils();
    return (
      <>
        {screenOwn}
        <ModalErrorConection canGoBack visible={isModalConnectionVisible} />
      </>
    );
  }
  function PaymentInstance() {
    const { isModalConnectionVisible } = useUtils();
    return <ModalErrorConection canGoBack goBackHome visible={isModalConnectionVisible} />;
  }

  // Alone, the app's instance goes back. With a screen's own instance mounted too, that one
  // decides and leads to the home screen.
  it.each([
    ['the app’s', null, 'back'],
    ['a screen’s own', <PaymentInstance key="own" />, SCREEN_NAMES.HOME],
  ])('is drawn once, and %s instance leads on', (_whose, own, target) => {
    const store = createStore();
    const view = (screenOwn: ReactNode) => (
      <Provider store={store}>
        <Shell>
          <Instances screenOwn={screenOwn} />
        </Shell>
      </Provider>
    );
    render(view(null));
    // The own instance mounts in this second render, so it gets the higher order number, and only
    // the highest one opens. The count runs on across tests: in the second case the app's instance
    // has 2 and the screen's has 3.
    screen.rerender(view(own));
    act(() => void store.dispatch(showNoConnectionModal()));
    expect(screen.getAllByText('Ha ocurrido un error')).toHaveLength(1);
    // The dialog is fixed, so this press must leave it open for the button below.
    fireEvent.press(screen.getByTestId('modal-backdrop'));

    press('Entendido');
    expect(screen.queryByText('Ha ocurrido un error')).toBeNull();
    expect(store.getState().utils.modalConnection).toBe(false);
    // Exactly one call: the instance that stayed closed must not navigate as well.
    expect(navigated.mock.calls).toEqual([[target]]);
  });
});

describe('ModalFeatureFlag', () => {
  // Overrides the link of payAndGoFlag; without a url, hyperlinkData is undefined.
  function Raise({ url }: { url?: string }) {
    const { onOpenModal, payAndGoFlag } = useFeatureFlags();
    const hyperlinkData = url ? { url, text: 'Ir a la web' } : undefined;
    return <Button title="abrir" onPress={() => onOpenModal({ ...payAndGoFlag, hyperlinkData })} />;
  }

  // Only the https address is offered. For the other schemes and for no url the dialog still
  // opens, but without the link.
  it.each([
    ['https://kiro.example/', true],
    ['tel:112', false],
    ['javascript:alert(1)', false],
    [undefined, false],
  ])('offers the link %s: %s', (url, isOffered) => {
    render(
      <Provider store={createStore()}>
        <Raise url={url} />
        <ModalFeatureFlag />
      </Provider>,
    );
    press('abrir');
    if (isOffered) {
      press('Ir a la web');
      expect(openLink).toHaveBeenCalledWith(url);
    } else {
      expect(screen.queryByText('Ir a la web')).toBeNull();
    }
    // Following the link does not close the dialog, so this button must still be there in each
    // case.
    press('Continuar aquí');
    expect(screen.queryByText('Pay and Go')).toBeNull();
  });
});

describe('ModalShoppingCart', () => {
  const cart: CartModal = {
    icon: 'info',
    title: 'Tienes una cesta',
    body: '<p>¿La vaciamos?</p>',
    button_text: 'Vaciar',
    button_secundary_text: 'Volver',
  };

  // isOpenModal stays true here, so the dialog remains on screen and all three controls can be
  // pressed in turn.
  it('runs each button’s own action and then closes', () => {
    const calls: string[] = [];
    const on = (name: string) => () => void calls.push(name);
    render(
      <ModalShoppingCart
        isOpenModal
        onCloseModal={on('close')}
        modalShoppingCart={{ ...cart, callback: on('main'), nativeClose: on('native') }}
      />,
    );
    expect(screen.getByText('¿La vaciamos?')).toBeOnTheScreen();
    ['Vaciar', 'Volver', 'Cerrar'].forEach(press);
    // 'Vaciar' gives main and close, 'Volver' has no callback and gives close alone, and 'Cerrar'
    // gives native and close.
    expect(calls).toEqual(['main', 'close', 'close', 'native', 'close']);
  });
});
