/*
 * Shows a former member's known data in a form, sends the corrected values to `memberUnification`
 * and, once that has succeeded, offers the way into the app. Three sources drive the screen: the
 * authentication flow, the session and the first entry. Their loading flags join in `busy` and
 * their failures in one error dialog. The success dialog waits for both `memberUnified` and an
 * entry that is still waiting, so it gives way once entry begins or fails.
 */
import { Dialog, ErrorDialog, Notice } from '@/Components/Organisms/Modal';
import { useMemo, useState } from 'react';

import { Text } from '@/Components/Atoms/Text';
import { BirthDateField } from '@/Components/Molecules/BirthDateField';
import { PostalCodeField } from '@/Components/Molecules/PostalCodeField';
import { FormPage } from '@/Components/Templates/FormPage';
import { DATE_FORMAT, readMadrid } from '@/core/dates';
import { useForm } from '@/core/forms';
import { useNavigation } from '@/core/navigation';
import { Colors } from '@/theme';

import { useAuthentication, useProfile, useUserSession } from '../../accessors';
import { NameField, OLDEST, PhoneField, TermsConsent, YOUNGEST } from '../../fields';
import type { DataConfirmationForm } from '../../requests';
import { useStepNeeds } from '../leave';
import { StartButtons } from '../StartButtons';
import { useFirstEntry } from '../useFirstEntry';
import { dataConfirmationSchema, knownData, SURNAMES_LENGTH } from './confirmedData';

/** The last step of a former club's member: right data, and the club's terms accepted. */
export function DataConfirmationScreen() {
  const navigation = useNavigation();
  const session = useUserSession();
  const flow = useAuthentication();
  const { flatProfile, getSingleFirstName } = useProfile();
  const name = getSingleFirstName();
  // Keeps the same starting object from one render to the next until the profile itself changes.
  const known = useMemo(() => knownData(flatProfile), [flatProfile]);
  const { values, isValid, ...form } = useForm(known, dataConfirmationSchema);
  // Whoever chose a new password has accepted the terms there; anybody else has yet to see them.
  const [asksForTerms] = useState(!flow.resetRequired);
  // With no terms to ask for, this starts as true. No checkbox is drawn then, and a false value
  // would leave the button disabled for good. `asksForTerms` is held in state so that a later
  // change of `resetRequired` can't add or remove the checkbox midway.
  const [accepted, setAccepted] = useState(!asksForTerms);
  const entry = useFirstEntry();
  // `memberUnified` counts as busy too: after success the data can't be sent a second time, and
  // the header's back action does nothing while the member is led in.
  const busy = flow.isLoading || session.isLoading || flow.memberUnified;
  useStepNeeds(flatProfile);

  // The birth date must come after the spread, to replace the typed form with the one that is
  // sent: 12/04/1988 leaves as 1988-04-12.
  const confirm = () =>
    flow.memberUnification({
      ...values,
      fechaNacimiento: readMadrid(values.fechaNacimiento, DATE_FORMAT['DD/MM/YYYY']).format(
        DATE_FORMAT['YYYY-MM-DD'],
      ),
    });

  // Old data may be wrong, so that its problems show at once.
  const field = (name: keyof DataConfirmationForm) =>
    ({ ...form.field(name), touched: true, returnKeyType: 'next' }) as const;

  // The postal code is the last field, and its `returnKeyType` stands after the spread so that
  // "done" wins over the "next" that `field` gives.
  return (
    <>
      <FormPage
        title="Confirmar datos"
        backAction={() => !busy && navigation.goBack()}
        footer={{
          loading: busy,
          primaryButton: { label: 'Continuar', disabled: !isValid || !accepted, onPress: confirm },
        }}
      >
        <Text.Body size="m">
          {name ? `${name}, para` : 'Para'} finalizar confirma o actualiza tus datos
        </Text.Body>
        <NameField {...field('nombre')} label="Nombre" placeholder="Introduce tu nombre" />
        <NameField
          {...field('apellidos')}
          label="Apellidos"
          placeholder="Introduce tus apellidos"
          maxLength={SURNAMES_LENGTH}
        />
        <PhoneField {...field('movil')} label="Número de teléfono" />
        <BirthDateField {...field('fechaNacimiento')} youngest={YOUNGEST} oldest={OLDEST} />
        <PostalCodeField {...field('codigoPostal')} returnKeyType="done" />
        {asksForTerms && <TermsConsent checked={accepted} onChange={setAccepted} />}
      </FormPage>
      <Dialog visible={!!flow.memberUnified && entry.state === 'waiting'}>
        <Notice
          icon="check-circle-fill"
          iconColor={Colors.general.success[0]}
          title="Tu cuenta ha sido actualizada con éxito"
          text={
            <>
              ¡Enhorabuena! El cambio de contraseña se realizó correctamente. Ya puedes disfrutar de{' '}
              <Text.Body strong>Velari</Text.Body>.
            </>
          }
        >
          <StartButtons {...entry} />
        </Notice>
      </Dialog>
      <ErrorDialog
        visible={!!flow.error || !!session.error || entry.state === 'failed'}
        onClose={() => {
          // Any one of the three sources can hold the dialog open, and closing doesn't ask which
          // it was: each is reset in turn, since one left as it was would keep the dialog in
          // sight.
          entry.tryAgain();
          flow.clearError();
          session.clearError();
        }}
      />
    </>
  );
}
