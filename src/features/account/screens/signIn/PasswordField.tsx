/*
 * Wraps the shared text input for a password, with an eye that shows or hides what is typed. The
 * value and its problem belong to the caller; whether the text is readable is kept here, so a
 * field that is taken away and put back starts hidden again.
 */
import { useState } from 'react';

import { TextInput } from '@/Components/Molecules/TextInput';

interface PasswordFieldProps {
  value: string;
  onChange: (password: string) => void;
  /**
   * Any text here marks the field as wrong and is shown as its helper text.
   */
  problem?: string;
  onSubmitEditing: () => void;
}

/** The password of an account; it takes the focus when it appears. */
export function PasswordField({ value, onChange, problem, onSubmitEditing }: PasswordFieldProps) {
  const [isShown, setIsShown] = useState(false);
  return (
    <TextInput
      label="Contraseña"
      placeholder="Indica tu contraseña"
      required
      autoFocus
      autoCapitalize="none"
      autoCorrect={false}
      autoComplete="current-password"
      textContentType="password"
      maxLength={50}
      secureTextEntry={!isShown}
      value={value}
      onChangeText={onChange}
      error={!!problem}
      helperText={problem}
      actionIcon={isShown ? 'eye' : 'eye-hide'}
      actionLabel={isShown ? 'Ocultar contraseña' : 'Mostrar contraseña'}
      onAction={() => setIsShown(!isShown)}
      returnKeyType="go"
      blurOnSubmit={false}
      onSubmitEditing={onSubmitEditing}
    />
  );
}
