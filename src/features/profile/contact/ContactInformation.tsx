/*
 * Shows the member's contact data for reading only, with a button that leads to the screen where
 * they are changed. The values come from the shared profile on each render, so there is no copy
 * here to keep in step. The phone number is reduced with ownDigits and then formatted, while the
 * others are passed on as stored; UserInfoItem puts its own text where one is missing.
 */
import { StyleSheet } from 'react-native';

import { FormPage } from '@/Components/Templates/FormPage';
import { SCREEN_NAMES, useNavigation } from '@/core/navigation';
import { formatPhoneNumber, ownDigits } from '@/core/text';
import { useProfile } from '@/features/account';

import { useProfileTexts } from '../texts';
import { UserInfoItem } from '../UserInfoItem';

/** Where the club can reach the member. */
export function ContactInformation() {
  const navigation = useNavigation();
  const texts = useProfileTexts().contactInformation;
  // Can be undefined, hence the optional chaining below: the labels appear even without a profile.
  const { flatProfile: member } = useProfile();
  return (
    <FormPage
      plain
      title={texts.contactInformation}
      backAction={navigation.goBack}
      contentStyle={styles.content}
      footer={{
        primaryButton: {
          iconLeft: 'edit',
          label: texts.modify,
          onPress: () => navigation.navigate(SCREEN_NAMES.MODIFY_CONTACT_INFORMATION_SCREEN),
        },
      }}
    >
      <UserInfoItem label={texts.email} value={member?.email} />
      <UserInfoItem label={texts.phoneNumber} value={formatPhoneNumber(ownDigits(member?.movil))} />
      <UserInfoItem label={texts.address} value={member?.direccion} />
      <UserInfoItem label={texts.detail} value={member?.apendice} />
      <UserInfoItem label={texts.zipCode} value={member?.codigoPostal} />
    </FormPage>
  );
}

/**
 * The rows bring their own padding and rule, so no gap is wanted between them.
 */
const styles = StyleSheet.create({ content: { gap: 0 } });
