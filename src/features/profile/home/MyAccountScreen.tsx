/*
 * Stacks avatar, identity and options in a page with a back action. Only the avatar is given data
 * from here; the other two use hooks of their own.
 */
import { StyleSheet } from 'react-native';

import { FormPage } from '@/Components/Templates/FormPage';
import { useNavigation } from '@/core/navigation';
import { useProfile } from '@/features/account';
import { Spacer } from '@/theme';

import { useProfileTexts } from '../texts';
import { AccountOptions } from './AccountOptions';
import { UserAvatar } from './UserAvatar';
import { UserInfo } from './UserInfo';

/** The start of the member's own pages. */
export function MyAccountScreen() {
  const navigation = useNavigation();
  // Without a profile the avatar gets 0, for which it looks up no photo; the lookup starts once a
  // real number arrives.
  const { flatProfile } = useProfile();
  return (
    <FormPage
      plain
      title={useProfileTexts().myAccountTitle}
      backAction={navigation.goBack}
      contentStyle={styles.content}
    >
      <UserAvatar numeroSocio={flatProfile?.numeroSocio ?? 0} />
      <UserInfo />
      <AccountOptions />
    </FormPage>
  );
}

/**
 * UserInfo and AccountOptions bring their own side margins.
 */
const styles = StyleSheet.create({
  content: { gap: Spacer.spacer16, paddingTop: 0, paddingHorizontal: 0 },
});
