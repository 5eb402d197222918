/*
 * Frames the coupon book: a header, the tabs below it and, for guests, a sign-up strip at the
 * bottom. The member's coupons are requested here, once for the whole book, so the tabs needn't
 * each start a load. The header's arrow and the back key run the same `goBack`.
 */
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';

import { Header } from '@/Components/Organisms/Header';
import { SCREEN_NAMES, useNavigation } from '@/core/navigation';
import { useUserSession } from '@/features/account';
import { useBackKey } from '@/platform/backKey';
import { Colors, Spacer } from '@/theme';

import { usePromotions } from '../usePromotions';
import { PromotionsNavigator } from './PromotionsNavigator';
import { SignUpAlert } from './SignUpAlert';

/** The member's coupon book. */
export function PromotionsScreen() {
  const navigation = useNavigation();
  const { isLoggedIn } = useUserSession();
  const { getPromotions } = usePromotions();

  useEffect(() => {
    if (isLoggedIn) void getPromotions();
  }, [getPromotions, isLoggedIn]);

  const goBack = () => {
    // At index 0 no earlier screen exists to return to, so home replaces this one instead of being
    // stacked on it.
    if (navigation.getState().index > 0) navigation.goBack();
    else navigation.replace(SCREEN_NAMES.HOME);
  };
  useBackKey(goBack);

  return (
    <View style={styles.screen}>
      <Header white size="small" title="Mis promociones" backAction={goBack} />
      <View style={styles.tabs}>
        <PromotionsNavigator />
      </View>
      {!isLoggedIn && <SignUpAlert />}
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: Colors.general.neutral.white },
  tabs: { flex: 1, marginTop: Spacer.spacer32 },
});
