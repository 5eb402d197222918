/*
 * Takes a code, asks for its booking and, when there is one, replaces the search with the
 * confirmation screen. The error held in state drives the rest: an unknown code is marked under
 * the field, while other failures open a modal that has to be confirmed. While an error is held no
 * new search can start, so each way out of a failure has to clear it.
 */
import { useRef, useState } from 'react';
import { Keyboard, StyleSheet, View } from 'react-native';

import { Button } from '@/Components/Atoms/Button';
import { Text } from '@/Components/Atoms/Text';
import { TextInput } from '@/Components/Molecules/TextInput';
import { Footer } from '@/Components/Organisms/Footer';
import { UNREACHABLE_TITLE } from '@/Components/Organisms/GeneralErrorTemplate';
import { Header } from '@/Components/Organisms/Header';
import { Modal, type ModalHandle, Notice } from '@/Components/Organisms/Modal';
import type { AppError } from '@/core/errors';
import { SCREEN_NAMES, useGoBack, useNavigation, useWaitHere } from '@/core/navigation';
import { isOver } from '@/core/store';
import { useBackKey } from '@/platform/backKey';
import { KeyboardScrollView } from '@/platform/keyboard';
import { Colors, Spacer } from '@/theme';

import { getReservationThunk } from '../slice';
import { useReservation } from '../useReservation';

const CODE_LENGTH = 6;

/** Finds a booking, also one made on another phone, by the code that was e-mailed. */
export function SearchReservationScreen() {
  const navigation = useNavigation();
  const goBack = useGoBack();
  const waitHere = useWaitHere();
  const { getReservation } = useReservation();
  const [isLoading, setIsLoading] = useState(false);
  const [error, setError] = useState<AppError>();
  const failure = useRef<ModalHandle>(null);
  const [code, setCode] = useState('');
  const isUnknown = error?.code === 'UNKNOWN';
  // A code of four characters isn't ready, nor is a full one that has just failed: it takes an
  // edit, or the modal's button, to clear the error first.
  const isReady = code.length === CODE_LENGTH && !error && !isLoading;
  useBackKey(() => undefined);

  const change = (text: string) => {
    // Cut here: a field with a limit would count the blanks that come with a pasted code.
    setCode(text.trim().slice(0, CODE_LENGTH));
    // The verdict belonged to the old text; left in place, it would keep `isReady` false for the
    // new one.
    setError(undefined);
  };
  const find = async () => {
    // The keyboard's submit key calls this too, whatever the state of the button, so the check is
    // needed here to stop short codes and second requests.
    if (!isReady) return;
    const isAwaited = waitHere();
    setIsLoading(true);
    const outcome = await getReservation(code);
    // Comes before the check below, so that the loading state also ends when the answer is no
    // longer awaited.
    setIsLoading(false);
    if (!isAwaited()) return;
    Keyboard.dismiss();
    if (getReservationThunk.fulfilled.match(outcome)) {
      // Clears the stack down to its first screen, so that going back from the confirmation
      // doesn't lead to this search.
      navigation.popToTop();
      navigation.navigate(SCREEN_NAMES.RESERVE_CONFIRMATION, {
        from: 'code',
        dataPrevious: false,
        code,
      });
    } else if (!isOver(outcome.error)) {
      // Set before the modal opens, as the modal's text depends on whether the code is
      // "CANCELLED".
      setError(outcome.error);
      if (outcome.error.code !== 'UNKNOWN') failure.current?.open();
    }
  };
  const confirm = () => {
    // A cancelled booking's code is of no more use. After other failures the code stays, and can
    // be sent again as it is.
    if (error?.code === 'CANCELLED') setCode('');
    setError(undefined);
    failure.current?.close();
  };

  return (
    <View style={styles.screen}>
      <Header title="Busca tu reserva" size="medium" white logo backAction={goBack} />
      <KeyboardScrollView bounces={false} contentContainerStyle={styles.content}>
        <Text.Body size="m">
          Ingresa el código de 6 cifras que enviamos a tu email para ver los detalles de tu reserva.
        </Text.Body>
        <TextInput
          type="pin"
          alignContent="center"
          autoCapitalize="none"
          autoCorrect={false}
          aria-label="Código de reserva"
          value={code}
          onChangeText={change}
          onSubmitEditing={find}
          error={isUnknown}
          helperText={isUnknown ? 'No pudimos validar el código introducido' : undefined}
        />
      </KeyboardScrollView>
      <Footer
        direction="column"
        loading={isLoading}
        primaryButton={{ label: 'Continuar', disabled: !isReady, onPress: find }}
      />
      <Modal ref={failure} fixed>
        <Notice
          icon="cloud-slash"
          title={UNREACHABLE_TITLE}
          text={
            error?.code === 'CANCELLED'
              ? 'La reserva que estás buscando ha sido cancelada. Por favor, ingresa otro código de reserva.'
              : 'No hemos podido conectar con el servicio de reservas. Por favor, vuelve a intentarlo más tarde o contacta con el restaurante.'
          }
        >
          <Button label="Entendido" onPress={confirm} />
        </Notice>
      </Modal>
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: Colors.general.neutral.white },
  content: { gap: Spacer.spacer32, padding: Spacer.spacer24 },
});
