/*
 * Lets the member change phone number, address, additional details and postal code, with the
 * e-mail shown in a disabled input. The profile is turned into plain strings that start the form,
 * and fieldsOf compares the edited values with them. Submitting passes the request to useSave,
 * whose flags drive the loading footer, the success notice and the error dialog.
 */
import { FormField } from '@/Components/Molecules/FormField';
import { PostalCodeField } from '@/Components/Molecules/PostalCodeField';
import { TextInput } from '@/Components/Molecules/TextInput';
import { ErrorDialog } from '@/Components/Organisms/Modal';
import { FormPage } from '@/Components/Templates/FormPage';
import { useForm } from '@/core/forms';
import { ownDigits } from '@/core/text';
import { type MemberRecord, useProfile } from '@/features/account';

import { fieldsOf } from '../fieldsOf';
import { ResponseChangeModal } from '../ResponseChangeModal';
import { ADDRESS_LENGTH, allowsAddress, contactRules, type ContactValues } from '../rules';
import { useProfileTexts } from '../texts';
import { useSave } from '../useSave';

/**
 * Missing data become empty strings, so that inputs and comparisons deal with text only. The phone
 * number passes through ownDigits as typed text does; otherwise a stored number with other
 * formatting would differ from the same number typed again.
 */
const storedValues = (member?: MemberRecord): ContactValues => ({
  email: member?.email ?? '',
  movil: ownDigits(member?.movil),
  direccion: member?.direccion ?? '',
  apendice: member?.apendice ?? '',
  codigoPostal: member?.codigoPostal ?? '',
});

/** Changes where the club can reach the member, all but the e-mail. */
export function ModifyContactInformation() {
  const texts = useProfileTexts();
  const { flatProfile, editMemberContantInfo } = useProfile();
  // Worked out on each render, so the check marks compare with the profile as it is now.
  const stored = storedValues(flatProfile);
  const form = useForm(stored, contactRules);
  const field = fieldsOf(form, stored);
  // Taken out first because its onChange gets wrapped below: typed or pasted text is reduced by
  // ownDigits before the form receives it.
  const phone = field('movil');
  // goOn closes the error dialog and leaves the form open for another try; goBack serves both the
  // back action and the button of the success notice.
  const { isSaving, isSaved, hasFailed, save, goOn, goBack } = useSave();

  const submit = () => {
    // The two free texts are trimmed here as well as on blur, since a field can still have the
    // focus when the button is pressed: " Calle 1 " is sent as "Calle 1". The e-mail is left out
    // of the request.
    const { movil, direccion, apendice, codigoPostal } = form.values;
    void save(
      editMemberContantInfo({
        movil,
        direccion: direccion.trim(),
        apendice: apendice.trim(),
        codigoPostal,
      }),
    );
  };

  // Props written after a spread win over those inside it, so onChange of the phone and required
  // of the additional details have to stay below their spreads.
  return (
    <>
      <FormPage
        plain
        title={texts.modifyContactInformation.contactInformation}
        backAction={goBack}
        footer={{
          loading: isSaving,
          primaryButton: {
            label: 'Guardar',
            disabled: !form.isValid || !form.isChanged,
            onPress: submit,
          },
        }}
      >
        <TextInput disabled label="Email" placeholder="Indica tu email" value={form.values.email} />
        <FormField
          {...phone}
          onChange={text => phone.onChange(ownDigits(text))}
          type="phone"
          keyboardType="phone-pad"
          autoComplete="tel-national"
          textContentType="telephoneNumber"
          label="Número de teléfono"
          placeholder="Indica tu número de teléfono"
          returnKeyType="next"
        />
        <FormField
          {...field('direccion', allowsAddress)}
          autoCapitalize="none"
          autoComplete="street-address"
          maxLength={ADDRESS_LENGTH}
          label="Dirección"
          placeholder="Indica tu dirección"
          returnKeyType="next"
        />
        <FormField
          {...field('apendice', allowsAddress)}
          required={false}
          autoCapitalize="none"
          maxLength={ADDRESS_LENGTH}
          label="Información adicional"
          placeholder="Indica la información adicional"
          returnKeyType="next"
        />
        <PostalCodeField {...field('codigoPostal')} />
      </FormPage>
      <ResponseChangeModal
        visible={isSaved}
        title="Has cambiado tus datos"
        description="¡Enhorabuena! El cambio de tu información de contacto se ha actualizado."
        buttonLabel={texts.responseChangeModal.modalsButton}
        onPress={goBack}
      />
      <ErrorDialog visible={hasFailed} onClose={goOn} />
    </>
  );
}
