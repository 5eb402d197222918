/*
 * Sets a new password with the e-mailed code and then signs in with it. Confirming has two stages:
 * the code goes out with the address and password kept from the flow, and once the store reports
 * them as submitted, the same pair is used to sign in. A failed sign-in leaves the screen open for
 * another try. A good one either goes straight to the terms, when the reset was compulsory, or
 * opens the success dialog, whose button moves on by the remembered outcome.
 */
import { Dialog, ErrorDialog } from '@/Components/Organisms/Modal';
import { CommonActions, type NavigationState, StackActions } from '@react-navigation/native';
import { useRef, useState } from 'react';
import { StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { Text } from '@/Components/Atoms/Text';
import { FormPage } from '@/Components/Templates/FormPage';
import { isDorrelsEdition } from '@/core/config';
import { SCREEN_NAMES, useNavigation } from '@/core/navigation';
import { useAppStore } from '@/core/store';
import { Spacer } from '@/theme';

import { useAuthentication, useUserSession } from '../../accessors';
import { ClubWordmark, CodeField, codeMessage, ResendCode } from '../../fields';
import { beginAsMember, useNoWayBack, useStepNeeds } from '../leave';
import { type SignInOutcome, useSignIn } from '../signIn/useSignIn';
import { ModalPasswordChangeSucceded } from './ModalPasswordChangeSucceded';

/** Puts the terms in the place of the reset's last two screens, which are done with. */
const toTerms = (state: Readonly<NavigationState>) => {
  // With routes A, B, C, D the last two go and the terms follow B, so the new index is 2. The
  // index must point at the added route, as the old one would lie beyond the shortened list.
  const routes = [...state.routes.slice(0, -2), { name: SCREEN_NAMES.MEMBER_WELCOME }];
  return CommonActions.reset({ ...state, routes, index: routes.length - 1 });
};

/** The e-mailed code: with it the new password holds, and signs the member in. */
export function OTPScreen() {
  const navigation = useNavigation();
  const store = useAppStore();
  const { top } = useSafeAreaInsets();
  const { isLoading, error, clearError, ...flow } = useAuthentication();
  const session = useUserSession();
  const signIn = useSignIn();
  // As the screen was opened: leaving it empties the flow while it is still on view.
  const [{ email, password, isCompulsory }] = useState({
    email: flow.forgotPasswordEmail,
    password: flow.forgotPasswordNewPassword,
    isCompulsory: flow.resetRequired === true,
  });
  const [code, setCode] = useState('');
  const [isResent, setIsResent] = useState(false);
  const [isPasswordSet, setIsPasswordSet] = useState(false);
  // Nothing on view depends on it, so a ref is enough: confirm writes it, and goOn reads it when
  // the dialog's button is pressed.
  const outcome = useRef<SignInOutcome>('failed');
  const [isDone, setIsDone] = useState(false);
  useStepNeeds(email);
  useNoWayBack();

  const isWaiting = isLoading || session.isLoading;
  // Splits errors in two: one that has a message here is shown at the code field and blocks
  // confirming until the code is edited, any other opens the error dialog.
  const message = codeMessage(error);
  const canGoOn = code.length === 6 && !message;

  const setPassword = async () => {
    await flow.forgotPasswordSubmit(email, code, password);
    // Read from the store after the wait, because the values this render holds are still those
    // from before the request.
    const { submitted } = store.getState().auth.forgotPassword;
    setIsPasswordSet(submitted === true);
    return submitted;
  };
  const confirm = async () => {
    if (!canGoOn || isWaiting) return;
    // The code is spent once the password is set: after a failed sign-in only that is tried again.
    if (!isPasswordSet && !(await setPassword())) return;
    outcome.current = await signIn(email, password);
    if (outcome.current === 'failed') return;
    // A compulsory reset goes on to the terms for 'member' as well as for 'terms', and skips the
    // success dialog.
    if (isCompulsory) navigation.dispatch(toTerms);
    else setIsDone(true);
  };
  const resend = async () => {
    if (isWaiting) return;
    const sent = await flow.forgotPassword(email);
    // A failed request also ends here without throwing, so the status has to be looked at before
    // the code is called resent.
    if (sent.meta.requestStatus === 'fulfilled') setIsResent(true);
  };
  const cancel = () => {
    // Takes away this screen and the one under it. The flow is emptied after that, and the address
    // and wording still on view don't change, since they come from the state frozen at opening.
    navigation.dispatch(StackActions.pop(2));
    flow.clearUserStatus();
    flow.clearForgotPassword();
    clearError();
  };
  const goOn = () => {
    setIsDone(false);
    // The outcome is 'member' or 'terms' by now, as confirm returns on 'failed' before the dialog
    // can open.
    if (outcome.current === 'terms') {
      navigation.dispatch(toTerms);
      return;
    }
    // Not waited for: the member goes on at once, whatever becomes of this request.
    if (isDorrelsEdition()) void session.getCurrentSession();
    beginAsMember(navigation);
  };

  return (
    <>
      <FormPage
        contentStyle={[styles.content, { paddingTop: top + 128 }]}
        footer={{
          loading: isWaiting,
          primaryButton: {
            label: 'Confirmar',
            disabled: !canGoOn,
            onPress: () => void confirm(),
          },
          secondaryButton: { label: 'Cancelar', onPress: cancel },
        }}
      >
        <ClubWordmark width={117} height={30} />
        <Text.Body size="m" style={styles.text}>
          {'Por seguridad hemos enviado un código a\n'}
          <Text.Body strong>{email}</Text.Body>
          {`\npara ${isCompulsory ? 'actualizar' : 'restablecer'} tu contraseña`}
        </Text.Body>
        <CodeField
          value={code}
          onChange={digits => {
            setCode(digits);
            if (error) clearError();
          }}
          message={message}
          onSubmit={() => void confirm()}
        />
        <ResendCode resent={isResent} onResend={() => void resend()} />
      </FormPage>
      <Dialog visible={isDone}>
        <ModalPasswordChangeSucceded onButtonPress={goOn} />
      </Dialog>
      <ErrorDialog visible={!!error && !message} onClose={clearError} />
    </>
  );
}

const styles = StyleSheet.create({
  content: { alignItems: 'center', paddingHorizontal: Spacer.spacer32 },
  text: { textAlign: 'center' },
});
