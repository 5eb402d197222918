import { useEffect, useEffectEvent, useRef } from 'react';
import { StyleSheet, View } from 'react-native';

import { Button } from '@/Components/Atoms/Button';
import { Icon } from '@/Components/Atoms/Icon';
import { Text } from '@/Components/Atoms/Text';
import { AppModal, type AppModalHandle } from '@/Components/Organisms/Modal';
import { useNavigation, useRoute } from '@/core/navigation';
import { Colors, Spacer } from '@/theme';

/** Says once that the booking has been changed; from then on its address alone brings it back. */
export function ChangedNotice({ code }: { code: string }) {
  const navigation = useNavigation();
  const { params } = useRoute<'RESERVE_CONFIRMATION'>();
  const notice = useRef<AppModalHandle>(null);
  const open = useEffectEvent(() => {
    if (params?.dataPrevious === true) notice.current?.open();
    navigation.setParams({ code, dataPrevious: undefined });
  });
  useEffect(() => open(), []);
  return (
    <AppModal ref={notice} hideClose onRequestClose={() => notice.current?.close()}>
      <View style={styles.notice}>
        <Icon
          iconName="check-circle-fill"
          width={48}
          height={48}
          fill={Colors.general.success[0]}
        />
        <Text.Heading size="s" strong level={1} style={styles.centred}>
          Tu reserva ha sido modificada
        </Text.Heading>
        <Button mode="outlined" label="Aceptar" onPress={() => notice.current?.close()} />
      </View>
    </AppModal>
  );
}

const styles = StyleSheet.create({
  notice: { alignItems: 'center', gap: Spacer.spacer24, padding: Spacer.spacer24 },
  centred: { textAlign: 'center' },
});
