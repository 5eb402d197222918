/*
 * Shows the camera until a code is read, hands the text to the pay hook or the menu hook, and
 * shows the message that comes back, if there is one. Camera access comes first: the answer
 * decides between the camera, a message and a retry panel. `isArmed`, `isScanning` and `message`
 * belong together: a read disarms the reader and hides the camera, and `arm` resets all three,
 * either on blur or from the message about an incompatible code.
 */
import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { AppState, StyleSheet, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';

import { Button } from '@/Components/Atoms/Button';
import { Loader } from '@/Components/Atoms/Loader';
import { LoadFailed } from '@/Components/Molecules/LoadFailed';
import { useNavigation, useRoute } from '@/core/navigation';
import { useBackKey } from '@/platform/backKey';
import { type CameraAccess, CodeCamera, requestCamera } from '@/platform/camera';
import { openAppSettings } from '@/platform/links';
import { Colors, Spacer } from '@/theme';

import { ModalMessage } from '../table/ModalMessage';
import type { ReaderMessage } from './messages';
import { useQRMenu } from './useQRMenu';
import { useQRPayAndGo } from './useQRPayAndGo';

/** Reads a QR code and opens what it stands for: a table's bill, or a restaurant's carta. */
export function QRReader() {
  const { type } = useRoute<'QR_READER'>().params;
  const navigation = useNavigation();
  const isFocused = useIsFocused();
  const [access, setAccess] = useState<CameraAccess>();
  const [message, setMessage] = useState<ReaderMessage>();
  const [isScanning, setIsScanning] = useState(true);
  /** The camera goes on telling of a code until it has gone from the screen. */
  const isArmed = useRef(true);

  const arm = () => {
    isArmed.current = true;
    setMessage(undefined);
    setIsScanning(true);
  };
  const closeMessage = () => setMessage(undefined);
  const { qrPayAndGo } = useQRPayAndGo();
  const { handleQRMenu } = useQRMenu();

  const read = (text: string) => {
    // The ref changes at once, while `isScanning` takes effect only at the next render, so a
    // second read of the same code in between stops here.
    if (!isArmed.current) return;
    isArmed.current = false;
    setIsScanning(false);
    // With type 'any', a text that holds both marks goes to the bill, as this test comes first.
    // Until the hook's promise settles there is neither camera nor message, which is when the
    // loader shows. An undefined result leaves no message.
    if (text.includes('A#') && type !== 'menu') return void qrPayAndGo(text).then(setMessage);
    if (text.includes('restaurant=') && type !== 'pay&go')
      return void handleQRMenu(text).then(setMessage);
    setMessage({
      icon: '',
      title: 'No pudimos leer el QR',
      msg: 'El QR que intentas leer no es compatible con esta funcionalidad. Intenta nuevamente.',
      btnText: 'Volver a escanear',
      handleBack: arm,
      extra: { title: 'Cerrar', onPress: navigation.goBack },
    });
  };

  const tellNoCamera = () =>
    setMessage({
      icon: 'camera',
      title: 'No encontramos la cámara',
      msg: 'Para leer el código necesitas un dispositivo con una cámara que funcione.',
      handleBack: navigation.goBack,
    });
  const takeAnswer = (answer: CameraAccess) => {
    // The answer may come after the person has moved on. Going back is then skipped, since it
    // would act on a screen other than this one.
    if (answer === 'declined' && navigation.isFocused()) return navigation.goBack();
    setAccess(answer);
    if (answer === 'unavailable') tellNoCamera();
    if (answer === 'refused')
      setMessage({
        icon: 'info',
        title: 'Necesita tener permisos',
        msg: 'Acceda a los permisos desde la configuración',
        // Closing the message first leaves the retry panel in its place for whoever comes back
        // from the settings without having changed anything.
        handleBack: () => {
          closeMessage();
          void openAppSettings();
        },
      });
  };
  const askForCamera = () =>
    void requestCamera()
      .catch(() => 'unavailable' as const)
      .then(takeAnswer);
  // Effect events let the mount effect below run once and still call the functions of the latest
  // render, with the current `access`.
  const start = useEffectEvent(askForCamera);
  // Asks again only after a refusal, because the permission may have been granted in the settings
  // while the app was in the background.
  const returnToApp = useEffectEvent(() => {
    if (access === 'refused') askForCamera();
  });
  useEffect(() => {
    start();
    const subscription = AppState.addEventListener('change', state => {
      if (state === 'active') returnToApp();
    });
    return () => subscription.remove();
  }, []);

  const rearm = useEffectEvent(arm);
  // Resetting on the way out means that a reader still in the stack comes back with its camera on
  // and no old message.
  useEffect(() => navigation.addListener('blur', () => rearm()), [navigation]);
  // While a message is up the back key does nothing, so that it has to be answered with its own
  // controls.
  useBackKey(message ? () => undefined : navigation.goBack);

  return (
    <SafeAreaView style={styles.screen}>
      <View style={styles.sight}>
        {access === 'granted' && isFocused && isScanning && (
          <>
            <CodeCamera onRead={read} onFailure={tellNoCamera} />
            <View style={styles.marker} accessibilityLabel="Enfoca el código QR" accessible />
          </>
        )}
        {access === 'refused' && !message && (
          <LoadFailed
            text="Sin permiso para usar la cámara no podemos leer el código."
            onRetry={askForCamera}
            style={styles.refused}
          />
        )}
        <Loader visible={!access || (!isScanning && !message)} size="medium" />
      </View>
      <View style={styles.footer}>
        <Button size="fullWidth" label="Cancelar" onPress={navigation.goBack} />
      </View>
      <ModalMessage
        isOpen
        onClose={navigation.popToTop}
        modalMessage={message && { handleBack: navigation.popToTop, ...message }}
      />
    </SafeAreaView>
  );
}

const { neutral } = Colors.general;
const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: neutral.white },
  sight: { flex: 1, alignItems: 'center', justifyContent: 'center', overflow: 'hidden' },
  marker: {
    width: 240,
    height: 240,
    borderWidth: 3,
    borderRadius: 24,
    borderColor: neutral.white,
    // Dims all that is around it.
    boxShadow: '0 0 0 2000px #00000080',
  },
  refused: { margin: Spacer.spacer24 },
  footer: { padding: Spacer.spacer24, backgroundColor: neutral.white },
});
