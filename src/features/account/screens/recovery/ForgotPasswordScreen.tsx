/*
 * Checks whether an address belongs to an account and, if so, starts the password reset and opens
 * the next step. The form supplies the address, `useAccountCheck` reports what it found as a
 * status, and an effect acts on that status while the screen has focus. An unknown address blocks
 * the button and is explained under the field instead of in the error dialog.
 */
import { ErrorDialog } from '@/Components/Organisms/Modal';
import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';

import { Text } from '@/Components/Atoms/Text';
import { FormPage } from '@/Components/Templates/FormPage';
import { config } from '@/core/config';
import { type Rules, useForm } from '@/core/forms';
import { SCREEN_NAMES, useNavigation } from '@/core/navigation';
import { writeToSupport } from '@/core/support';
import { Colors } from '@/theme';

import { useAuthentication } from '../../accessors';
import { authFieldSchemas, EmailField } from '../../fields';
import { useAccountCheck } from '../signIn/useAccountCheck';

const NOT_REGISTERED =
  'No tenemos registrado este email. Prueba con uno diferente o regístrate de nuevo para continuar.';

/**
 * Kept outside the component, as are the rules, so that `useForm` gets the same objects on each
 * render.
 */
const emptyForm = { email: '' };
const rules: Rules<typeof emptyForm> = { email: authFieldSchemas.email };

/** The address whose password is forgotten. */
export function ForgotPasswordScreen() {
  const navigation = useNavigation();
  const { isLoading, error, clearError } = useAuthentication();
  const { values, touched, errors, isValid, field } = useForm(emptyForm, rules);
  const { status, isUnknown, check, startReset } = useAccountCheck(values.email);
  // A well-formed address isn't enough: once the check has found it unknown, sending stays blocked
  // as long as `isUnknown` holds.
  const canGoOn = isValid && !isUnknown;

  // Tied to focus, so a status can't cause navigation while another screen is on top. It runs
  // again on each return and whenever the status changes in view.
  useFocusEffect(
    useCallback(() => {
      if (status !== 'CONFIRMED') return;
      startReset();
      navigation.navigate(SCREEN_NAMES.NEW_PASSWORD);
    }, [navigation, startReset, status]),
  );

  // The keyboard's send key bypasses the footer button, so it repeats the conditions itself,
  // loading included. Under the field, a form error takes precedence over the message for an
  // unknown address.
  return (
    <>
      <FormPage
        title="Restablece tu contraseña"
        footer={{
          loading: isLoading,
          primaryButton: { label: 'Enviar', disabled: !canGoOn, onPress: check },
          secondaryButton: { label: 'Cancelar', onPress: navigation.goBack },
        }}
      >
        <Text.Body size="m">
          Te enviaremos a tu email una contraseña temporal para que puedas acceder. Asegúrate de
          revisar la carpeta de SPAM o de correo no deseado. Si aún no lo has recibido, contacta con{' '}
          <Text.Body strong underlined color={Colors.general.info[0]} onPress={writeToSupport}>
            {config('SUPPORT_EMAIL')}
          </Text.Body>
        </Text.Body>
        <EmailField
          placeholder="Indica tu Email"
          {...field('email')}
          problem={errors.email ?? (isUnknown ? NOT_REGISTERED : undefined)}
          checked={touched.email && canGoOn}
          returnKeyType="send"
          onSubmitEditing={() => canGoOn && !isLoading && check()}
        />
      </FormPage>
      <ErrorDialog visible={!!error} onClose={clearError} />
    </>
  );
}
