/*
 * Edits the member's personal data in one form that starts from the stored profile. `storedValues`
 * turns the profile into form values, the fields and `AddChildren` change them, and
 * `personalRules` decide whether they may be saved. `submit` then turns the values back into a
 * profile and gives the running request to `useSave`, whose flags drive the button's loading
 * state, the success modal and the error dialog. Nothing is written to the profile before that,
 * not even a child added or removed.
 */
import { StyleSheet, View } from 'react-native';

import { Text } from '@/Components/Atoms/Text';
import { FormField } from '@/Components/Molecules/FormField';
import { TextInput } from '@/Components/Molecules/TextInput';
import { ErrorDialog } from '@/Components/Organisms/Modal';
import { ModalSelect } from '@/Components/Organisms/ModalSelect';
import { SingleSelector } from '@/Components/Organisms/SingleSelector';
import { FormPage } from '@/Components/Templates/FormPage';
import { writtenDay } from '@/core/dates';
import { useForm } from '@/core/forms';
import { writeToSupport } from '@/core/support';
import { NAME_FIELD_MAX_LENGTH, SURNAMES_MAX_LENGTH } from '@/core/text';
import { type MemberRecord, useProfile } from '@/features/account';
import { Colors, Spacer } from '@/theme';

import { fieldsOf } from '../fieldsOf';
import { ResponseChangeModal } from '../ResponseChangeModal';
import {
  allowsName,
  DOCUMENT_TYPES,
  documentInput,
  personalRules,
  type PersonalValues,
} from '../rules';
import { useProfileTexts } from '../texts';
import { useSave } from '../useSave';
import { AddChildren } from './AddChildren';

/** The register keeps the label. */
const GENDERS = [
  { id: 'male', label: 'Masculino' },
  { id: 'female', label: 'Femenino' },
  { id: 'nonbinary', label: 'No binario' },
  { id: 'noOneIndentifiesMe', label: 'Ninguno me identifica' },
  { id: 'preferNotToAnswer', label: 'Prefiero no responder' },
];

/**
 * The value is what gets stored, the label only what is read: choosing "DNI" stores "NIF".
 */
const DOCUMENTS = [
  { label: 'DNI', value: DOCUMENT_TYPES.nif },
  { label: 'Pasaporte', value: DOCUMENT_TYPES.passport },
  { label: 'NIE', value: DOCUMENT_TYPES.nie },
];

/**
 * Fills each gap, so that the form also works with a missing profile: texts become "" because the
 * rules read their length, and the children become an empty list. Only `sexo` may stay undefined,
 * which leaves the selector without a choice. The birth date is converted to its written form for
 * display, so it must not be sent back as it stands here.
 */
const storedValues = (member?: MemberRecord): PersonalValues => ({
  nombre: member?.nombre ?? '',
  apellido1: member?.apellido1 ?? '',
  apellido2: member?.apellido2 ?? '',
  fechaNacimiento: writtenDay(member?.fechaNacimiento),
  sexo: member?.sexo,
  tipoDocumento: member?.tipoDocumento ?? '',
  numeroDocumento: member?.numeroDocumento ?? '',
  hijos: member?.hijos ?? [],
});

