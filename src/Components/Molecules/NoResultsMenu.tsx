/*
 * Shows a loader for the given delay and then the message that no dish was found.
 */
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { Icon } from '@/Components/Atoms/Icon';
import { Loader } from '@/Components/Atoms/Loader';
import { Text } from '@/Components/Atoms/Text';
import { Colors, Spacer } from '@/theme';

interface NoResultsMenuProps {
  /** For how long, in milliseconds, the search may still bring something. */
  delay: number;
}

export function NoResultsMenu({ delay }: NoResultsMenuProps) {
  // Goes from true to false once and never back: a new delay restarts a timer still running, but
  // does not hide the message again. A fresh wait needs a new mount.
  const [waiting, setWaiting] = useState(true);
  useEffect(() => {
    const timer = setTimeout(() => setWaiting(false), delay);
    // Stops the timer when the component goes, for instance because results have arrived in time.
    return () => clearTimeout(timer);
  }, [delay]);

  if (waiting) return <Loader visible size="medium" />;
  return (
    <View style={styles.message} aria-live="polite">
      <Icon iconName="search" width={56} height={56} />
      <Text.Body size="m" color={Colors.general.neutral[500]} style={styles.text}>
        {'¡Oops! No hemos encontrado ese plato en nuestro menú.\nIntenta con otra búsqueda.'}
      </Text.Body>
    </View>
  );
}

const styles = StyleSheet.create({
  message: { alignItems: 'center', paddingHorizontal: Spacer.spacer48 },
  text: { marginTop: Spacer.spacer16, textAlign: 'center' },
});
