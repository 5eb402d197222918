/*
 * Finds the coupon named by the route in the loaded promotions and shows it in a sheet, with a
 * loader until the list is there. A coupon that turns out not to exist sends the user back.
 * Closing by hand runs the sheet's animation with the step back handed to it. When the sheet is
 * the only screen in the stack, the list is first put beneath it, so that going back has somewhere
 * to lead.
 */
import { useEffect, useEffectEvent, useRef } from 'react';
import { StyleSheet, View } from 'react-native';

import { Icon } from '@/Components/Atoms/Icon';
import { Loader } from '@/Components/Atoms/Loader';
import { Text } from '@/Components/Atoms/Text';
import {
  BottomSheetTemplate,
  type BottomSheetTemplateHandle,
} from '@/Components/Organisms/BottomSheet';
import { dataOf } from '@/core/loading';
import { SCREEN_NAMES, useNavigation, useRoute } from '@/core/navigation';
import { useUserSession } from '@/features/account';
import { Colors, Spacer } from '@/theme';

import { TAB_OCIO, TAB_PROMOS } from '../names';
import { type Coupon } from '../types';
import { usePromotions } from '../usePromotions';
import { CouponQr } from './CouponQr';
import { ImageAndLogo } from './ImageAndLogo';
import { PromotionDetailInfo } from './PromotionDetailInfo';

/** A coupon in a sheet over the screen that it was opened from. */
export function PromotionDetail() {
  const navigation = useNavigation();
  const route = useRoute<'PROMOTION_DETAIL' | 'PROMOTION_PAY_GO'>();
  const { tabName, id } = route.params;
  const { isLoggedIn } = useUserSession();
  const { coupons } = usePromotions();
  const sheet = useRef<BottomSheetTemplateHandle>(null);
  const isLeisure = tabName === TAB_OCIO;
  // Any tab other than leisure is looked up among the promotions. The route's id is text, so the
  // coupon's number is turned into text before comparing; a numeric 12 would never equal "12".
  const coupon = dataOf(coupons)?.[isLeisure ? TAB_OCIO : TAB_PROMOS].find(
    ({ numeroDeCupon }) => String(numeroDeCupon) === id,
  );
  // While a logged-in member's list is pending, the coupon may still come, so that is not yet
  // missing. Without a login there is nothing to wait for.
  const isMissing = !coupon && (!isLoggedIn || coupons.status !== 'pending');
  const close = () => void sheet.current?.closeWithAnimation(navigation.goBack);

  // A reload opens the sheet alone; the list under it loads the coupons.
  const standOnList = useEffectEvent(() => {
    // An index above 0 means that another screen already lies beneath. Alone at index 0, the stack
    // becomes the list and this route, with this route still on top at index 1.
    if (navigation.getState().index > 0) return;
    navigation.reset({ index: 1, routes: [{ name: SCREEN_NAMES.PROMOTIONS }, route] });
  });
  // Declared before the effect that leaves, because effects run in that order: a missing coupon on
  // a lone sheet then goes back to the list just put there. The effect event reads the current
  // navigation and route without making them dependencies, so this runs once per mount.
  useEffect(() => standOnList(), []);
  const leave = useEffectEvent(() => navigation.goBack());
  useEffect(() => {
    if (isMissing) leave();
  }, [isMissing]);

  return (
    <BottomSheetTemplate
      ref={sheet}
      animated
      isVisible
      overlayStyle={styles.overlay}
      onPressOverlay={close}
      renderClose={() => (
        <Icon
          iconName="close"
          accessibilityLabel="Cerrar"
          fill={Colors.general.neutral[coupon?.imagenPromocion ? 600 : 400]}
          onPress={close}
          style={styles.close}
        />
      )}
    >
      {coupon ? (
        <Content coupon={coupon} isLeisure={isLeisure} />
      ) : (
        <View style={styles.waiting}>
          <Loader visible size="large" />
        </View>
      )}
    </BottomSheetTemplate>
  );
}

/**
 * CouponQr is mounted for promotions only, and mounting it is what requests a code; a leisure
 * coupon therefore asks for none.
 */
const Content = ({ coupon, isLeisure }: { coupon: Coupon; isLeisure: boolean }) => (
  <>
    <ImageAndLogo coupon={coupon} isLeisure={isLeisure} />
    <View style={styles.content}>
      <Text.Heading size="s" strong numberOfLines={2} role="heading">
        {coupon.nombrePromocion}
      </Text.Heading>
      {!!coupon.descripcion && (
        <Text.Body size="m" style={styles.description}>
          {coupon.descripcion}
        </Text.Body>
      )}
      {!isLeisure && <CouponQr coupon={coupon} />}
      <PromotionDetailInfo coupon={coupon} isLeisure={isLeisure} />
    </View>
  </>
);

/**
 * The close button floats over the content: zIndex keeps it above the picture, and a radius of 16
 * on a 32 square makes it a circle.
 */
const styles = StyleSheet.create({
  overlay: { backgroundColor: Colors.general.shade.dark[2] },
  close: {
    position: 'absolute',
    top: Spacer.spacer16,
    right: Spacer.spacer16,
    zIndex: 1,
    width: 32,
    height: 32,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 16,
    backgroundColor: Colors.general.neutral.white,
  },
  waiting: { height: 240 },
  content: { marginTop: Spacer.spacer16, marginHorizontal: Spacer.spacer24 },
  description: { marginTop: Spacer.spacer12 },
});
