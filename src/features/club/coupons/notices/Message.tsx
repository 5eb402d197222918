/*
 * Shows an icon and a sentence in the middle of the free space, both looked up by alertType. Only
 * "empty" also gets a button below them, which runs emptyAction.
 */
import { StyleSheet, View } from 'react-native';

import { Button } from '@/Components/Atoms/Button';
import { Icon } from '@/Components/Atoms/Icon';
import { Text } from '@/Components/Atoms/Text';
import { Colors, Spacer } from '@/theme';

interface MessageProps {
  /**
   * CouponList uses "empty" when a tab has coupons but its filters let none through, and
   * "emptySimple" when there is nothing that clearing filters could bring back.
   */
  alertType: 'notLoggedIn' | 'empty' | 'emptySimple';
  /** What the button of "empty" does. */
  emptyAction?: () => void;
  /** In place of the usual text of "emptySimple". */
  text?: string;
}

/**
 * The keys are the values of alertType, so a new kind of message needs an entry here too.
 */
const messages = {
  notLoggedIn: {
    icon: 'star-club',
    text: 'Date de alta y accede a descuentos y promociones que tenemos para ti.',
  },
  empty: {
    icon: 'search',
    text: 'No hemos podido encontrar promociones con las opciones seleccionadas. Prueba con otros criterios.',
  },
  emptySimple: { icon: 'star-club', text: 'No tenemos promociones disponibles para ti.' },
};

/**
 * Gives the button something to call when no action is passed.
 */
const ignore = () => undefined;

/** Stands in place of a list of coupons that has nothing to show. */
export function Message({ alertType, emptyAction = ignore, text }: MessageProps) {
  // A text passed in counts for "emptySimple" alone. If it is missing or empty, the || falls back
  // to the wording of the table.
  const message = messages[alertType];
  return (
    <View style={styles.area}>
      <View style={styles.block}>
        <Icon iconName={message.icon} width={70} height={70} />
        <Text.Body size="m" color={Colors.general.neutral[500]} style={styles.text}>
          {(alertType === 'emptySimple' && text) || message.text}
        </Text.Body>
      </View>
      {alertType === 'empty' && (
        <View style={styles.button}>
          <Button
            mode="outlined"
            size="fullWidth"
            label="Mostrar todas las promociones"
            onPress={emptyAction}
          />
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  area: {
    flexGrow: 1,
    alignItems: 'center',
    backgroundColor: Colors.general.neutral.white,
  },
  block: {
    flexGrow: 1,
    width: '80%',
    alignItems: 'center',
    justifyContent: 'center',
    gap: Spacer.spacer8,
  },
  text: { textAlign: 'center' },
  button: { width: '80%', marginVertical: '5%' },
});
