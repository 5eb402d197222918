/*
 * Asks for a postal code. Its onChange follows the spread props, so the caller gets the filtered
 * text, five characters at most.
 */
import { getOnlyNumbers } from '@/core/text';

import { FormField, type FormFieldProps } from './FormField';

export const PostalCodeField = (props: FormFieldProps) => (
  <FormField
    label="Código postal"
    placeholder="Indica tu código postal"
    keyboardType="number-pad"
    autoComplete="postal-code"
    maxLength={5}
    {...props}
    onChange={text => props.onChange(getOnlyNumbers(text).slice(0, 5))}
  />
);
