import { configureStore } from '@reduxjs/toolkit';
import { fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';

import { ConsentBox } from '@/Components/Molecules/ConsentBox';
import { type AppDispatch, type Services } from '@/core/store';

import { useLegalText, useTermsConditions } from './accessors';
import { type TermsDocument } from './service';
import { type LegalKind, loadTerms, termsConditionsSlice } from './slice';

const text = (name: string): TermsDocument => ({
  title: name,
  summary: `<p>Resumen de ${name}</p>`,
  body: `<p>${name} al completo</p>`,
});

function setUp() {
  const terms = {
    getTermsConditions: jest.fn().mockResolvedValue(text('club')),
    getTermsFidelity: jest.fn().mockResolvedValue(text('puntos')),
    getTermsReservationTyC: jest.fn().mockResolvedValue(text('reservas')),
    getTermsTAD: jest.fn().mockResolvedValue(text('pedidos')),
  };
  const store = configureStore({
    reducer: { termsConditions: termsConditionsSlice.reducer },
    middleware: defaults =>
      defaults({ thunk: { extraArgument: { terms } as unknown as Services } }),
  });
  const show = (kind: LegalKind) => {
    const Screen = () => <ConsentBox text={useLegalText(kind)} />;
    return render(
      <Provider store={store}>
        <Screen />
      </Provider>,
    );
  };
  return { terms, store, show, dispatch: store.dispatch as AppDispatch };
}

it('shows the text that is agreed to, whatever was loaded before and after', async () => {
  const { terms, dispatch, show } = setUp();
  await dispatch(loadTerms.purchase());
  show('club');
  await screen.findByText('Resumen de club');
  terms.getTermsReservationTyC.mockRejectedValue(new Error('offline'));
  await dispatch(loadTerms.reservation());
  screen.getByText('Resumen de club');
  show('purchase');
  screen.getByText('Resumen de pedidos');
  expect(terms.getTermsTAD).toHaveBeenCalledTimes(1);
});

it('says that a text could not be loaded, and tries again', async () => {
  const { terms, show } = setUp();
  terms.getTermsConditions.mockRejectedValueOnce(new Error('offline'));
  show('club');
  fireEvent.press(await screen.findByText('Reintentar'));
  await screen.findByText('Resumen de club');
});

it('has a text only once it is the one asked for', async () => {
  const { store, dispatch } = setUp();
  await dispatch(loadTerms.club());
  const Reservation = () => {
    const { fetched, summary, getTermsReservation } = useTermsConditions('reservation');
    return (
      <ConsentBox
        text={{
          summary,
          body: '',
          loading: false,
          failed: !fetched,
          reload: () => void getTermsReservation(),
        }}
      />
    );
  };
  render(
    <Provider store={store}>
      <Reservation />
    </Provider>,
  );
  fireEvent.press(screen.getByText('Reintentar'));
  await screen.findByText('Resumen de reservas');
});
