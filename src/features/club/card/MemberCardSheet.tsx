/*
 * Shows the member's card above one of two notices: a prompt to complete the profile with a link
 * to the account, or a hint on how to use the card. The profile hook supplies both the card number
 * and the test that picks the notice. That test runs once per mount, and its answer stays in state
 * while the sheet is up. Both notices are drawn by the same box, which differs only in icon,
 * colours and text.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { Icon } from '@/Components/Atoms/Icon';
import { Link } from '@/Components/Atoms/Link';
import { Text } from '@/Components/Atoms/Text';
import { VelariCard } from '@/Components/Molecules/VelariCard';
import { useProfile } from '@/features/account';
import { BorderRadius, Colors, Spacer } from '@/theme';

const { info, neutral } = Colors.general;

/** The member's card, and what to do with it. Its content lives while the sheet is open. */
export function MemberCardSheet({ openAccount }: { openAccount: () => void }) {
  const { checkUserHasEmptyFields, contact } = useProfile();
  // The function form makes useState run the check on the first render only. If the member fills
  // in the last empty field while this stays mounted, the prompt remains until the next mount
  // instead of switching to the other notice.
  const [isIncomplete] = useState(() => checkUserHasEmptyFields());
  return (
    <View style={styles.column}>
      <Text.Heading size="s" strong role="heading">
        Tu tarjeta Velari
      </Text.Heading>
      <VelariCard memberID={String(contact.partnerId)} testID="velari-card" />
      {isIncomplete ? (
        <>
          <CardBox
            iconName="light-bulb-star"
            backgroundColor={info[100]}
            color={info[300]}
            message="Completa tus datos personales para disfrutar de todos los beneficios que tenemos para ofrecerte."
          />
          <View style={styles.link}>
            <Link label="Ir a Mi cuenta" rightIcon="chevron-right" onPress={openAccount} />
          </View>
        </>
      ) : (
        <CardBox
          iconName="info"
          backgroundColor={neutral[200]}
          color={neutral[600]}
          message="Identifícate con tu tarjeta para sumar puntos, subir de nivel y obtener beneficios exclusivos."
        />
      )}
    </View>
  );
}

interface CardBoxProps {
  message: string;
  iconName: string;
  backgroundColor: string;
  color: string;
}

/**
 * Declared below its user, which works because it is read only at render, once the whole module
 * has run. One colour serves both icon and text.
 */
const CardBox = ({ message, iconName, backgroundColor, color }: CardBoxProps) => (
  <View style={[styles.box, { backgroundColor }]}>
    <Icon iconName={iconName} fill={color} />
    <Text.Body size="s" color={color} style={styles.message}>
      {message}
    </Text.Body>
  </View>
);

const styles = StyleSheet.create({
  column: { paddingHorizontal: Spacer.spacer24, gap: Spacer.spacer16 },
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacer.spacer12,
    padding: Spacer.spacer12,
    borderRadius: BorderRadius.border8,
  },
  message: { flex: 1 },
  link: { alignItems: 'center' },
});
