/*
 * Confirms a new account with the e-mailed code, then follows the state that comes back. Once
 * signed up, the success dialog shows while the first entry is waiting, and a failed entry opens
 * the error dialog, which offers another try on closing. If the account needs another password, a
 * dialog leads to the screen for choosing one. Cancelling rebuilds the stack with the first
 * sign-up page on top and most of its data put back.
 */
import { ErrorDialog } from '@/Components/Organisms/Modal';
import { useIsFocused } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { Logo } from '@/Components/Atoms/Logo';
import { Text } from '@/Components/Atoms/Text';
import { FormPage } from '@/Components/Templates/FormPage';
import { useRegisterEvent, useRegisterNavigation } from '@/core/analytics';
import { SCREEN_NAMES, useNavigation } from '@/core/navigation';
import { Spacer } from '@/theme';

import { useAuthentication } from '../../accessors';
import { CodeField, codeMessage, ResendCode } from '../../fields';
import { startAgainAt, useNoWayBack, useStepNeeds } from '../leave';
import { useFirstEntry } from '../useFirstEntry';
import { funnelError, funnelStep } from './funnel';
import { ModalPasswordNeeded } from './ModalPasswordNeeded';
import { ModalSuccess } from './ModalSuccess';

/** Sign-up, last step: the code that was e-mailed makes the account the member's own. */
export function SignUpCodeScreen() {
  const navigation = useNavigation();
  const { top } = useSafeAreaInsets();
  const { registerEvent } = useRegisterEvent();
  const auth = useAuthentication();
  const { isLoading, error, signedUp, signUpEmail } = auth;
  const entry = useFirstEntry();
  const [code, setCode] = useState('');
  const [isResent, setIsResent] = useState(false);
  // The screen stays open under those that follow, whose errors are theirs to show.
  const isFocused = useIsFocused();
  const message = codeMessage(error);
  // An error with a message belongs to the code field; any other, while this screen is in focus,
  // goes to the dialog and the analytics.
  const failure = isFocused && !message ? error : undefined;
  // Stays true after success, so a code that has done its work can't be sent again and no new one
  // can be asked for.
  const busy = isLoading || signedUp;

  useStepNeeds(signUpEmail);
  useNoWayBack();
  useRegisterNavigation(SCREEN_NAMES.SIGNUP_CODE, {
    eventName: 'Step3',
    ...funnelStep('codigo sms'),
  });
  // Tied to the failure rather than to rendering, so typing or redrawing while the same error
  // stands adds no second record.
  useEffect(() => {
    if (failure) registerEvent('error', funnelError(failure));
  }, [failure, registerEvent]);
  useEffect(() => {
    // Both records wait for the sign-up to succeed; opening the screen or sending a wrong code
    // doesn't reach them.
    if (!signedUp) return;
    registerEvent('Step4', funnelStep('confirmacion'));
    registerEvent('process_finished', funnelStep('confirmacion'));
  }, [signedUp, registerEvent]);

  const confirm = () => {
    // Repeats the button's conditions because the code field calls this as well, past the disabled
    // button.
    if (code.length === 6 && !message && !busy) void auth.confirmSignUp(signUpEmail, code);
  };

  const resend = async () => {
    if (busy) return;
    const sent = await auth.resendSignUp(signUpEmail);
    // The call comes back after a failure too, so only a fulfilled request counts as resent.
    if (sent.meta.requestStatus === 'fulfilled') setIsResent(true);
  };

  const chooseNewPassword = () => {
    // Clears what an earlier reset may have left, and does so before the address is set so that
    // the new address stays in the flow.
    auth.clearForgotPassword();
    auth.setForgotPasswordEmail(signUpEmail);
    navigation.navigate(SCREEN_NAMES.NEW_PASSWORD);
  };

  const cancel = () => {
    // Taken out before anything is cleared: these constants keep this render's values, from which
    // the pages are filled again below.
    const { data, signUpPassword } = auth;
    auth.clearError();
    auth.clearUserStatus();
    auth.clearSignUp();
    // The confirmation of the address is left blank, so it has to be typed again before the first
    // page is valid.
    auth.setPageOne({ ...data, confirmemail: undefined, password: signUpPassword });
    // The consent isn't handed back with the date and postal code.
    auth.setPageTwo({ birthdate: data.birthdate, zipcode: data.zipcode });
    navigation.dispatch(startAgainAt(SCREEN_NAMES.SIGN_UP));
  };

  return (
    <>
      <FormPage
        contentStyle={[styles.content, { paddingTop: top + Spacer.spacer48 }]}
        footer={{
          loading: busy,
          primaryButton: {
            label: 'Confirmar',
            disabled: code.length !== 6 || !!message,
            onPress: confirm,
          },
          secondaryButton: { label: 'Cancelar', disabled: signedUp, onPress: cancel },
        }}
      >
        <Logo duduv whiteBackground width={130} height={60} />
        <Text.Heading size="m" strong level={1} style={styles.text}>
          ¡Gracias por darte de alta!
        </Text.Heading>
        <Text.Body size="m" style={styles.text}>
          Introduce el código de 6 cifras que te enviamos por email y serás parte de Velari.
        </Text.Body>
        <CodeField
          value={code}
          message={message}
          onChange={text => {
            // Editing the code lifts the message, without which confirm would go on refusing the
            // corrected one.
            if (error) auth.clearError();
            setCode(text);
          }}
          onSubmit={confirm}
        />
        <ResendCode resent={isResent} onResend={() => void resend()} />
      </FormPage>
      <ModalSuccess visible={signedUp && entry.state === 'waiting'} entry={entry} />
      <ModalPasswordNeeded visible={auth.signUpNeedsPassword} onContinue={chooseNewPassword} />
      <ErrorDialog
        visible={!!failure || entry.state === 'failed'}
        onClose={() => {
          // One dialog serves two causes, a request that failed and an entry that failed, so
          // closing it deals with both.
          auth.clearError();
          entry.tryAgain();
        }}
      />
    </>
  );
}

const styles = StyleSheet.create({
  content: { alignItems: 'center' },
  text: { textAlign: 'center' },
});
