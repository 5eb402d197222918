/*
 * Moves through three states: nothing at first, then a link for another code, then a confirmation
 * with the support address. A timer started on mount brings the link; the caller's resent flag
 * brings the confirmation and takes precedence over the timer.
 */
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { Link } from '@/Components/Atoms/Link';
import { Text } from '@/Components/Atoms/Text';
import { Spacer } from '@/theme';

import { SupportLink } from './SupportLink';

/**
 * In milliseconds, so 60 seconds.
 */
const WAIT = 60_000;

/** Offers another code once the first one has had a minute to arrive, and then help. */
export function ResendCode({ resent, onResend }: { resent: boolean; onResend: () => void }) {
  // It never goes back to false while mounted: if resent is withdrawn after the minute, the link
  // returns at once.
  const [late, setLate] = useState(false);
  useEffect(() => {
    const timer = setTimeout(() => setLate(true), WAIT);
    // Leaving the screen early cancels the timer, so no state is set after unmounting.
    return () => clearTimeout(timer);
  }, []);

  // Checked before the wait, so the confirmation shows even if the minute isn't over.
  if (resent)
    return (
      <View aria-live="polite" style={styles.area}>
        <Text.Body size="m" strong style={styles.text}>
          Hemos vuelto a enviar el código.
        </Text.Body>
        <Text.Body size="m" style={styles.text}>
          Asegúrate de revisar la carpeta de SPAM o de correo no deseado. Si aún no lo has recibido,
          contacta con nuestro canal de soporte:
        </Text.Body>
        <SupportLink />
      </View>
    );
  if (!late) return null;
  return (
    <View aria-live="polite" style={styles.area}>
      <Text.Body size="m" style={styles.text}>
        ¿No lo has recibido?
      </Text.Body>
      <Link label="Volver a enviar" onPress={onResend} />
    </View>
  );
}

const styles = StyleSheet.create({
  area: { alignItems: 'center', gap: Spacer.spacer8 },
  text: { textAlign: 'center' },
});
