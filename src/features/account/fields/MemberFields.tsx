/*
 * Adapts the shared FormField to contact data and names by filtering text on its way to the
 * caller's onChange. The caller owns the value, so a rejected keystroke never reaches its state.
 */
import { FormField, type FormFieldProps as FieldProps } from '@/Components/Molecules/FormField';
import { NAME_FIELD_MAX_LENGTH, ownDigits } from '@/core/text';

import { isNameSoFar, keepEmailCharacters } from './rules';

/**
 * The handler stands after the spread, so it wraps props.onChange instead of being replaced by it;
 * blurOnSubmit can't be overridden either, unlike the defaults above the spread.
 */
export const EmailField = (props: FieldProps) => (
  <FormField
    label="Email"
    keyboardType="email-address"
    autoCapitalize="none"
    autoCorrect={false}
    autoComplete="email"
    textContentType="emailAddress"
    {...props}
    blurOnSubmit={false}
    onChange={text => props.onChange(keepEmailCharacters(text))}
  />
);

/** A first name or surnames. */
export const NameField = (props: FieldProps) => (
  <FormField
    maxLength={NAME_FIELD_MAX_LENGTH}
    autoCorrect={false}
    {...props}
    onChange={text => isNameSoFar(text) && props.onChange(text)}
    onBlur={() => props.value.trim() !== props.value && props.onChange(props.value.trim())}
  />
);

/**
 * Callers may override the label and keyboard settings, but what they receive has gone through
 * ownDigits.
 */
export const PhoneField = (props: FieldProps) => (
  <FormField
    label="Teléfono"
    placeholder="Ejemplo: 612 345 678"
    type="phone"
    keyboardType="number-pad"
    autoComplete="tel-national"
    textContentType="telephoneNumber"
    {...props}
    // No `maxLength`: it would cut off the end of a number that is filled in with its prefix.
    onChange={text => props.onChange(ownDigits(text))}
  />
);
