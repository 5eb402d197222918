/*
 * Shows the member's stored personal data for reading, with a button that leads to the form for
 * changing them. The profile is turned into pairs of label and value, which both fill the rows and
 * decide whether the notice about missing data appears. The children come after them in a row of
 * their own and don't count towards that notice.
 */
import { StyleSheet, View } from 'react-native';

import { Text } from '@/Components/Atoms/Text';
import { FormPage } from '@/Components/Templates/FormPage';
import { writtenDay } from '@/core/dates';
import { SCREEN_NAMES, useNavigation } from '@/core/navigation';
import { useProfile } from '@/features/account';
import { BorderRadius, Colors, Spacer } from '@/theme';

import { DOCUMENT_TYPES } from '../rules';
import { useProfileTexts } from '../texts';
import { UserInfoItem } from '../UserInfoItem';
import { ChildItem } from './ChildItem';

/** What the club knows of the member, and what is missing. */
export function PersonalInformationScreen() {
  const navigation = useNavigation();
  const texts = useProfileTexts().personalInformation;
  const { flatProfile: member } = useProfile();
  // The fallback covers a missing profile as well as one without children. In both cases the row
  // gets an empty value and no `ChildItem` below it.
  const children = member?.hijos ?? [];
  // Labels by stored document type, with the empty key for a member who has none. Passports aren't
  // listed: they get their label from the `??` fallback below, and so would any type unknown to
  // this table.
  const documentLabels: Record<string, string> = {
    '': texts.idDoc,
    [DOCUMENT_TYPES.nif]: texts.DNINumber,
    [DOCUMENT_TYPES.nie]: texts.NIENumber,
  };
  // A pair added here gets a row and also takes part in the check for missing data, where one
  // empty or undefined value is enough to show the notice. The birth date is checked in its
  // written form.
  const data = [
    [texts.name, member?.nombre],
    [texts.lastName, member?.apellido1],
    [texts.secondLastName, member?.apellido2],
    [texts.birthdate, writtenDay(member?.fechaNacimiento)],
    [texts.gender, member?.sexo],
    [documentLabels[member?.tipoDocumento ?? ''] ?? texts.passportNumber, member?.numeroDocumento],
  ] as const;

  return (
    <FormPage
      plain
      title={texts.personalInfo}
      backAction={navigation.goBack}
      contentStyle={styles.content}
      footer={{
        primaryButton: {
          iconLeft: 'edit',
          label: texts.modify,
          // Passes no params, as the form reads the profile for itself.
          onPress: () => navigation.navigate(SCREEN_NAMES.MODIFY_PERSONAL_INFORMATION_SCREEN),
        },
      }}
    >
      {data.some(([, value]) => !value) && (
        <View style={styles.alert}>
          <Text.Body size="m" strong>
            {texts.alertInfo.title}
          </Text.Body>
          <Text.Body size="m">{texts.alertInfo.description}</Text.Body>
        </View>
      )}
      {data.map(([label, value], i) => (
        <UserInfoItem key={i} label={label} value={value} />
      ))}
      <UserInfoItem
        label={texts.children}
        value={children.length ? `${children.length} ${texts.childrenLowercase}` : ''}
      >
        {children.length > 0 &&
          children.map((child, i) => (
            <ChildItem key={i} child={child} isLast={i === children.length - 1} />
          ))}
      </UserInfoItem>
    </FormPage>
  );
}

const styles = StyleSheet.create({
  content: { gap: 0 },
  alert: {
    marginBottom: Spacer.spacer16,
    padding: Spacer.spacer16,
    borderRadius: BorderRadius.border8,
    backgroundColor: Colors.general.neutral[200],
  },
});
