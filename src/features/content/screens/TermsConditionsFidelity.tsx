import { useEffect } from 'react';

import { useLegalText } from '../terms';
import { LegalPage } from './LegalPage';

/** The terms of the club's points and levels. */
export function TermsConditionsFidelity() {
  const { body, summary, ...text } = useLegalText('fidelity');
  // These change while the app runs on; the text already held stays up meanwhile.
  const { reload } = text;
  useEffect(() => reload(), [reload]);
  return <LegalPage duduv html={`<div>${body || summary}</div>`} {...text} />;
}
