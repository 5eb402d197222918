/*
 * Takes the personal data and password of whoever wants to join. The form starts from what the
 * store holds, so coming back to it shows earlier entries, and signUpSchema decides when it may go
 * on. Submitting makes no request: it tidies the names, stores the page and opens the birthday
 * screen, from where the account is requested.
 */
import { FormPage } from '@/Components/Templates/FormPage';
import { useRegisterNavigation } from '@/core/analytics';
import { useForm } from '@/core/forms';
import { SCREEN_NAMES, useNavigation } from '@/core/navigation';
import { splitSurnames, SURNAMES_MAX_LENGTH } from '@/core/text';

import { useAuthentication } from '../../accessors';
import { EmailField, NameField, NewPasswordField, PhoneField } from '../../fields';
import { funnelStep } from './funnel';
import { signUpSchema } from './rules';

/**
 * Made once outside the component, so both analytics calls share the same data on every render.
 */
const step = funnelStep('datos usuario');

/** Sign-up, first page: who wants to join. */
export function SignUpScreen() {
  const navigation = useNavigation();
  const { data, signUpPassword, setPageOne, isLoading } = useAuthentication();
  // The two stored surnames share one field: 'Ruiz' and 'Vega' fill it as 'Ruiz Vega'. A missing
  // second one is filtered out, which leaves 'Ruiz' with no space after it.
  const { values, touched, errors, isValid, set, field } = useForm(
    {
      email: data.email,
      confirmemail: data.confirmemail,
      name: data.name,
      surnames: [data.surname, data.lastname].filter(Boolean).join(' '),
      phone: data.phone,
      password: signUpPassword,
    },
    signUpSchema,
  );

  // This page is both the start of the process and its first step, hence two records that differ
  // in the event name alone.
  useRegisterNavigation(SCREEN_NAMES.SIGN_UP, { eventName: 'process_start', ...step });
  useRegisterNavigation(SCREEN_NAMES.SIGN_UP, { eventName: 'Step1', ...step });

  const submit = () => {
    // The password field's submit key also calls this, so the disabled button isn't guard enough.
    if (!isValid) return;
    // The reverse of the join above: the store keeps the surnames apart. Outer spaces go first, so
    // they don't take part in the split.
    const [surname, lastname] = splitSurnames(values.surnames.trim());
    // The trimmed name comes after the spread and so replaces the typed one; the address and
    // password are stored just as they were entered.
    setPageOne({ ...values, name: values.name.trim(), surname, lastname });
    navigation.navigate(SCREEN_NAMES.SIGN_UP_BIRTHDAY);
  };

  return (
    <FormPage
      title="Darme de alta"
      backAction={navigation.goBack}
      footer={{
        stepper: { length: 2, step: 1 },
        loading: isLoading,
        primaryButton: { label: 'Continuar', disabled: !isValid, onPress: submit },
      }}
    >
      {/* The user name is what a password manager keeps the new password with. */}
      <EmailField
        placeholder="Introduce tu email"
        maxLength={128}
        autoComplete="username"
        textContentType="username"
        {...field('email')}
        checked={!errors.email && touched.email}
        returnKeyType="next"
      />
      <EmailField
        label="Confirma nuevamente tu email"
        placeholder="Introduce tu email"
        maxLength={128}
        {...field('confirmemail')}
        checked={!errors.confirmemail && touched.confirmemail}
        returnKeyType="next"
      />
      <NameField
        label="Nombre"
        placeholder="Introduce tu nombre"
        autoComplete="given-name"
        textContentType="givenName"
        {...field('name')}
        returnKeyType="next"
      />
      <NameField
        label="Apellidos"
        placeholder="Introduce tus apellidos"
        maxLength={SURNAMES_MAX_LENGTH}
        autoComplete="family-name"
        textContentType="familyName"
        {...field('surnames')}
        returnKeyType="next"
      />
      <PhoneField {...field('phone')} returnKeyType="next" />
      <NewPasswordField
        value={values.password}
        onChangeText={text => set('password', text)}
        touched={touched.password}
        returnKeyType="go"
        onSubmitEditing={submit}
      />
    </FormPage>
  );
}
