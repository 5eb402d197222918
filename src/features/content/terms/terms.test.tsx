/*
 * Checks the legal texts as people see them, with only the service mocked. A consent box must keep
 * the text of its kind through other loads and a failed reload, and the privacy screen must open
 * the right kind and recover through its retry button.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';

import { ConsentBox } from '@/Components/Molecules/ConsentBox';
import { renderScreen } from '@/testing/renderScreen';

import { PrivacyPolicy } from '../screens';
import { type LegalKind, loadTerms, type TermsDocument, useTermsConditions } from '.';

const text = (name: string): TermsDocument => ({
  title: name,
  summary: `<p>Resumen de ${name}</p>`,
  body: `<p>${name} al completo</p>`,
});
/**
 * Made anew in each test, so a rejection set in one doesn't reach the next. There is no mock for
 * the fidelity text, so that kind can't be loaded here.
 */
const services = () => ({
  terms: {
    getTermsConditions: jest.fn().mockResolvedValue(text('club')),
    getTermsReservationTyC: jest.fn().mockResolvedValue(text('reservas')),
    getTermsTAD: jest.fn().mockResolvedValue(text('pedidos')),
  },
});
const Consent = ({ kind }: { kind: LegalKind }) => <ConsentBox {...useTermsConditions(kind)} />;

it('shows the text that is agreed to, whatever was loaded before and after', async () => {
  const { terms } = services();
  const { store } = await renderScreen(<Consent kind="club" />, { services: { terms } });
  await screen.findByText('Resumen de club');
  await act(() => store.dispatch(loadTerms.purchase()));
  // From here the club's request fails, and the text fetched at the start has to survive that.
  terms.getTermsConditions.mockRejectedValue(new Error('offline'));
  await act(() => store.dispatch(loadTerms.club()));
  screen.getByText('Resumen de club');
});

it.each([
  ['reservation', 'reservas al completo'],
  ['nonsense', 'club al completo'],
])('opens in full by its kind, as "%s", and tries again after a failure', async (kind, body) => {
  const { terms } = services();
  // Both reject just once, since the row decides which is called; the retry then gets the resolved
  // text. "nonsense" is no key of loadTerms, so it ends at the club's text.
  terms.getTermsConditions.mockRejectedValueOnce(new Error('offline'));
  terms.getTermsReservationTyC.mockRejectedValueOnce(new Error('offline'));
  await renderScreen(<PrivacyPolicy />, {
    services: { terms },
    route: 'PRIVACY_POLICY',
    params: { kind: kind as LegalKind },
  });
  fireEvent.press(await screen.findByText('Volver a intentar'));
  await screen.findByText(body);
});
