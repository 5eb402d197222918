/*
 * Completes an address with its detail and postal code before an order goes on. It serves two
 * cases: the address chosen for delivery, after which the store is opened, and that of the open
 * basket, after which people return to where they were. The address and the starting values are
 * fixed when the page mounts, while the store may change meanwhile. Submitting writes the
 * completed address first, then saves it to the profile if asked, then logs the event, and moves
 * on last.
 */
import { useState } from 'react';
import { Keyboard, Platform, StyleSheet, Switch, View } from 'react-native';

import { Text } from '@/Components/Atoms/Text';
import { FormField } from '@/Components/Molecules/FormField';
import { PostalCodeField } from '@/Components/Molecules/PostalCodeField';
import { FormPage } from '@/Components/Templates/FormPage';
import { useRegisterEvent } from '@/core/analytics';
import { useForm } from '@/core/forms';
import { useGoBack, useRoute, useWaitHere } from '@/core/navigation';
import { FlowType } from '@/core/ordering/flowType';
import { isOver, useAppDispatch, useAppSelector } from '@/core/store';
import { useProfile, useUserSession } from '@/features/account';
import { useBackKey } from '@/platform/backKey';
import { Colors, Spacer } from '@/theme';

import { basketShop } from '../basket/shop';
import { useBasketActions } from '../basket/useShoppingCart';
import { showGenericError } from '../store/dialog';
import { funnelOf } from '../store/funnel';
import {
  type AddressForm,
  addressRules,
  completed,
  DETAIL_MAX_LENGTH,
  detailAtHome,
  isDetailSoFar,
  postalCodeOf,
} from './form';
import { NoDeliveryDialog } from './NoDeliveryDialog';
import { useDelivery } from './useDelivery';
import { useOpenStore } from './useOpenStore';

const submitted = { ...funnelOf(FlowType.DELIVERY, 'nueva direccion formulario') };
/**
 * Serves both as the switch's label and as the text beside it. That text is hidden from screen
 * readers, so they don't read the sentence twice.
 */
const KEEP = 'Deseo guardar esta dirección como predeterminada en mi perfil para futuros pedidos.';

