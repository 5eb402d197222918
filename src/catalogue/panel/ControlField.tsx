/*
 * Draws the input that edits one argument of a story, picked by the kind of its control, and hands
 * each new value to `onChange`. Four of the kinds show whatever `value` they are given, so the
 * parent has to pass an edit back before it shows. The number kind differs: it keeps the typed
 * text in state of its own and reports only what that text amounts to.
 */
import { useState } from 'react';
import { Switch, TextInput } from 'react-native';

import { type Control } from '../story';
import { Options } from './Options';
import { Select } from './Select';
import { panelStyles } from './styles';

interface ControlFieldProps {
  name: string;
  control: Control;
  value: unknown;
  onChange: (value: unknown) => void;
}

export function ControlField({ name, control, value, onChange }: ControlFieldProps) {
  switch (control.kind) {
    case 'boolean':
      return <Switch aria-label={name} value={!!value} onValueChange={onChange} />;
    case 'select':
      return <Select {...{ name, value, onChange }} options={control.options} />;
    case 'radio':
      return <Options {...{ name, value, onChange }} options={control.options} />;
    case 'text':
      return (
        <TextInput
          aria-label={name}
          value={String(value ?? '')}
          onChangeText={onChange}
          style={panelStyles.field}
        />
      );
    case 'number':
      return <NumberField {...{ name, value, onChange }} />;
  }
}

/**
 * `value` is read only when the field mounts, so a later change from outside leaves the typed text
 * alone. A new `key` from the parent starts it afresh.
 */
function NumberField({ name, value, onChange }: Omit<ControlFieldProps, 'control'>) {
  // The text is kept as typed: "1," on its way to "1,5" is no number yet.
  const [typed, setTyped] = useState(String(value ?? ''));
  return (
    <TextInput
      aria-label={name}
      inputMode="decimal"
      value={typed}
      onChangeText={text => {
        setTyped(text);
        // "1,5" reports 1.5, and "abc" gives NaN and reports nothing, which leaves the last number
        // in force. Blank text is tested apart because Number('') is 0; it reports undefined.
        const amount = Number(text.replace(',', '.'));
        if (text.trim() && Number.isFinite(amount)) onChange(amount);
        else if (!text.trim()) onChange(undefined);
      }}
      style={panelStyles.field}
    />
  );
}
