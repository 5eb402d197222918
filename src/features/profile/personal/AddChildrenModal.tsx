/*
 * Asks for a child's names and birth date in a bottom sheet and hands the result to the parent.
 * The form is checked against `childRules`, and the confirm button stays disabled until it is
 * valid. Confirming doesn't call the parent directly: it passes `add` to the sheet's `close`, and
 * `add` turns the typed values into a stored child. Cancelling closes the same sheet with no
 * callback, so nothing is handed over.
 */
import { type RefObject } from 'react';
import { StyleSheet, View } from 'react-native';

import { Button } from '@/Components/Atoms/Button';
import { Text } from '@/Components/Atoms/Text';
import { BirthDateField } from '@/Components/Molecules/BirthDateField';
import { FormField } from '@/Components/Molecules/FormField';
import { BottomSheet, type BottomSheetHandle } from '@/Components/Organisms/BottomSheet';
import { DATE_FORMAT, readMadrid } from '@/core/dates';
import { useForm } from '@/core/forms';
import { NAME_FIELD_MAX_LENGTH } from '@/core/text';
import type { MemberChild } from '@/features/account';
import { Spacer } from '@/theme';

import { fieldsOf } from '../fieldsOf';
import { allowsName, childRules, OLDEST_CHILD } from '../rules';
import { useProfileTexts } from '../texts';

interface AddChildrenModalProps {
  /**
   * Shared with the parent, which opens the sheet through it; the form's two buttons close the
   * sheet through the same ref.
   */
  modalRef: RefObject<BottomSheetHandle | null>;
  /** Once the sheet has closed. */
  onChildAdd: (child: MemberChild) => void;
}

/**
 * The form is a component of its own inside the sheet, so its state belongs to the sheet's
 * content. Were `useForm` called here, the typed values would outlive a closed sheet.
 */
export const AddChildrenModal = ({ modalRef, onChildAdd }: AddChildrenModalProps) => (
  <BottomSheet ref={modalRef}>
    <ChildForm modalRef={modalRef} onChildAdd={onChildAdd} />
  </BottomSheet>
);

/**
 * Empty strings rather than missing keys, because the rules measure each text's length and `add`
 * trims the names. Kept outside the component, it is the same object at every render.
 */
const nobody: MemberChild = { nombre: '', apellido1: '', apellido2: '', fechaNacimiento: '' };

/** Starts empty each time that the sheet opens. */
function ChildForm({ modalRef, onChildAdd }: AddChildrenModalProps) {
  const texts = useProfileTexts().modifyPersonalInformation.addChildren;
  const form = useForm(nobody, childRules);
  const field = fieldsOf(form, nobody);
  // Shared by the three name fields. `as const` keeps 'words' a literal type; as a plain string it
  // wouldn't fit the prop.
  const name = {
    autoCapitalize: 'words',
    autoCorrect: false,
    maxLength: NAME_FIELD_MAX_LENGTH,
  } as const;

  // Relies on the button being disabled while the form is invalid: by now the date has passed
  // `childRules`, so it isn't checked again. The names are trimmed because the fields accept a
  // blank at the end while typing.
  const add = () => {
    const { nombre, apellido1, apellido2, fechaNacimiento } = form.values;
    // The format is given since the text is written day first: "05/03/2019" is 5 March and leaves
    // here as "2019-03-05", the form in which `ChildItem` and the profile get it.
    const born = readMadrid(fechaNacimiento, DATE_FORMAT['DD/MM/YYYY']);
    onChildAdd({
      nombre: nombre.trim(),
      apellido1: apellido1.trim(),
      apellido2: apellido2.trim(),
      fechaNacimiento: born.format(DATE_FORMAT['YYYY-MM-DD']),
    });
  };

  return (
    <View style={styles.form}>
      <Text.Heading size="s" strong level={1}>
        {texts.addChild}
      </Text.Heading>
      <FormField
        {...field('nombre', allowsName)}
        {...name}
        label={texts.name}
        placeholder={texts.enterName}
      />
      <FormField
        {...field('apellido1', allowsName)}
        {...name}
        label={texts.lastName}
        placeholder={texts.enterLastName}
      />
      <FormField
        {...field('apellido2', allowsName)}
        {...name}
        required={false}
        label={texts.secondLastName}
        placeholder={texts.enterSecondLastName}
      />
      <BirthDateField
        {...field('fechaNacimiento')}
        label={texts.birthdate}
        placeholder={texts.birthdatePlaceholder}
        youngest={0}
        oldest={OLDEST_CHILD}
        calendar={{
          title: texts.birthdate,
          confirmText: texts.acceptDate,
          cancelText: texts.cancelDate,
        }}
      />
      <Button
        duduv
        label={texts.confirmBtn}
        disabled={!form.isValid}
        onPress={() => modalRef.current?.close(add)}
      />
      <Button
        duduv
        mode="text"
        size="medium"
        label={texts.cancelBtn}
        onPress={() => modalRef.current?.close()}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  form: { gap: Spacer.spacer16, marginHorizontal: Spacer.spacer24 },
});
