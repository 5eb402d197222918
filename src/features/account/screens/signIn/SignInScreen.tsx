/*
 * Signs a member in with one button that does two jobs. At first submit has useAccountCheck ask
 * about the address; when the answer is CONFIRMED the password field appears, and the same button
 * then signs in. Editing the address after an answer goes back to the first round. The outcome of
 * the sign-in picks the app or the terms, while failures show through the shared error, under the
 * password or in a dialog.
 */
import { ErrorDialog } from '@/Components/Organisms/Modal';
import { Text } from '@/Components/Atoms/Text';
import { FormPage } from '@/Components/Templates/FormPage';
import { config } from '@/core/config';
import { type Rules, useForm } from '@/core/forms';
import { SCREEN_NAMES, useNavigation } from '@/core/navigation';

import { useAuthentication, useUserSession } from '../../accessors';
import { authFieldSchemas, EmailField } from '../../fields';
import { enterApp } from '../leave';
import { PasswordField } from './PasswordField';
import { useAccountCheck } from './useAccountCheck';
import { useSignIn } from './useSignIn';

const NOT_REGISTERED = 'No tenemos registrado ese email. Intenta con otro o date de alta.';

/**
 * Error codes listed here are explained under the password field; an error with any other code
 * opens the dialog instead.
 */
const signInMessages: Record<string, string> = {
  INCORRECT_PASSWORD: 'Los datos ingresados no son correctos',
  ATTEMPTS_EXCEEDED: 'Has excedido el número de intentos, prueba más tarde',
};

const introduction = () =>
  config('ACTUALIZACION') === 'si'
    ? ' Introduce tu email para continuar.'
    : 'Introduce tu email para continuar. Si ya eras socio de Rorederivez o Club Kiro, utiliza tu email de siempre.';

const emptyForm = { email: '', password: '' };
const rules: Rules<typeof emptyForm> = {
  email: authFieldSchemas.email,
  password: authFieldSchemas.password,
};

/** First the address; one that has an account is asked for its password. */
export function SignInScreen() {
  const navigation = useNavigation();
  const { isLoading, error, clearError, clearUserStatus } = useAuthentication();
  const session = useUserSession();
  const signIn = useSignIn();
  const { values, touched, errors, set, reset } = useForm(emptyForm, rules);
  const { email, password } = values;
  const { status, isUnknown, check } = useAccountCheck(email);

  const isWaiting = isLoading || session.isLoading;
  const asksPassword = status === 'CONFIRMED';
  const signInMessage = signInMessages[error?.code ?? ''];
  // A password problem counts once the password is asked for, since before that there is no field
  // to mend it in. After INCORRECT_PASSWORD the button stays off until the password is edited,
  // which clears the error.
  const canGoOn = !errors.email && (asksPassword ? !errors.password && !signInMessage : !isUnknown);

  const enter = async () => {
    const outcome = await signIn(email, password);
    // A 'failed' outcome needs no branch, as the error in the store is already on view. For the
    // terms the screen is replaced, so going back from them doesn't return to this form.
    if (outcome === 'member') enterApp();
    else if (outcome === 'terms') navigation.replace(SCREEN_NAMES.MEMBER_WELCOME);
  };
  const submit = () => {
    // The keyboard's submit key comes here too, and the button's disabled state doesn't hold that
    // back.
    if (!canGoOn || isWaiting) return;
    if (asksPassword) void enter();
    else check();
  };
  // Dropping the status hides the password field. The password is emptied with it, so what was
  // typed for one address can't be sent with another.
  const askEmailAgain = () => {
    clearUserStatus();
    clearError();
    reset('password', '');
  };

  return (
    <>
      <FormPage
        title="Ingresar"
        backAction={navigation.goBack}
        footer={{
          loading: isWaiting,
          primaryButton: { label: 'Ingresar', disabled: !canGoOn, onPress: submit },
          link: asksPassword
            ? {
                label: 'Olvidé mi contraseña',
                onPress: () => {
                  // Done before leaving, so whoever comes back finds the address still filled in
                  // and the password not yet asked for.
                  askEmailAgain();
                  navigation.navigate(SCREEN_NAMES.FORGOT_PASSWORD);
                },
              }
            : undefined,
        }}
      >
        <Text.Body size="m">{introduction()}</Text.Body>
        <EmailField
          placeholder="Ejemplo: nombre@correo.com"
          autoComplete="username"
          textContentType="username"
          value={email}
          onChange={text => {
            set('email', text);
            // Without an answer there is nothing to undo, so ordinary typing of an address skips
            // this.
            if (status) askEmailAgain();
          }}
          problem={isUnknown ? NOT_REGISTERED : errors.email}
          touched={touched.email}
          checked={touched.email && !isUnknown && !errors.email}
          returnKeyType="next"
          onSubmitEditing={submit}
        />
        {asksPassword && (
          <PasswordField
            value={password}
            onChange={text => {
              set('password', text);
              if (error) clearError();
            }}
            problem={touched.password ? (signInMessage ?? errors.password) : undefined}
            onSubmitEditing={submit}
          />
        )}
      </FormPage>
      <ErrorDialog
        visible={(!!error && !signInMessage) || !!session.error}
        onClose={() => {
          // Either error can hold the dialog open, so both are cleared to close it.
          clearError();
          session.clearError();
        }}
      />
    </>
  );
}
