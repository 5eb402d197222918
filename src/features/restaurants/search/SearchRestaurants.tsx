/*
 * Draws the text field of the search and, beside it, an icon that switches between list and map.
 * It holds no state: the text and the view in use come as props, and changes go back through
 * callbacks.
 */
import { StyleSheet, View } from 'react-native';

import { Icon } from '@/Components/Atoms/Icon';
import { TextInput } from '@/Components/Molecules/TextInput';
import { Colors, Spacer } from '@/theme';

interface SearchRestaurantsProps {
  search: string;
  /**
   * Gets the whole text at each change, and has to bring it back as `search` for the field to show
   * it.
   */
  handleSearch: (text: string) => void;
  clearSearch: () => void;
  /**
   * The icon and its label name the view that a press leads to, not the present one.
   */
  isMapVisible: boolean;
  handleSwitchScreen: () => void;
}

/** The search field, and the switch between list and map. */
export const SearchRestaurants = ({
  search,
  handleSearch,
  clearSearch,
  isMapVisible,
  handleSwitchScreen,
}: SearchRestaurantsProps) => (
  <View style={styles.row}>
    <View style={styles.field}>
      <TextInput
        icon="search"
        placeholder="Busca nombre, dirección..."
        value={search}
        onChangeText={handleSearch}
        actionIcon={search ? 'close' : undefined}
        actionLabel="Borrar la búsqueda"
        onAction={clearSearch}
        returnKeyType="search"
        autoCorrect={false}
      />
    </View>
    <Icon
      iconName={isMapVisible ? 'list' : 'map'}
      fill={Colors.general.neutral[500]}
      accessibilityLabel={isMapVisible ? 'Ver la lista' : 'Ver el mapa'}
      onPress={handleSwitchScreen}
    />
  </View>
);

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacer.spacer16,
    marginHorizontal: Spacer.spacer16,
  },
  field: { flex: 1 },
});
