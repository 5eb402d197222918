import { View } from 'react-native';

import { Link } from '@/Components/Atoms/Link';
import { openLink } from '@/platform/links';

/** Leads to the page that tells what the dishes contain. */
export const Allergens = ({ text, link }: { text: string; link: string }) => (
  <View testID="allergens">
    <Link
      leftIcon="info"
      label={text}
      onPress={() => void openLink(link).catch(() => undefined)}
      testID="allergens-link"
    />
  </View>
);
