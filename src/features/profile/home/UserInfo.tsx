/*
 * Shows the member's name, e-mail and number, centred and read from the shared profile. It takes
 * no props and still renders without a profile, with an empty name and the number 0.
 */
import { StyleSheet, View } from 'react-native';

import { Text } from '@/Components/Atoms/Text';
import { useProfile } from '@/features/account';
import { Colors, Spacer } from '@/theme';

import { useProfileTexts } from '../texts';

/** Who is signed in. */
export function UserInfo() {
  const { flatProfile: member } = useProfile();
  // The blank after it sits in a template string because JSX drops whitespace at the end of a
  // line, and the bold number would then touch the label.
  const { userNumber } = useProfileTexts().myAccount.userInfo;
  // Missing or empty name parts are filtered out before joining, so one surname less leaves no
  // stray blank.
  return (
    <View style={styles.block}>
      <Text.Heading size="s" strong numberOfLines={2} style={styles.text}>
        {[member?.nombre, member?.apellido1, member?.apellido2].filter(Boolean).join(' ')}
      </Text.Heading>
      <Text.Body size="m" numberOfLines={2} style={[styles.text, styles.email]}>
        {member?.email}
      </Text.Body>
      <Text.Body size="s" color={Colors.general.neutral[500]} style={styles.number}>
        {`${userNumber} `}
        <Text.Body strong>{member?.numeroSocio ?? 0}</Text.Body>
      </Text.Body>
    </View>
  );
}

const styles = StyleSheet.create({
  block: { alignItems: 'center', marginHorizontal: Spacer.spacer24 },
  text: { textAlign: 'center' },
  email: { marginTop: Spacer.spacer4 },
  number: { marginTop: Spacer.spacer16 },
});
