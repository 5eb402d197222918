import { useEffect, useState } from 'react';

import { useLegalText } from '../terms';
import { LegalPage } from './LegalPage';

const OPENING = 200;

/** The club's terms and privacy policy. */
export function TermsConditions() {
  const { body, summary, loading, ...text } = useLegalText('club');
  // A long text is laid out after the screen has slid in, so that it slides smoothly.
  const [opening, setOpening] = useState(true);
  useEffect(() => {
    const timer = setTimeout(() => setOpening(false), OPENING);
    return () => clearTimeout(timer);
  }, []);
  return (
    <LegalPage
      duduv
      html={`<div>${body || summary}</div>`}
      {...text}
      loading={loading || opening}
    />
  );
}
