import { loadFont } from '@/platform/fonts';

import { fontFamilies } from './typography';

// Single files: a font package's index would bring every weight into the bundle.
// League Spartan and League Gothic stand in for the headline faces of Kiro and Dorrels.
const files: Record<string, number> = {
  [fontFamilies.body]: require('@expo-google-fonts/rubik/400Regular/Rubik_400Regular.ttf'),
  [fontFamilies.strong]: require('@expo-google-fonts/rubik/500Medium/Rubik_500Medium.ttf'),
  [fontFamilies.kiro]: require('@expo-google-fonts/league-spartan/700Bold/LeagueSpartan_700Bold.ttf'),
  [fontFamilies.dorrels]: require('@expo-google-fonts/league-gothic/400Regular/LeagueGothic_400Regular.ttf'),
  [fontFamilies.pellini]: require('@expo-google-fonts/encode-sans-expanded/900Black/EncodeSansExpanded_900Black.ttf'),
  [fontFamilies.dizerev]: require('@expo-google-fonts/figtree/400Regular/Figtree_400Regular.ttf'),
};

/** Never rejects: text whose font could not be loaded is drawn in the system's. */
export const loadFonts = () =>
  Promise.allSettled(Object.entries(files).map(([family, file]) => loadFont(family, file)));
