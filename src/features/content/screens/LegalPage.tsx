import { type ComponentProps } from 'react';
import { useNavigation } from '@/core/navigation';
import { ScrollView, StyleSheet, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';

import { Button, Header, Icon, Loader, Text } from '@/Components';
import { tagsStyles } from '@/Components/Molecules/ConsentBox';
import { RichText } from '@/Components/Molecules/RichText';
import { useShadowsOnScroll } from '@/Components/Templates/useShadowsOnScroll';
import { Colors, Spacer } from '@/theme';

interface LegalPageProps extends Pick<
  ComponentProps<typeof RichText>,
  'html' | 'tagsStyles' | 'style'
> {
  /** The club's logo instead of the brand's. */
  duduv?: boolean;
  loading?: boolean;
  failed?: boolean;
  reload?: () => void;
}

/** A legal text on a screen of its own. Its header, and with it the way back, is always there. */
export function LegalPage({ duduv, html, loading, failed, reload, ...look }: LegalPageProps) {
  const { goBack } = useNavigation();
  const { shadows, ...scrolling } = useShadowsOnScroll();
  return (
    <View style={styles.screen}>
      <Header white logo size="small" duduv={duduv} backAction={goBack} shadow={shadows.top} />
      {loading ? (
        <Loader visible size="large" />
      ) : failed ? (
        <Problem onRetry={reload} />
      ) : (
        <ScrollView
          {...scrolling}
          bounces={false}
          scrollEventThrottle={16}
          // A keyboard scrolls only what it can reach.
          tabIndex={0}
        >
          <SafeAreaView edges={['bottom']}>
            <RichText html={html} tagsStyles={tagsStyles} {...look} />
          </SafeAreaView>
        </ScrollView>
      )}
    </View>
  );
}

const Problem = ({ onRetry }: { onRetry?: () => void }) => (
  <View style={styles.problem}>
    <Icon iconName="cloud-slash" width={80} height={80} />
    <Text.Body size="l" role="alert" style={styles.message}>
      No hemos podido cargar este texto.
    </Text.Body>
    {onRetry && <Button duduv mode="outlined" size="medium" label="Reintentar" onPress={onRetry} />}
  </View>
);

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: Colors.general.neutral.white },
  problem: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: Spacer.spacer24,
    padding: Spacer.spacer24,
  },
  message: { textAlign: 'center' },
});
