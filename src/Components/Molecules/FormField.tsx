import { TextInput, type TextInputProps } from '@/Components/Molecules/TextInput';
import { focusNextField } from '@/platform/keyboard';
import { Colors } from '@/theme';

export interface FormFieldProps extends Omit<
  TextInputProps,
  'value' | 'onChange' | 'onChangeText' | 'error' | 'helperText'
> {
  value: string;
  onChange: (value: string) => void;
  /** What is wrong with the value; absent when nothing is. */
  problem?: string;
  /** Shows the problem; by default a field keeps it to itself until it is edited. */
  touched?: boolean;
  /** The check mark: by default as soon as the value is right. */
  checked?: boolean;
}

/** A required text of a form, with its problem or a check mark. */
export const FormField = ({
  onChange,
  problem,
  touched,
  checked = problem === undefined,
  ...field
}: FormFieldProps) => (
  <TextInput
    required
    // The keyboard stays up on the way to the next field.
    blurOnSubmit={field.returnKeyType !== 'next'}
    onSubmitEditing={field.returnKeyType === 'next' ? focusNextField : undefined}
    error={!!touched && problem !== undefined}
    helperText={touched ? problem : undefined}
    actionIcon={checked ? 'check-circle-fill' : undefined}
    actionLabel="Correcto"
    fillActionIcon={Colors.general.success[0]}
    onChangeText={onChange}
    {...field}
  />
);
