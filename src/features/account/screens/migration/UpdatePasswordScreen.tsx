/*
 * Takes a new password and consent to the terms, then hands the password to `useCodeRequest`. "Más
 * tarde" opens a bottom sheet instead, where the member can return to the form or go on as a
 * guest. Password and consent live only in this screen's state, while the address, loading flag
 * and error come from the authentication flow it shares with the recovery screens.
 */
import { ErrorDialog } from '@/Components/Organisms/Modal';
import { useRef, useState } from 'react';

import { Text } from '@/Components/Atoms/Text';
import { BottomSheet, type BottomSheetHandle } from '@/Components/Organisms/BottomSheet';
import { FormPage } from '@/Components/Templates/FormPage';
import { SCREEN_NAMES, useNavigation } from '@/core/navigation';

import { useAuthentication, useUserSession } from '../../accessors';
import { NewPasswordField, strongRegex, TermsConsent } from '../../fields';
import { useGuestBrand } from '../../useGuestBrand';
import { enterApp, useStepNeeds } from '../leave';
import { useCodeRequest } from '../recovery/useCodeRequest';
import { GuestNotice } from './GuestNotice';

const SHEET_HEIGHT = 422;

/** A former club's member chooses the password of the new account, or goes on as a guest. */
export function UpdatePasswordScreen() {
  const navigation = useNavigation();
  const { setAsGuest } = useUserSession();
  const { isLoading, error, clearError, forgotPasswordEmail } = useAuthentication();
  const applyGuestBrand = useGuestBrand();
  const requestCode = useCodeRequest();
  // The request makes sense only for an address that an earlier step has found; without one, the
  // welcome screen takes over.
  useStepNeeds(forgotPasswordEmail);
  const [password, setPassword] = useState('');
  const [accepted, setAccepted] = useState(false);
  // The sheet is opened and closed through this handle, so no visibility state is kept here.
  const guestSheet = useRef<BottomSheetHandle>(null);

  // Unlike the welcome screen, this waits for the brand lookup before it moves, so its result is
  // known when the route is chosen. A brand found leads to the main screens, none to the brand
  // choice.
  const continueAsGuest = async () => {
    setAsGuest(true);
    if (await applyGuestBrand()) enterApp();
    else navigation.navigate(SCREEN_NAMES.FAVORITE_BRAND);
  };

  // The sheet's continue button gives `continueAsGuest` to `close` as a callback, rather than
  // calling it beside `close`, so that leaving is tied to the closing of the sheet.
  return (
    <>
      <FormPage
        title="Actualiza tu contraseña"
        footer={{
          loading: isLoading,
          primaryButton: {
            label: 'Actualizar',
            disabled: !accepted || !strongRegex.test(password),
            // Reached only with the terms accepted and a password that passes `strongRegex`, as
            // the button is disabled otherwise.
            onPress: () => void requestCode(password),
          },
          secondaryButton: { label: 'Más tarde', onPress: () => guestSheet.current?.open() },
        }}
      >
        <Text.Body size="m">
          <Text.Body size="m" strong>
            ¡Tenemos nuevas ventajas y promociones para ti!
          </Text.Body>{' '}
          Para poder disfrutarlas actualiza tu contraseña y acepta nuestras políticas y términos.
        </Text.Body>
        <NewPasswordField value={password} onChangeText={setPassword} />
        <TermsConsent checked={accepted} onChange={setAccepted} />
      </FormPage>
      <BottomSheet ref={guestSheet} minHeight={SHEET_HEIGHT}>
        <GuestNotice
          onBack={() => guestSheet.current?.close()}
          onContinue={() => guestSheet.current?.close(() => void continueAsGuest())}
        />
      </BottomSheet>
      <ErrorDialog visible={!!error} onClose={clearError} />
    </>
  );
}
