/*
 * The last step, with the guest's details, a preferred zone and a comment. It keeps no values
 * itself: the fields read and write the form that the sheet owns, and the sheet decides from it
 * whether booking can go on. The zones arrive separately, and the other fields can be filled in
 * whether those are loading, failed or absent. Members get a link to the data policy where guests
 * get a box to tick.
 */
import { StyleSheet, View } from 'react-native';

import { Loader } from '@/Components/Atoms/Loader';
import { Text } from '@/Components/Atoms/Text';
import { Consent } from '@/Components/Molecules/ConsentBox';
import { FormField } from '@/Components/Molecules/FormField';
import { LoadFailed } from '@/Components/Molecules/LoadFailed';
import { TextInput } from '@/Components/Molecules/TextInput';
import { ModalSelect } from '@/Components/Organisms/ModalSelect';
import type { Form } from '@/core/forms';
import { dataOf } from '@/core/loading';
import { SCREEN_NAMES, useNavigation } from '@/core/navigation';
import { getOnlyValidNameValues, NAME_FIELD_MAX_LENGTH, ownDigits } from '@/core/text';
import { useUserSession } from '@/features/account';
import { useTermsConditions } from '@/features/content';
import { Colors, Spacer } from '@/theme';

import { type GuestForm, keepAddress } from './form';
import { Step } from './Step';
import type { Offer } from './useOffer';

interface ReservePersonalDataProps {
  /**
   * Made in the sheet and not on this page, so what was typed is still there after turning back
   * and returning.
   */
  form: Form<GuestForm>;
  offer: Offer['zones'];
}

/** Who books, and what they would like. */
export function ReservePersonalData({ form, offer }: ReservePersonalDataProps) {
  const { load, reload } = offer;
  const { isLoggedIn } = useUserSession();
  // The text fields go through `field`, which is given a function for the typed text, while the
  // zone, the comment and the terms are written directly with `set`.
  const { values, touched, set, field } = form;
  // Pairs of id and label. Without loaded data this is an empty list, and the zone picker is not
  // drawn.
  const zones = Object.entries(dataOf(load)?.zones ?? {});
  // Shared by first name and surname, which have the same length limit. Autocorrection is off
  // because it would change unusual names.
  const name = { maxLength: NAME_FIELD_MAX_LENGTH, autoCorrect: false } as const;

  // The form stores a zone's id but the picker shows its label: with { a: 'Terraza' } and `idZone`
  // 'a' it shows 'Terraza', and an id that is not in the list shows no value. Pending zones hold
  // back the sheet's button, while failed ones offer a retry and still let people book without a
  // zone.
  return (
    <Step screenIndex={3} question="Datos de reserva">
      <FormField
        {...field('name', getOnlyValidNameValues)}
        {...name}
        label="Tu nombre"
        placeholder="Indica tu nombre"
        autoComplete="given-name"
        textContentType="givenName"
        returnKeyType="next"
      />
      <FormField
        {...field('lastName', getOnlyValidNameValues)}
        {...name}
        label="Tus apellidos"
        placeholder="Indica tus apellidos"
        autoComplete="family-name"
        textContentType="familyName"
        returnKeyType="next"
      />
      <FormField
        {...field('phone', ownDigits)}
        type="phone"
        label="Tu teléfono"
        placeholder="Indica tu teléfono"
        keyboardType="number-pad"
        autoComplete="tel-national"
        textContentType="telephoneNumber"
        returnKeyType="next"
      />
      <FormField
        {...field('email', keepAddress)}
        label="Tu email"
        placeholder="Indica tu email"
        keyboardType="email-address"
        autoCapitalize="none"
        autoCorrect={false}
        autoComplete="email"
        textContentType="emailAddress"
      />
      {load.status === 'pending' && (
        <Loader visible size="small" accessibilityLabel="Cargando zonas" />
      )}
      {load.status === 'failed' && (
        <LoadFailed
          text="No hemos podido consultar las zonas del restaurante. Puedes reservar sin elegir una."
          onRetry={reload}
        />
      )}
      {zones.length > 0 && (
        <View style={styles.zone}>
          <ModalSelect
            required
            withCheck
            label="Zona de preferencia"
            placeholder="¿Donde prefieres sentarte?"
            modalTitle="Selecciona una Opción"
            value={zones.find(([id]) => id === values.idZone)?.[1]}
            modalOptions={zones.map(([id, label]) => ({ id, label }))}
            onSelectOption={({ id }) => set('idZone', id)}
          />
          <Text.Body size="s">Sujeto a disponibilidad</Text.Body>
        </View>
      )}
      <TextInput
        multiline
        label="Comentarios adicionales (opcional)"
        placeholder="Compártenos tus preferencias y te colocaremos en una mesa perfecta para ti"
        maxLength={255}
        value={values.comment}
        onChangeText={comment => set('comment', comment)}
      />
      {isLoggedIn ? (
        <MemberTerms />
      ) : (
        <GuestTerms
          checked={values.terms}
          hasError={touched.terms && !values.terms}
          onChange={terms => set('terms', terms)}
        />
      )}
    </Step>
  );
}

interface GuestTermsProps {
  checked: boolean;
  /**
   * Set only once the box has been touched and is not ticked, so a guest does not meet an error on
   * arriving.
   */
  hasError?: boolean;
  onChange: (checked: boolean) => void;
}

/**
 * The order of the props matters. What the terms hook returns comes first, so `checked`,
 * `hasError` and `onChange` from the form win over anything of the same name, and the sentence and
 * the link's handler win over both.
 */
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

/**
 * Has no box and never writes `terms`, unlike the guest's version. It opens the same document from
 * a link in the text.
 */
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

/**
 * Keeps the note on availability close beneath the picker it belongs to.
 */
const styles = StyleSheet.create({ zone: { gap: Spacer.spacer4 } });