/** What the chosen address still lacks, or that of the open basket. */
export function MyAddress() {
  // The page can be opened without params. Both flags are then undefined, which means the chosen
  // address, with its detail prefilled where one is known.
  const { isNewAddress, isOfBasket } = useRoute<'MY_ADDRESS'>().params ?? {};
  const dispatch = useAppDispatch();
  const waitHere = useWaitHere();
  const { registerEvent } = useRegisterEvent();
  const { isLoggedIn } = useUserSession();
  const { flatProfile, editMemberContantInfo, resetErrorAndSuccess } = useProfile();
  const { address: chosen, onSetAddress } = useDelivery();
  // Follows the store, unlike `address` below. `submit` compares the two to notice that the basket
  // has changed.
  const ofBasket = useAppSelector(basketShop).address;
  // People may turn to another address, or basket, before they come back to this page.
  const [address] = useState(isOfBasket ? ofBasket : chosen);
  const { renewAddress } = useBasketActions();
  const { isOpening, openStore, problem, leave } = useOpenStore();
  const [isSaving, setIsSaving] = useState(false);
  const [isKept, setIsKept] = useState(false);

  // Confirming changes the address, but not what the form began with.
  const [start] = useState<AddressForm>(() => ({
    direccion: address?.formatted_address ?? '',
    apendice: isNewAddress ? '' : (address?.detail ?? detailAtHome(address, flatProfile)),
    codigoPostal: address ? postalCodeOf(address) : '',
  }));
  // `start` also decides the ticks: a field is checked when it has no error and differs from its
  // first value. Typing '1 A' over an empty detail earns one, an untouched postal code doesn't.
  const { values, errors, isValid, set, field } = useForm(start, addressRules);
  // Text that `isDetailSoFar` refuses isn't stored, so the detail keeps its last good value. One
  // space at the end must be let through, or nobody could type a second word. Leaving the field
  // trims it: 'Piso 1 ' becomes 'Piso 1'.
  const { direccion, apendice, codigoPostal } = values;

  const isBusy = isSaving || isOpening;
  const back = useGoBack();
  // The header, the back key and the map icon all come through here, so none of them leaves the
  // page while it is saving or opening the store.
  const goBack = () => {
    if (!isBusy) back();
  };
  useBackKey(goBack);

  // Reads a failure from the outcome and then clears it from the profile's state, so it doesn't
  // linger there. An error that `isOver` recognises gets no dialog. A reported failure doesn't
  // stop `submit`, which goes on to the menu.
  const saveInProfile = async () => {
    setIsSaving(true);
    const outcome = await editMemberContantInfo(values);
    setIsSaving(false);
    resetErrorAndSuccess();
    if ('error' in outcome && !isOver(outcome.error)) await dispatch(showGenericError());
  };
  const submit = async () => {
    if (!isValid || isBusy || !address) return;
    Keyboard.dismiss();
    // The basket may have got another address since the page opened. If the form is for 'Luna, 8'
    // and the basket now goes to 'Sol, 1', nothing is written, as that would undo the newer
    // choice.
    if (isOfBasket && ofBasket?.formatted_address !== address.formatted_address) return back();
    // Taken before the first await, so that it covers the whole time spent saving.
    const isAwaited = waitHere();
    if (isOfBasket) await renewAddress(completed(address, values));
    else onSetAddress(completed(address, values));
    if (isKept) await saveInProfile();
    registerEvent('add_shipping_info', submitted);
    // The address, the profile and the event are done by now whatever people did meanwhile. Only
    // the navigation is dropped when nobody waits here any more.
    if (!isAwaited()) return;
    if (isOfBasket) back();
    else await openStore();
  };

  return (
    <>
      <FormPage
        title="Mi dirección"
        backAction={goBack}
        footer={{
          loading: isBusy,
          primaryButton: { label: 'Continuar', disabled: !isValid, onPress: () => void submit() },
        }}
      >
        <FormField
          label="Dirección"
          placeholder="Indica calle y número"
          disabled
          multiline
          numberOfLines={direccion.length < 70 ? 2 : 3}
          value={direccion}
          problem={errors.direccion}
          // Nothing can be typed here: only another address helps.
          touched
          onChange={() => undefined}
          actionIcon="map"
          actionLabel="Elegir otra dirección"
          fillActionIcon={Colors.general.neutral[600]}
          forceAction
          onAction={goBack}
        />
        <FormField
          label="Detalle"
          placeholder="Ej.: Piso 1, puerta A"
          returnKeyType="next"
          maxLength={DETAIL_MAX_LENGTH}
          {...field('apendice')}
          onChange={text => isDetailSoFar(text) && set('apendice', text)}
          onBlur={() => set('apendice', apendice.trim())}
          checked={!errors.apendice && apendice !== start.apendice}
        />
        <PostalCodeField
          {...field('codigoPostal')}
          onBlur={() => set('codigoPostal', codigoPostal)}
          checked={!errors.codigoPostal && codigoPostal !== start.codigoPostal}
        />
        {isLoggedIn && (
          <View style={styles.keep}>
            <Switch
              aria-label={KEEP}
              value={isKept}
              onValueChange={setIsKept}
              trackColor={{ true: neutral[600], false: neutral[400] }}
              thumbColor={neutral.white}
              {...(Platform.OS === 'web' && { activeThumbColor: neutral.white })}
            />
            <Text.Body size="m" style={styles.keepText} aria-hidden>
              {KEEP}
            </Text.Body>
          </View>
        )}
      </FormPage>
      <NoDeliveryDialog problem={problem} leave={leave} />
    </>
  );
}

/**
 * Declared below the component that uses it, which works because the component reads it when it
 * renders, after the module has been evaluated.
 */
const { neutral } = Colors.general;
const styles = StyleSheet.create({
  keep: { flexDirection: 'row', alignItems: 'center', gap: Spacer.spacer12 },
  keepText: { flex: 1 },
});
