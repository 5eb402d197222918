/*
 * Joins the club's terms, taken from the content feature, to a consent box whose checked state the
 * caller holds. Opening the document navigates to the terms screen. The caller's props are spread
 * after the content, so they win where names coincide.
 */
import { Consent } from '@/Components/Molecules/ConsentBox';
import { SCREEN_NAMES, useNavigation } from '@/core/navigation';
import { useTermsConditions } from '@/features/content';

interface TermsConsentProps {
  checked: boolean;
  onChange: (checked: boolean) => void;
}

/** What the club does with a member's data, and the member's consent to it. */
export function TermsConsent(props: TermsConsentProps) {
  const navigation = useNavigation();
  return (
    <Consent
      {...useTermsConditions('club')}
      {...props}
      sentence={[
        'Acepto los ',
        'Términos y Condiciones y la Política de Privacidad',
        ' para el registro en el programa Velari',
      ]}
      onOpenDocument={() => navigation.navigate(SCREEN_NAMES.TERMS_CONDITIONS)}
    />
  );
}
