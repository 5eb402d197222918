/*
 * Takes a one-time code and puts failures of that code into words beside it. A caller turns an
 * error into text with codeMessage and passes it as message, while typed text is stripped to
 * digits and cut to six before onChange gets it.
 */
import { TextInput } from '@/Components/Molecules/TextInput';
import { getOnlyNumbers } from '@/core/text';

/**
 * An error code without an entry here gives undefined, so the field shows no error.
 */
const messages: Record<string, string> = {
  CodeMismatchException: 'El código es incorrecto',
  ExpiredCodeException: 'El código se ha vencido',
  LimitExceededException: 'Has excedido el número de intentos, prueba más tarde',
};

/** What the field says of an error that the code itself caused. */
export const codeMessage = (error?: { code?: string } | null): string | undefined =>
  messages[error?.code ?? ''];

interface CodeFieldProps {
  value: string;
  onChange: (code: string) => void;
  /**
   * Once defined, it also switches the field to its error state.
   */
  message?: string;
  onSubmit?: () => void;
}

/** The six digits that were sent by e-mail. */
export const CodeField = ({ value, onChange, message, onSubmit }: CodeFieldProps) => (
  <TextInput
    type="pin"
    label="Código"
    keyboardType="number-pad"
    autoCapitalize="none"
    autoComplete="one-time-code"
    textContentType="oneTimeCode"
    maxLength={6}
    inputMaxWidth={160}
    alignContent="center"
    value={value}
    onChangeText={text => onChange(getOnlyNumbers(text).slice(0, 6))}
    onSubmitEditing={onSubmit}
    blurOnSubmit={false}
    error={message !== undefined}
    helperText={message}
  />
);
