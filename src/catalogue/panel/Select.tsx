/*
 * Shows the chosen option on a button that opens and closes the full choice below it. The list is
 * drawn by `Options`, narrowed by the search text; a choice there is reported first and then
 * closes the list. Only the open state and the search are kept here, while the chosen value
 * belongs to the parent.
 */
import { useState } from 'react';
import { Text, TextInput, View } from 'react-native';

import { Pressable } from '@/Components/Atoms/Pressable';

import { Options } from './Options';
import { panelStyles } from './styles';

interface SelectProps {
  name: string;
  options: readonly (string | null | undefined)[];
  value: unknown;
  onChange: (option: string | null | undefined) => void;
}

/**
 * Compared with ">", so 12 options have no search field and 13 have one.
 */
const SEARCHED_FROM = 12;

/** The chosen option; pressed, it opens the others. A long list can be searched. */
export function Select({ name, options, value, onChange }: SelectProps) {
  const [isOpen, setIsOpen] = useState(false);
  // Closing the list does not clear this, so it opens again with the same search.
  const [search, setSearch] = useState('');
  // Null and undefined options count as empty text: they are found while the search is blank and
  // drop out once something is typed.
  const found = options.filter(option => (option ?? '').includes(search.trim().toLowerCase()));

  return (
    <View style={{ gap: 8 }}>
      <Pressable
        aria-label={`${name}: ${value || 'ninguno'}`}
        aria-expanded={isOpen}
        onPress={() => setIsOpen(!isOpen)}
        style={[panelStyles.field, { justifyContent: 'center' }]}
      >
        <Text style={panelStyles.text}>{`${value || '(ninguno)'} ${isOpen ? '▴' : '▾'}`}</Text>
      </Pressable>
      {isOpen && options.length > SEARCHED_FROM && (
        <TextInput
          autoFocus
          value={search}
          onChangeText={setSearch}
          placeholder="Buscar"
          aria-label={`Buscar en ${name}`}
          autoCapitalize="none"
          style={panelStyles.field}
        />
      )}
      {isOpen && (
        <Options
          name={name}
          options={found}
          value={value}
          onChange={option => {
            onChange(option);
            setIsOpen(false);
          }}
        />
      )}
    </View>
  );
}
