/*
 * Collects the birth date, postal code and consent, stores them and requests the account. A truthy
 * answer leads to the code screen, a falsy one opens the dialog about an existing member, and a
 * throw opens the error dialog if the screen is still in focus. Both ways out of the
 * existing-member dialog first close it and wait, then rebuild the stack. The typed values also go
 * to the store whenever the screen loses focus.
 */
import { BirthDateField } from '@/Components/Molecules/BirthDateField';
import { PostalCodeField } from '@/Components/Molecules/PostalCodeField';
import { Dialog, ErrorDialog } from '@/Components/Organisms/Modal';
import { FormPage } from '@/Components/Templates/FormPage';
import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffect, useRef, useState } from 'react';

import { useRegisterEvent, useRegisterNavigation } from '@/core/analytics';
import { delay } from '@/core/dates';
import { useForm } from '@/core/forms';
import { SCREEN_NAMES, useNavigation } from '@/core/navigation';

import { useAuthentication } from '../../accessors';
import { OLDEST, TermsConsent, YOUNGEST } from '../../fields';
import { startAgainAt, useStepNeeds } from '../leave';
import { ModalUserExists } from '../recovery/ModalUserExists';
import { funnelError, funnelStep } from './funnel';
import { signUpBirthdaySchema } from './rules';
import { useAccountRequest } from './useAccountRequest';

/** Lets the dialog go before the screen does. */
const LEAVING = 1000;

/**
 * The later key wins: funnelError puts the error object in errorType, and the plain code replaces
 * it.
 */
const memberExists = {
  ...funnelError({ message: 'El email indicado ya estaba inscrito en Club Kiro o Rorederivez' }),
  errorType: 'RESET_REQUIRED',
};

/** Sign-up, second page: age, postal code and consent, and then the account itself. */
export function SignUpBirthdayScreen() {
  const navigation = useNavigation();
  const { registerEvent } = useRegisterEvent();
  const {
    data,
    signUpEmail,
    signUpPassword,
    isLoading,
    setPageOne,
    setPageTwo,
    clearSignUp,
    clearError,
  } = useAuthentication();
  const requestAccount = useAccountRequest();
  useStepNeeds(signUpEmail);
  const { values, isValid, set, field } = useForm(
    { birthday: data.birthdate, postalCode: data.zipcode, terms: data.termsAndConditions },
    signUpBirthdaySchema,
  );
  const [dialog, setDialog] = useState<'exists' | 'failed'>();
  // Keeps the footer loading and register blocked while the dialog fades. It isn't set back,
  // because the stack is replaced right after the wait.
  const [leaving, setLeaving] = useState(false);

  useRegisterNavigation(SCREEN_NAMES.SIGN_UP_BIRTHDAY, {
    eventName: 'Step2',
    ...funnelStep('nacimiento y cp'),
  });

  // What was typed is there again whichever way the page is left and opened.
  const typed = useRef(values);
  // Without a dependency list this runs after every render, so the ref holds the latest values
  // when the cleanup below reads them.
  useEffect(() => {
    typed.current = values;
  });
  // The inner function is the cleanup, run on losing focus or unmounting. It reads the ref because
  // depending on the values themselves would run it, and write to the store, at every change.
  useFocusEffect(
    useCallback(
      () => () => {
        const { birthday, postalCode: zipcode, terms } = typed.current;
        setPageTwo({ birthdate: birthday, zipcode, termsAndConditions: terms });
      },
      [setPageTwo],
    ),
  );

  const register = async () => {
    if (!isValid || isLoading || leaving) return;
    // requestAccount takes no arguments and the cleanup above hasn't run yet, so the values have
    // to be in the store before the call.
    setPageTwo({
      birthdate: values.birthday,
      zipcode: values.postalCode,
      termsAndConditions: values.terms,
    });
    try {
      if (await requestAccount()) {
        navigation.navigate(SCREEN_NAMES.SIGNUP_CODE);
      } else {
        registerEvent('error', memberExists);
        setDialog('exists');
      }
    } catch (failure) {
      // Whoever has turned back has called it off.
      if (!navigation.isFocused()) return;
      // A failure without a value still opens the dialog but leaves no record, as funnelError
      // reads properties of what it is given.
      if (failure) registerEvent('error', funnelError(failure));
      setDialog('failed');
    }
  };

  const leave = async () => {
    // The order counts: the dialog is told to close, the form is locked, and a second later the
    // caller may change the stack.
    setDialog(undefined);
    setLeaving(true);
    await delay(LEAVING);
  };
  const signInInstead = async () => {
    await leave();
    clearSignUp();
    navigation.dispatch(startAgainAt(SCREEN_NAMES.SIGN_IN));
  };
  const startWithAnotherEmail = async () => {
    await leave();
    // Empties both address fields and keeps the rest of the first page, so the form there opens
    // with the name and phone filled in. The password is held apart from the data and has to be
    // handed over by itself.
    setPageOne({ ...data, email: '', confirmemail: '', password: signUpPassword });
    navigation.dispatch(startAgainAt(SCREEN_NAMES.SIGN_UP));
  };

  return (
    <>
      <FormPage
        title="Darme de alta"
        backAction={navigation.goBack}
        footer={{
          stepper: { length: 2, step: 2 },
          loading: isLoading || leaving,
          primaryButton: {
            label: 'Registrar',
            disabled: !isValid,
            onPress: () => void register(),
          },
        }}
      >
        <BirthDateField
          youngest={YOUNGEST}
          oldest={OLDEST}
          {...field('birthday')}
          returnKeyType="next"
        />
        <PostalCodeField
          {...field('postalCode')}
          returnKeyType="go"
          onSubmitEditing={() => void register()}
        />
        <TermsConsent checked={values.terms} onChange={terms => set('terms', terms)} />
      </FormPage>
      <Dialog visible={dialog === 'exists'}>
        <ModalUserExists
          primaryButtonAction={() => void signInInstead()}
          secondaryButtonAction={() => void startWithAnotherEmail()}
        />
      </Dialog>
      <ErrorDialog
        visible={dialog === 'failed'}
        onClose={() => {
          // The store's error goes along with the dialog; the dialog itself hangs on the local
          // state, so both need clearing.
          clearError();
          setDialog(undefined);
        }}
      />
    </>
  );
}
