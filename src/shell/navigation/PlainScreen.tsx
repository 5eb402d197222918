/*
 * Shows the route's name as header and heading, in the theme that the route's parameters may
 * carry, with a way back only where there is one.
 */
import { Text } from '@/Components/Atoms/Text';
import { View } from '@/Components/Atoms/View';
import { Header } from '@/Components/Organisms/Header';
import { useNavigation, useRoute } from '@/core/navigation';
import { useLinkTheme } from '@/theme/useLinkTheme';

/** Stands at a route whose own screen is still to come. */
export function PlainScreen() {
  const { name, params } = useRoute();
  const navigation = useNavigation();
  // A route opened without parameters has params undefined, and the theme passed on is then
  // undefined too.
  useLinkTheme((params as { deepTheme?: string } | undefined)?.deepTheme);
  return (
    <View flex1 backgroundColor="#FFFFFF">
      <Header
        title={name}
        size="small"
        backAction={navigation.canGoBack() ? () => navigation.goBack() : undefined}
      />
      <View generalContainer>
        <Text.Heading size="m">{name}</Text.Heading>
      </View>
    </View>
  );
}
