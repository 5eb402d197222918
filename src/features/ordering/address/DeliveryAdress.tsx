/*
 * Shows the member's home address and lets people confirm it or turn to another one. Confirming
 * sets the address and then opens a store; a problem met there ends in the dialog at the bottom.
 * Choosing another asks for the position permission first, and an error there brings up the
 * settings modal. While a store is being opened, or a changed home is looked up, a loader takes
 * the place of the whole page.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { Icon } from '@/Components/Atoms/Icon';
import { Loader } from '@/Components/Atoms/Loader';
import { Text } from '@/Components/Atoms/Text';
import { Footer } from '@/Components/Organisms/Footer';
import { Header } from '@/Components/Organisms/Header';
import { ModalSettings } from '@/Components/Organisms/ModalSettings';
import { useRegisterEvent } from '@/core/analytics';
import { SCREEN_NAMES, useGoBack, useNavigation } from '@/core/navigation';
import { FlowType } from '@/core/ordering/flowType';
import { useProfile } from '@/features/account';
import { useBackKey } from '@/platform/backKey';
import { BorderRadius, Colors, Spacer } from '@/theme';

import { funnelOf } from '../store/funnel';
import { NoDeliveryDialog } from './NoDeliveryDialog';
import { useDelivery } from './useDelivery';
import { useOpenStore } from './useOpenStore';

const { neutral } = Colors.general;

const confirmed = { ...funnelOf(FlowType.DELIVERY, 'confirmar dirección entrega') };

/** Offers to deliver to the member's own address. */
export function DeliveryAdress() {
  const navigation = useNavigation();
  const goBack = useGoBack();
  useBackKey(goBack);
  const { registerEvent } = useRegisterEvent();
  const { apendice = '' } = useProfile().flatProfile ?? {};
  const { homeAddress: home, onSetAddress, onValidatePermission } = useDelivery();
  const isMoving = useMoves();
  const { isOpening, openStore, problem, leave } = useOpenStore();
  const [isLocating, setIsLocating] = useState(false);
  const [asksForPosition, setAsksForPosition] = useState(false);

  // openStore takes no address, so the chosen one has to be set before it is called. Nobody waits
  // for its outcome: the event is registered even if no store turns out to deliver.
  const confirm = () => {
    if (!home) return;
    onSetAddress({ ...home, detail: apendice });
    void openStore();
    registerEvent('add_shipping_info', confirmed);
  };
  const chooseAnother = async () => {
    setIsLocating(true);
    const { error } = await onValidatePermission();
    setIsLocating(false);
    // An error of true opens the modal, false keeps it closed. A second try therefore also clears
    // what an earlier one left.
    setAsksForPosition(error);
  };

  // Stands after all the hooks, which must run in the same order on each render. During a move it
  // also keeps the former address from being confirmed.
  if (isOpening || isMoving)
    return (
      <View style={[styles.screen, styles.waiting]}>
        <Loader visible size="large" />
      </View>
    );
  return (
    <View style={styles.screen}>
      <Header white logo size="small" title=" " backAction={goBack} />
      <ScrollView bounces={false} contentContainerStyle={styles.content}>
        <Text.Heading size="m" level={1}>
          Dirección de entrega
        </Text.Heading>
        <Text.Body size="m">¿Quieres recibir tu pedido en esta dirección?</Text.Body>
        {home && <CardAddress address={home.formatted_address} detail={apendice} />}
      </ScrollView>
      <Footer
        direction="column"
        primaryButton={{ label: 'Confirmar dirección', disabled: !home, onPress: confirm }}
        secondaryButton={{
          label: 'Utilizar otra dirección',
          onPress: () => void chooseAnother(),
        }}
      />
      <Loader visible={isLocating} size="large" fullscreen />
      {asksForPosition && (
        <ModalSettings
          onClose={() => setAsksForPosition(false)}
          getOpenModalSettings={openedSettings => {
            // Closed in either case. People who went to the settings come back to this page; those
            // who declined go on to type an address.
            setAsksForPosition(false);
            if (!openedSettings) navigation.navigate(SCREEN_NAMES.NEW_ADDRESS);
          }}
        />
      )}
      {/* Whether it is closed or too far away, there is none for this address now. */}
      <NoDeliveryDialog problem={problem && 'noStore'} leave={leave} />
    </View>
  );
}

/** Follows a home that changes in the profile while this page lies underneath. Tells whether it is looked up. */
function useMoves() {
  const { direccion = '', codigoPostal = '' } = useProfile().flatProfile ?? {};
  const { renewHome } = useDelivery();
  const written = `${direccion} ${codigoPostal}`;
  // Starts equal to what the profile says, so nothing is looked up on the first render. When the
  // text goes from "A 1" to "B 1", the two differ until renewHome is done.
  const [shown, setShown] = useState(written);
  const hasMoved = shown !== written;
  // Remembers the text of the render that started the lookup, not the newest. If "B 1" becomes "C
  // 1" meanwhile, the end of the first lookup sets "B 1", which still differs, so the page goes on
  // waiting.
  const follow = useEffectEvent(() => void renewHome().then(() => setShown(written)));
  // `written` is a dependency because hasMoved stays true through a second change, which would
  // otherwise start no lookup of its own.
  useEffect(() => {
    if (hasMoved) follow();
  }, [hasMoved, written]);
  return hasMoved;
}

/**
 * The `!!` turns an empty detail into false; a bare string, even an empty one, doesn't belong
 * outside a Text.
 */
const CardAddress = ({ address, detail }: { address: string; detail: string }) => (
  <View style={styles.card}>
    <Icon iconName="pin" fill={neutral[600]} />
    <View style={styles.address}>
      <Text.Body size="m">{address}</Text.Body>
      {!!detail && <Text.Body size="m">{detail}</Text.Body>}
    </View>
  </View>
);

/**
 * The address takes the width left beside the pin, so that long lines wrap inside the card.
 */
const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: neutral.white },
  waiting: { alignItems: 'center', justifyContent: 'center' },
  content: { flexGrow: 1, gap: Spacer.spacer16, padding: Spacer.spacer24 },
  card: {
    flexDirection: 'row',
    gap: Spacer.spacer12,
    marginTop: Spacer.spacer8,
    padding: Spacer.spacer16,
    borderRadius: BorderRadius.border4,
    backgroundColor: neutral[100],
  },
  address: { flex: 1 },
});
