/*
 * Shows a bottom sheet over a placed order and offers two ways to get help. The route's `idStore`
 * picks the restaurant to load, and the phone found in it feeds the call button, which stays
 * disabled until there is a number to dial. A failed load puts a retry message above the buttons.
 * The button for customer service depends on none of this, so it works while loading and after a
 * failure. It replaces the sheet, so going back from there doesn't return to it.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { Button } from '@/Components/Atoms/Button';
import { Loader } from '@/Components/Atoms/Loader';
import { Text } from '@/Components/Atoms/Text';
import { LoadFailed } from '@/Components/Molecules/LoadFailed';
import { BottomSheetTemplate } from '@/Components/Organisms/BottomSheet';
import { dataOf, useLoad } from '@/core/loading';
import { SCREEN_NAMES, useNavigation, useRoute } from '@/core/navigation';
import { openLink } from '@/platform/links';
import { Spacer } from '@/theme';

import { phoneToCall } from './phoneToCall';

/** Help with an order that has been placed: the restaurant's phone, or the club's people. */
export function DeliverySupport() {
  const navigation = useNavigation();
  const { idStore } = useRoute<'DELIVERY_SUPPORT'>().params;
  const { load, reload } = useLoad(
    ({ restaurants }, signal) => restaurants.getRestaurantById(idStore, signal),
    [idStore],
  );
  const [isCalling, setIsCalling] = useState(false);
  const restaurant = dataOf(load);
  // Undefined until the restaurant has loaded, and also when it has no usable number, as with 'Sin
  // teléfono'. The button checks it, so `call` doesn't open 'tel:undefined'.
  const phone = restaurant && phoneToCall(restaurant);
  const isBusy = isCalling || load.status === 'pending';

  // The rejection is swallowed before the flag is cleared. Otherwise a failed link would skip the
  // last line and leave the loader showing and the button disabled.
  const call = async () => {
    setIsCalling(true);
    // A device without a dialler stays where it is.
    await openLink(`tel:${phone}`).catch(() => undefined);
    setIsCalling(false);
  };

  return (
    <BottomSheetTemplate
      animated
      isVisible
      overlayStyle={styles.overlay}
      onPressOverlay={navigation.goBack}
      onClosePress={navigation.goBack}
    >
      <View style={styles.content}>
        <Text.Heading size="s" strong level={1} style={styles.title}>
          Ayuda con el pedido
        </Text.Heading>
        {isBusy && (
          <View style={styles.waiting}>
            <Loader visible size="small" />
          </View>
        )}
        {load.status === 'failed' && (
          <LoadFailed
            text="No hemos podido buscar el teléfono del restaurante."
            onRetry={reload}
            style={styles.failed}
          />
        )}
        <View style={[styles.buttons, isBusy && styles.belowLoader]}>
          <Button
            label="Llamar al restaurante"
            disabled={isBusy || !phone}
            onPress={() => void call()}
          />
          <Button
            mode="outlined"
            label="Contactar Servicio al cliente"
            onPress={() => navigation.replace(SCREEN_NAMES.CONTACT_US)}
          />
        </View>
      </View>
    </BottomSheetTemplate>
  );
}

/**
 * `belowLoader` comes after `buttons` in the style array, so its smaller margin wins while the
 * loader takes up room above.
 */
const styles = StyleSheet.create({
  overlay: { backgroundColor: 'transparent' },
  content: { paddingHorizontal: Spacer.spacer24 },
  title: { textAlign: 'center' },
  waiting: { alignItems: 'center', marginTop: Spacer.spacer8 },
  failed: { marginTop: Spacer.spacer16 },
  buttons: { gap: Spacer.spacer16, marginTop: Spacer.spacer32 },
  belowLoader: { marginTop: Spacer.spacer12 },
});
