/*
 * Asks the user, in Spanish, for the camera, the gallery or the location, and sends whoever agrees
 * to the app's page in the system settings. Two flags pick one entry of a fixed table, which
 * supplies the icon and the wording, while the frame and the buttons are the same for all three.
 * Answers go back to the parent through one callback. The component keeps no state, so the parent
 * has to unmount it once an answer has come.
 */
import { StyleSheet, TouchableHighlight, View } from 'react-native';

import { Icon } from '@/Components/Atoms/Icon';
import { Text } from '@/Components/Atoms/Text';
import { FadingModal, ModalTemplate } from '@/Components/Organisms/Modal';
import { openAppSettings } from '@/platform/links';
import { BorderRadius, Colors, Spacer } from '@/theme';

export interface ModalSettingsProps {
  /** For the profile photo; otherwise for the location. */
  isAvatar?: boolean;
  /** For the camera; otherwise for the gallery. */
  isCamera?: boolean;
  /**
   * Gets true from the accept button and false from the refusal.
   */
  getOpenModalSettings: (isAccepted: boolean) => void;
  /** The close cross; without it the cross answers no. */
  onClose?: () => void;
}

const photo = { explanation: 'Así podrás modificar tu foto de perfil.', accept: 'Permitir' };
/**
 * Each request is set into the middle of the heading's question, so it must read on from there and
 * bring no punctuation of its own.
 */
const questions = {
  camera: { icon: 'camera', request: 'acceder a tu cámara', ...photo },
  gallery: { icon: 'picture', request: 'acceder a tu galería', ...photo },
  location: {
    icon: 'location-map',
    request: 'utilizar tu ubicación',
    explanation: 'Así podremos encontrar los mejores restaurantes cerca de ti.',
    accept: 'Compartir ubicación',
  },
};

/** Asks for something that only the system settings can still allow. Shown while mounted. */
export function ModalSettings({
  isAvatar,
  isCamera,
  getOpenModalSettings,
  onClose,
}: ModalSettingsProps) {
  // The avatar flag is tested first, so isCamera counts only together with it: isCamera alone
  // still asks for the location, and isAvatar alone asks for the gallery.
  const { icon, request, explanation, accept } =
    questions[!isAvatar ? 'location' : isCamera ? 'camera' : 'gallery'];
  const refuse = () => getOpenModalSettings(false);
  // Handed to both the cross and the modal's own close request, so the two act alike. When onClose
  // is given, neither of them reports an answer.
  const close = onClose ?? refuse;

  return (
    <FadingModal onRequestClose={close}>
      <ModalTemplate hideClose contentStyle={styles.card}>
        <TouchableHighlight
          accessibilityRole="button"
          accessibilityLabel="Cerrar"
          hitSlop={10}
          underlayColor={neutral[300]}
          onPress={close}
          style={styles.close}
        >
          <Icon iconName="close" />
        </TouchableHighlight>
        <View style={styles.content}>
          <Icon iconName={icon} fill={neutral[300]} width={80} height={80} />
          <Text.Heading size="s" strong level={1} style={styles.question}>
            {`¿Permites a Velari ${request}?`}
          </Text.Heading>
          <Text.Body size="m" style={styles.explanation}>
            {explanation}
          </Text.Body>
          <TouchableHighlight
            accessibilityRole="button"
            underlayColor={neutral.black}
            onPress={() => {
              // The answer goes out before the settings are opened, so the parent hears it whether
              // or not they open.
              getOpenModalSettings(true);
              // A rejection is dropped here: the parent is not told, and no unhandled rejection is
              // raised.
              openAppSettings().catch(() => undefined);
            }}
            style={[styles.button, styles.accept]}
          >
            <Text.Body size="l" strong color={neutral.white} style={styles.label}>
              {accept}
            </Text.Body>
          </TouchableHighlight>
          <TouchableHighlight
            accessibilityRole="button"
            underlayColor={neutral[300]}
            onPress={refuse}
            style={[styles.button, styles.refuse]}
          >
            <Text.Body size="l" strong color={neutral.black} style={styles.label}>
              No, gracias
            </Text.Body>
          </TouchableHighlight>
        </View>
      </ModalTemplate>
    </FadingModal>
  );
}

/**
 * The component above can read this because its body runs only on render, after the module has
 * been evaluated. The styles below use it at once, so it has to stay ahead of them.
 */
const { neutral } = Colors.general;
const styles = StyleSheet.create({
  card: { marginHorizontal: Spacer.spacer32 },
  close: {
    position: 'absolute',
    zIndex: 1,
    top: Spacer.spacer12,
    right: Spacer.spacer12,
    borderRadius: BorderRadius.border16,
  },
  content: {
    alignItems: 'center',
    paddingHorizontal: Spacer.spacer24,
    paddingVertical: Spacer.spacer32,
  },
  question: { marginTop: Spacer.spacer32, textAlign: 'center' },
  explanation: { marginTop: Spacer.spacer16, textAlign: 'center' },
  button: {
    width: '100%',
    minHeight: 44,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: BorderRadius.border2,
  },
  label: { textAlign: 'center' },
  accept: { marginTop: Spacer.spacer32, backgroundColor: neutral[600] },
  refuse: { marginTop: Spacer.spacer24, backgroundColor: neutral.white },
});
