/*
 * Draws a wrapping row of radio buttons and reports the one pressed. It holds no state: the chosen
 * button is the one strictly equal to `value`, so the parent must pass the new value back.
 */
import { Text, View } from 'react-native';

import { Pressable } from '@/Components/Atoms/Pressable';

import { panelStyles } from './styles';

interface OptionsProps<O> {
  name: string;
  options: readonly O[];
  value: unknown;
  onChange: (option: O) => void;
}

/** All the options at once; one of them is chosen. */
export function Options<O extends string | null | undefined>({
  name,
  options,
  value,
  onChange,
}: OptionsProps<O>) {
  // Options need distinct texts, since String(option) is the key. Empty, null and undefined all
  // read "(ninguno)" but are reported as they are.
  return (
    <View role="radiogroup" aria-label={name} style={panelStyles.options}>
      {options.map(option => (
        <Pressable
          key={String(option)}
          role="radio"
          aria-checked={option === value}
          onPress={() => onChange(option)}
          style={[panelStyles.option, option === value && panelStyles.chosen]}
        >
          <Text style={panelStyles.text}>{option || '(ninguno)'}</Text>
        </Pressable>
      ))}
    </View>
  );
}
