/*
 * Takes the new password of an account whose address is already known and passes it on with the
 * request for a code. The form keeps the value, and the strength test alone decides whether it may
 * be sent. The authentication flow supplies the address, the loading flag and any error.
 */
import { ErrorDialog } from '@/Components/Organisms/Modal';
import { Text } from '@/Components/Atoms/Text';
import { FormPage } from '@/Components/Templates/FormPage';
import { useForm } from '@/core/forms';
import { useNavigation } from '@/core/navigation';

import { useAuthentication } from '../../accessors';
import { NewPasswordField, strongRegex } from '../../fields';
import { useNoWayBack, useStepNeeds } from '../leave';
import { useCodeRequest } from './useCodeRequest';

const emptyForm = { password: '' };
/**
 * No rules here: `strongRegex` does the checking below, which is why the form's own validity isn't
 * read.
 */
const rules = {};

/** The new password; the code that makes it valid is sent next. */
export function NewPasswordScreen() {
  const navigation = useNavigation();
  const { isLoading, error, clearError, forgotPasswordEmail } = useAuthentication();
  const { values, touched, set } = useForm(emptyForm, rules);
  const canGoOn = strongRegex.test(values.password);
  const requestCode = useCodeRequest();
  useStepNeeds(forgotPasswordEmail);
  // The back key is switched off, which leaves "Cancelar" as this page's own way back.
  useNoWayBack();

  // Shared by the button and the keyboard. The keyboard can submit while the button is disabled,
  // so the strength is tested here as well; a weak password simply does nothing.
  const confirm = () => {
    if (canGoOn) void requestCode(values.password);
  };

  return (
    <>
      <FormPage
        title="Restablece tu contraseña"
        footer={{
          loading: isLoading,
          primaryButton: {
            label: 'Confirmar',
            disabled: !canGoOn,
            onPress: confirm,
          },
          // Without it, whoever can't be sent a code could only close the app.
          secondaryButton: { label: 'Cancelar', onPress: navigation.goBack },
        }}
      >
        <Text.Body size="m">
          Ingresa una nueva contraseña que cumpla con las condiciones de seguridad:
        </Text.Body>
        <NewPasswordField
          value={values.password}
          touched={touched.password}
          onChangeText={password => set('password', password)}
          onSubmitEditing={confirm}
        />
      </FormPage>
      <ErrorDialog visible={!!error} onClose={clearError} />
    </>
  );
}
