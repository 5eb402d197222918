/*
 * Lists the rows of the account page: four lead to other screens, and the last one signs the
 * member off after a question. That row only opens the sheet through the ref, and signOff runs
 * from the confirm button alone. The rows that navigate carry a chevron, and the sign-off row has
 * none.
 */
import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';

import { type BottomSheetHandle } from '@/Components/Organisms/BottomSheet';
import { SCREEN_NAMES, useNavigation } from '@/core/navigation';
import { Spacer } from '@/theme';

import { AskUserModal } from '../AskUserModal';
import { ListItem } from '../ListItem';
import { useProfileTexts } from '../texts';
import { useSignOff } from '../useSignOff';

/** Where the member's data are, and the way out. */
export function AccountOptions() {
  const { navigate } = useNavigation();
  const texts = useProfileTexts().myAccount.accountOptions;
  // Links the row that opens the sheet with the modal that closes it, so no visibility state is
  // needed here.
  const question = useRef<BottomSheetHandle>(null);
  // The hook runs on each render and only hands over the function. Its promise is discarded on
  // confirming, as onConfirmPress expects no result.
  const signOff = useSignOff();

  // isLast hides the rule under a row, so it has to move along if another row is added after the
  // sign-off.
  return (
    <View style={styles.list}>
      <ListItem
        title={texts.personalInfo}
        description={texts.personalInfoDescription}
        leftIconName="user"
        rightIconName="chevron-right"
        onPress={() => navigate(SCREEN_NAMES.PERSONAL_INFORMATION_SCREEN)}
      />
      <ListItem
        title={texts.contactInfo}
        description={texts.contactInfoDescription}
        leftIconName="phone"
        rightIconName="chevron-right"
        onPress={() => navigate(SCREEN_NAMES.CONTACT_INFORMATION_SCREEN)}
      />
      <ListItem
        title={texts.myPaymentMethods}
        description={texts.myPaymentMethodsDescription}
        leftIconName="payment"
        rightIconName="chevron-right"
        onPress={() => navigate(SCREEN_NAMES.MY_PAYMENT_METHODS_SCREEN)}
      />
      <ListItem
        title={texts.securityAndPrivacy}
        description={texts.securityAndPrivacyDescription}
        leftIconName="lock"
        rightIconName="chevron-right"
        onPress={() => navigate(SCREEN_NAMES.SECURITY_AND_PRIVACY_SCREEN)}
      />
      <ListItem
        isLast
        title={texts.closeSession}
        leftIconName="exit"
        onPress={() => question.current?.open()}
      />
      <AskUserModal
        askUserModalRef={question}
        title={texts.closeSessionTitle}
        description={texts.closeSessionDescription}
        confirmText={texts.closeSessionConfirm}
        cancelText={texts.closeSessionCancel}
        onConfirmPress={() => void signOff()}
      />
    </View>
  );
}

/**
 * The side margins are set here because MyAccountScreen takes the horizontal padding off its page.
 */
const styles = StyleSheet.create({
  list: { marginTop: Spacer.spacer8, marginHorizontal: Spacer.spacer24 },
});
