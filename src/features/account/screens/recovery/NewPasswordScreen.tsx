import { useNavigation } from '@react-navigation/native';
import type { NativeStackNavigationProp } from '@react-navigation/native-stack';
import { Keyboard } from 'react-native';

import { Text } from '@/Components/Atoms/Text';
import { EnhancedPassword } from '@/Components/Organisms/EnhancedPassword';
import { useForm } from '@/core/forms';
import { SCREEN_NAMES } from '@/core/navigation';
import { useBackKey } from '@/platform/backKey';

import { useAuthentication } from '../../accessors';
import { AccountPage, ErrorDialog, strongRegex } from '../../fields';

const emptyForm = { password: '' };
const rules = {};
const stay = () => undefined;

/** The new password; the code that makes it valid is sent next. */
export function NewPasswordScreen() {
  const navigation = useNavigation<NativeStackNavigationProp<Record<string, undefined>>>();
  const { isLoading, error, clearError, forgotPasswordEmail, ...flow } = useAuthentication();
  const { values, touched, set } = useForm(emptyForm, rules);
  const canGoOn = strongRegex.test(values.password);
  useBackKey(stay);

  const confirm = async () => {
    if (!canGoOn || isLoading) return;
    Keyboard.dismiss();
    flow.setForgotPasswordNewPassword(values.password);
    const sent = await flow.forgotPassword(forgotPasswordEmail);
    if (sent.meta.requestStatus === 'fulfilled') navigation.navigate(SCREEN_NAMES.OTP);
  };

  return (
    <>
      <AccountPage
        title="Restablece tu contraseña"
        footer={{
          loading: isLoading,
          primaryButton: {
            label: 'Confirmar',
            disabled: !canGoOn,
            onPress: () => void confirm(),
          },
          // Without it, whoever can't be sent a code could only close the app.
          secondaryButton: { label: 'Cancelar', disabled: isLoading, onPress: navigation.goBack },
        }}
      >
        <Text.Body size="m">
          Ingresa una nueva contraseña que cumpla con las condiciones de seguridad:
        </Text.Body>
        <EnhancedPassword
          label="Contraseña"
          placeholder="Crea tu contraseña"
          required
          maxLength={50}
          value={values.password}
          touched={touched.password}
          onChangeText={password => set('password', password)}
          onSubmitEditing={() => void confirm()}
        />
      </AccountPage>
      <ErrorDialog visible={!!error} onClose={clearError} />
    </>
  );
}
