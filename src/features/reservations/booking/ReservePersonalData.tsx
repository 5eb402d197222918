import { type Ref, useEffect, useEffectEvent, useImperativeHandle, useRef, useState } from 'react';
import { StyleSheet, type TextInput as NativeTextInput, View } from 'react-native';

import { Loader } from '@/Components/Atoms/Loader';
import { Text } from '@/Components/Atoms/Text';
import { Consent } from '@/Components/Molecules/ConsentBox';
import { FormField } from '@/Components/Molecules/FormField';
import { LoadFailed } from '@/Components/Molecules/LoadFailed';
import { TextInput } from '@/Components/Molecules/TextInput';
import { ModalSelect } from '@/Components/Organisms/ModalSelect';
import { findErrors } from '@/core/forms';
import { SCREEN_NAMES, useNavigation } from '@/core/navigation';
import { getOnlyValidNameValues, NAME_FIELD_MAX_LENGTH, ownDigits } from '@/core/text';
import { useProfile, useUserSession } from '@/features/account';
import { useTermsConditions } from '@/features/content';
import { Colors, Spacer } from '@/theme';

import type { GuestData } from '../records';
import { useReservation } from '../useReservation';
import { blanksOf, guestRules, keepAddress } from './form';
import { Step } from './Step';

export interface FormHandle {
  handleForm: () => void;
}

interface ReservePersonalDataProps {
  /** The form is complete and confirmed. */
  onSubmit: () => void;
  ref: Ref<FormHandle>;
}

export function ReservePersonalData({ onSubmit, ref }: ReservePersonalDataProps) {
  const { reservationData, zones, isLoadingZones, ...reservation } = useReservation();
  const { changeGuest, handleIsValidForm, getZones } = reservation;
  const { isLoggedIn } = useUserSession();
  const { profile, contact } = useProfile();
  const guest = reservationData.reservationData;
  const [touched, setTouched] = useState<{ [Field in keyof GuestData]?: boolean }>({});
  const [lastName, phone, email] = [
    useRef<NativeTextInput>(null),
    useRef<NativeTextInput>(null),
    useRef<NativeTextInput>(null),
  ];

  const fillBlanks = useEffectEvent(() => changeGuest(blanksOf(guest, profile, contact)));
  useEffect(() => fillBlanks(), [profile, contact]);
  useEffect(() => void getZones(), [getZones]);

  const hasZones = Object.keys(zones.zones ?? {}).length > 0;
  const errors = findErrors(guest, guestRules({ isLoggedIn, hasZones }));
  const isValid = !isLoadingZones && Object.keys(errors).length === 0;
  useEffect(() => handleIsValidForm(isValid), [handleIsValidForm, isValid]);
  useImperativeHandle(ref, () => ({ handleForm: () => isValid && onSubmit() }));

  const change = (fields: Partial<GuestData>) => {
    changeGuest(fields);
    setTouched(held => ({
      ...held,
      ...Object.fromEntries(Object.keys(fields).map(field => [field, true])),
    }));
  };
  const text = (field: 'name' | 'lastName' | 'phone' | 'email', clean: (typed: string) => string) =>
    ({
      value: guest[field],
      problem: errors[field],
      touched: touched[field],
      onChange: (typed: string) => change({ [field]: clean(typed) }),
    }) as const;
  const name = { maxLength: NAME_FIELD_MAX_LENGTH, autoCorrect: false } as const;

  return (
    <Step screenIndex={3} question="Datos de reserva">
      <FormField
        {...text('name', getOnlyValidNameValues)}
        {...name}
        label="Tu nombre"
        placeholder="Indica tu nombre"
        autoComplete="given-name"
        textContentType="givenName"
        returnKeyType="next"
        onSubmitEditing={() => lastName.current?.focus()}
      />
      <FormField
        {...text('lastName', getOnlyValidNameValues)}
        {...name}
        ref={lastName}
        label="Tus apellidos"
        placeholder="Indica tus apellidos"
        autoComplete="family-name"
        textContentType="familyName"
        returnKeyType="next"
        onSubmitEditing={() => phone.current?.focus()}
      />
      <FormField
        {...text('phone', ownDigits)}
        ref={phone}
        type="phone"
        label="Tu teléfono"
        placeholder="Indica tu teléfono"
        keyboardType="number-pad"
        autoComplete="tel-national"
        textContentType="telephoneNumber"
        returnKeyType="next"
        onSubmitEditing={() => email.current?.focus()}
      />
      <FormField
        {...text('email', keepAddress)}
        ref={email}
        label="Tu email"
        placeholder="Indica tu email"
        keyboardType="email-address"
        autoCapitalize="none"
        autoCorrect={false}
        autoComplete="email"
        textContentType="emailAddress"
      />
      {isLoadingZones && <Loader visible size="small" accessibilityLabel="Cargando zonas" />}
      {!isLoadingZones && zones.resp !== 1 && (
        <LoadFailed
          text="No hemos podido consultar las zonas del restaurante. Puedes reservar sin elegir una."
          onRetry={() => void getZones()}
        />
      )}
      {hasZones && (
        <View style={styles.zone}>
          <ModalSelect
            required
            withCheck
            label="Zona de preferencia"
            placeholder="¿Donde prefieres sentarte?"
            modalTitle="Selecciona una Opción"
            value={zones.zones?.[guest.idZone]}
            modalOptions={Object.entries(zones.zones ?? {}).map(([id, label]) => ({ id, label }))}
            onSelectOption={({ id, label }) => change({ idZone: id, zone: label })}
          />
          <Text.Body size="s">Sujeto a disponibilidad</Text.Body>
        </View>
      )}
      <TextInput
        multiline
        label="Comentarios adicionales (opcional)"
        placeholder="Compártenos tus preferencias y te colocaremos en una mesa perfecta para ti"
        maxLength={255}
        value={guest.comment}
        onChangeText={comment => changeGuest({ comment })}
      />
      {isLoggedIn ? (
        <MemberTerms />
      ) : (
        <GuestTerms
          checked={guest.terms}
          hasError={touched.terms && !guest.terms}
          onChange={terms => change({ terms })}
        />
      )}
    </Step>
  );
}

interface GuestTermsProps {
  checked: boolean;
  hasError?: boolean;
  onChange: (checked: boolean) => void;
}

function GuestTerms(props: GuestTermsProps) {
  const navigation = useNavigation();
  return (
    <Consent
      {...useTermsConditions('reservation')}
      {...props}
      sentence={['He leído y acepto la ', 'Política de Privacidad', ' ']}
      onOpenDocument={() => navigation.navigate(SCREEN_NAMES.RESERVE_TERMS_CONDITIONS)}
    />
  );
}

function MemberTerms() {
  const navigation = useNavigation();
  return (
    <Text.Body size="m">
      {'Revisa '}
      <Text.Body
        size="m"
        underlined
        color={Colors.general.info[0]}
        onPress={() => navigation.navigate(SCREEN_NAMES.RESERVE_TERMS_CONDITIONS)}
      >
        aquí
      </Text.Body>
      {' nuestra política de protección de datos'}
    </Text.Body>
  );
}

const styles = StyleSheet.create({ zone: { gap: Spacer.spacer4 } });
