/*
 * Shows a link to an allergen page for the brand whose theme is active, and nothing for a brand
 * without an entry. The theme's name leads to a configuration key, and the address is read from
 * the configuration only when the link is pressed.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { Link } from '@/Components/Atoms/Link';
import { config, type ConfigKey } from '@/core/config';
import { openLink } from '@/platform/links';
import { useThemeContext } from '@/theme';

/**
 * Keys are theme names with their capital letter; "kiro" would find nothing. The undefined in the
 * type makes the reader deal with an unlisted name.
 */
const pages: Record<string, ConfigKey | undefined> = {
  Dorrels: 'ALLERGENS_DORRELS_URL',
  Kiro: 'ALLERGENS_KIRO_URL',
  Pellini: 'ALLERGENS_PELLINI_URL',
  Dizerev: 'ALLERGENS_DIZEREV_URL',
};

/** Leads to the page that tells what the brand's dishes contain, if there is one. */
export function Allergens({ style }: { style?: StyleProp<ViewStyle> }) {
  const page = pages[useThemeContext().name];
  if (!page) return null;
  return (
    <View style={[styles.row, style]}>
      <Link
        leftIcon="info"
        label="Alérgenos"
        onPress={() => void openLink(config(page)).catch(() => undefined)}
        testID="allergens-link"
      />
    </View>
  );
}

const styles = StyleSheet.create({ row: { flexDirection: 'row' } });