/** Changes the member's personal data, all but the birth date. */
export function ModifyPersonalInfomation() {
  const texts = useProfileTexts().modifyPersonalInformation;
  const { flatProfile, editMemberProfile } = useProfile();
  // Read in three places that have to agree: the form's starting values, the fields made by
  // `fieldsOf` and the document type selected at first.
  const stored = storedValues(flatProfile);
  const form = useForm(stored, personalRules);
  const { values, set } = form;
  const field = fieldsOf(form, stored);
  // Taken out of the JSX because its `onChange` is wrapped below: the text goes through
  // `documentInput` before it reaches the form, so "12345678z" typed for a "NIF" is held as
  // "12345678Z". A passport's number is kept as typed and may have 10 characters, three letters,
  // six digits and an optional letter; the other numbers have 9.
  const number = field('numeroDocumento');
  // `save` is given a promise that is already running and turns its outcome into these flags.
  // Closing the error dialog calls `goOn`, while the back action and the success modal's button
  // both call `goBack`.
  const { isSaving, isSaved, hasFailed, save, goOn, goBack } = useSave();
  // Holds no `maxLength`, since the first name and the surnames have different limits.
  const name = { autoCapitalize: 'words', autoCorrect: false } as const;

  // The spread has to come first, as the keys after it override it. The names lose the blanks at
  // their ends, and the birth date is taken from the profile again because `values` holds the
  // display form. `void` marks that the promise isn't awaited here: success and failure arrive
  // through the flags of `useSave`.
  const submit = () => {
    const { nombre, apellido1, apellido2 } = values;
    void save(
      editMemberProfile({
        ...values,
        nombre: nombre.trim(),
        apellido1: apellido1.trim(),
        apellido2: apellido2.trim(),
        fechaNacimiento: flatProfile?.fechaNacimiento ?? '',
      }),
    );
  };

  return (
    <>
      <FormPage
        plain
        title={texts.personalInfo}
        backAction={goBack}
        footer={{
          loading: isSaving,
          primaryButton: {
            label: texts.save,
            disabled: !form.isValid || !form.isChanged,
            onPress: submit,
          },
        }}
      >
        <FormField
          {...field('nombre', allowsName)}
          {...name}
          maxLength={NAME_FIELD_MAX_LENGTH}
          label={texts.name}
          placeholder={texts.enterYourName}
          returnKeyType="next"
        />
        <FormField
          {...field('apellido1', allowsName)}
          {...name}
          maxLength={SURNAMES_MAX_LENGTH}
          label={texts.lastName}
          placeholder={texts.enterYourLastName}
          returnKeyType="next"
        />
        <FormField
          {...field('apellido2', allowsName)}
          {...name}
          required={false}
          maxLength={SURNAMES_MAX_LENGTH}
          label={texts.secondLastName}
          placeholder={texts.enterYourSecondLastName}
        />
        <View style={styles.birthDate}>
          <TextInput
            required
            disabled
            label={texts.birthdate}
            placeholder={texts.birthdatePlaceholder}
            value={values.fechaNacimiento}
          />
          <Text.Body size="s" color={Colors.general.neutral[500]} style={styles.note}>
            {`${texts.modifyBirthdate} `}
            <Text.Body color={Colors.general.info[0]} onPress={writeToSupport}>
              {texts.velariMail}
            </Text.Body>
          </Text.Body>
        </View>
        <ModalSelect
          label={texts.gender}
          placeholder={texts.choiceAnOption}
          modalTitle={texts.selectGender}
          modalOptions={GENDERS}
          value={values.sexo}
          onSelectOption={({ label }) => set('sexo', label)}
        />
        <SingleSelector<string>
          label={texts.documentType}
          options={DOCUMENTS}
          defaultSelected={stored.tipoDocumento}
          onSelectOption={type => {
            // The number is kept when the type changes, so one that was right can become wrong:
            // "12345678Z" passes as a "NIF" but not as a "NIE". Choosing a type also enables the
            // number field, which is disabled only while type and number are both empty.
            set('tipoDocumento', type);
            // Its number is checked at once by the new type's rule.
            set('numeroDocumento', values.numeroDocumento);
          }}
        />
        <FormField
          {...number}
          onChange={text => number.onChange(documentInput(text, values.tipoDocumento))}
          required={!!values.tipoDocumento}
          disabled={!values.numeroDocumento && !values.tipoDocumento}
          autoCapitalize="characters"
          autoCorrect={false}
          maxLength={values.tipoDocumento === DOCUMENT_TYPES.passport ? 10 : 9}
          label={texts.documentNumber}
          placeholder={texts.documentNumberExample}
        />
        <AddChildren list={values.hijos} onUpdated={list => set('hijos', list)} />
      </FormPage>
      <ResponseChangeModal
        visible={isSaved}
        title="Has cambiado tus datos"
        description="¡Enhorabuena! El cambio de tu información personal se ha concretado satisfactoriamente."
        buttonLabel="Entendido"
        onPress={goBack}
      />
      <ErrorDialog visible={hasFailed} onClose={goOn} />
    </>
  );
}

const styles = StyleSheet.create({
  birthDate: { gap: Spacer.spacer4 },
  note: { marginHorizontal: Spacer.spacer8 },
});
