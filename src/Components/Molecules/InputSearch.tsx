/*
 * A search field whose text lives with the caller: each edit goes out through handleSearch and
 * comes back as search. The closing icon shows only while there is text, and pressing it calls
 * clearSearch, after which the caller has to pass an empty search for the field to empty.
 */
import { type StyleProp, type ViewStyle } from 'react-native';

import { View } from '@/Components/Atoms/View';
import { TextInput } from '@/Components/Molecules/TextInput';

interface InputSearchProps {
  search: string;
  handleSearch: (text: string) => void;
  clearSearch: () => void;
  placeholder?: string;
  maxLength?: number;
  style?: StyleProp<ViewStyle>;
  testID?: string;
}

export function InputSearch({
  search,
  handleSearch,
  clearSearch,
  placeholder,
  maxLength,
  style,
  testID,
}: InputSearchProps) {
  return (
    <View row marginHorizontal="spacer16" style={style}>
      <View flex1>
        <TextInput
          type="normal"
          icon="search"
          value={search}
          placeholder={placeholder}
          maxLength={maxLength}
          onChangeText={handleSearch}
          actionIcon={search ? 'close' : undefined}
          actionLabel="Borrar la búsqueda"
          onAction={clearSearch}
          testID={testID}
        />
      </View>
    </View>
  );
}
