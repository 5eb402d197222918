/*
 * Asks for consent to the terms for 'reservation' and opens that same kind of document from the
 * sentence. Whether it is accepted is kept by the parent, which needs it to allow a guest's
 * payment.
 */
import { Consent } from '@/Components/Molecules/ConsentBox';
import { SCREEN_NAMES, useNavigation } from '@/core/navigation';
import { useTermsConditions } from '@/features/content';

interface PaymentTyCProps {
  checked: boolean;
  onCheckedChange: (checked: boolean) => void;
}

/** What guests agree to before they pay. */
export function PaymentTyC({ checked, onCheckedChange }: PaymentTyCProps) {
  const navigation = useNavigation();
  return (
    <Consent
      {...useTermsConditions('reservation')}
      sentence={['He leído y acepto la ', 'Política de privacidad']}
      onOpenDocument={() =>
        navigation.navigate(SCREEN_NAMES.PRIVACY_POLICY, { kind: 'reservation' })
      }
      checked={checked}
      onChange={onCheckedChange}
    />
  );
}
