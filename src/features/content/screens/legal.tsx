import { useEffect } from 'react';

import { useRoute } from '@/core/navigation';
import { useAppDispatch } from '@/core/store';

import { loadTerms } from '../terms';
import { LegalPage } from './LegalPage';

/** The club's terms and privacy policy. */
export const TermsConditions = () => <LegalPage kind="club" />;

/** The terms of the club's points and levels. */
export function TermsConditionsFidelity() {
  const dispatch = useAppDispatch();
  // These change while the app runs on; the text already held stays up meanwhile.
  useEffect(() => void dispatch(loadTerms.fidelity()), [dispatch]);
  return <LegalPage kind="fidelity" />;
}

/** The terms of booking a table. */
export const ReserveTermsScreen = () => <LegalPage ofBrand logoApart kind="reservation" />;

/** In full, the text whose summary stood in the consent box that opened it. */
export function PrivacyPolicy() {
  const { kind = 'club' } = useRoute<'PRIVACY_POLICY'>().params ?? {};
  // A link may name anything.
  return <LegalPage ofBrand compact kind={Object.hasOwn(loadTerms, kind) ? kind : 'club'} />;
}
