/*
 * A plain menu of three rows, each of which opens another screen. It holds no form or request of
 * its own, so the work begins on the screen that is opened.
 */
import { StyleSheet, View } from 'react-native';

import { ScreenWithTitleTemplate } from '@/Components/Templates/ScreenWithTitleTemplate';
import { SCREEN_NAMES, useNavigation } from '@/core/navigation';
import { Spacer } from '@/theme';

import { ListItem } from '../ListItem';
import { useProfileTexts } from '../texts';

/** The password, what the member wants to hear of, and the way out of the club. */
export function SecurityAndPrivacy() {
  // The password row leads to the route for a forgotten password, so there is no separate form for
  // changing it here.
  const { navigate } = useNavigation();
  // The lower two rows use the same captions as the titles of the screens they open, so changing
  // one of these captions changes both places.
  const texts = useProfileTexts().securityAndPrivacy;
  return (
    <ScreenWithTitleTemplate title={texts.securityAndPrivacyTitle}>
      <View style={styles.list}>
        <ListItem
          title={texts.resetPassword}
          leftIconName="pin-code-lock"
          rightIconName="chevron-right"
          onPress={() => navigate(SCREEN_NAMES.FORGOT_PASSWORD)}
        />
        <ListItem
          title={texts.communications.communicationsTitle}
          leftIconName="chat"
          rightIconName="chevron-right"
          onPress={() => navigate(SCREEN_NAMES.COMMUNICATIONS_SCREEN)}
        />
        <ListItem
          title={texts.deleteAcccount.deleteAcccountTitle}
          leftIconName="trash"
          rightIconName="chevron-right"
          onPress={() => navigate(SCREEN_NAMES.DELETE_ACCOUNT)}
        />
      </View>
    </ScreenWithTitleTemplate>
  );
}

const styles = StyleSheet.create({
  list: { marginTop: Spacer.spacer16, marginHorizontal: Spacer.spacer24 },
});
