import { useRef } from 'react';
import { useNavigation, useRoute } from '@/core/navigation';
import { StyleSheet, View } from 'react-native';

import { Icon } from '@/Components/Atoms/Icon';
import { Text } from '@/Components/Atoms/Text';
import {
  BottomSheetTemplate,
  type BottomSheetTemplateHandle,
} from '@/Components/Organisms/BottomSheet';
import { Colors, Spacer } from '@/theme';

import { TAB_OCIO } from '../../promotions';
import { CouponQr } from './CouponQr';
import { ImageAndLogo } from './ImageAndLogo';
import { PromotionDetailInfo } from './PromotionDetailInfo';

/** A coupon in a sheet over the screen that it was opened from. */
export function PromotionDetail() {
  const { goBack } = useNavigation();
  const { item: coupon, tabName } = useRoute<'PROMOTION_DETAIL' | 'PROMOTION_PAY_GO'>().params;
  const sheet = useRef<BottomSheetTemplateHandle>(null);
  const isLeisure = tabName === TAB_OCIO;
  const close = () => void sheet.current?.closeWithAnimation(goBack);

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
          fill={Colors.general.neutral[coupon.imagenPromocion ? 600 : 400]}
          onPress={close}
          style={styles.close}
        />
      )}
    >
      <ImageAndLogo coupon={coupon} isLeisure={isLeisure} />
      <View style={styles.content}>
        <Text.Heading size="s" strong numberOfLines={2} role="heading">
          {coupon.nombrePromocion}
        </Text.Heading>
        <Text.Body size="m" style={styles.description}>
          {coupon.descripcion}
        </Text.Body>
        <CouponQr coupon={coupon} hasCode={!isLeisure} />
        <View style={styles.info}>
          <PromotionDetailInfo coupon={coupon} isLeisure={isLeisure} />
        </View>
      </View>
    </BottomSheetTemplate>
  );
}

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
  content: { marginTop: Spacer.spacer16, marginHorizontal: Spacer.spacer24 },
  description: { marginTop: Spacer.spacer12 },
  info: { marginTop: Spacer.spacer24 },
});
