import { useEffect, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';

import { tagsStyles, tagsStylesCajetin } from '@/Components/Molecules/ConsentBox';
import { LoadView } from '@/Components/Molecules/LoadView';
import { RichText } from '@/Components/Molecules/RichText';
import { Header } from '@/Components/Organisms/Header';
import { useShadowsOnScroll } from '@/Components/Templates/useShadowsOnScroll';
import { useGoBack } from '@/core/navigation';
import { Colors, Spacer } from '@/theme';

import { type LegalKind, useTermsConditions } from '../terms';

const OPENING = 200;

interface LegalPageProps {
  kind: LegalKind;
  /** Under the brand's own logo. */
  ofBrand?: boolean;
  /** With the logo at the end of the bar. */
  logoApart?: boolean;
  /** As in the consent box that led here. */
  compact?: boolean;
}

/** A legal text on a screen of its own. Its header, and with it the way back, is always there. */
export function LegalPage({ kind, ofBrand, logoApart, compact }: LegalPageProps) {
  const goBack = useGoBack();
  const { load, reload } = useTermsConditions(kind);
  const { shadows, ...scrolling } = useShadowsOnScroll();
  // A long text is laid out after the screen has slid in, so that it slides smoothly.
  const [opening, setOpening] = useState(true);
  useEffect(() => {
    const timer = setTimeout(() => setOpening(false), OPENING);
    return () => clearTimeout(timer);
  }, []);

  return (
    <View style={styles.screen}>
      <Header
        white
        logo
        size="small"
        title={logoApart ? ' ' : undefined}
        duduv={!ofBrand}
        backAction={goBack}
        shadow={shadows.top}
      />
      <LoadView
        load={opening ? { status: 'pending' } : load}
        onRetry={reload}
        failed="No hemos podido cargar este texto."
        style={styles.screen}
      >
        {({ summary, body }) => (
          <ScrollView
            {...scrolling}
            bounces={false}
            scrollEventThrottle={16}
            // A keyboard scrolls only what it can reach.
            tabIndex={0}
          >
            <SafeAreaView edges={['bottom']}>
              {compact ? (
                <RichText
                  html={body || summary}
                  tagsStyles={tagsStylesCajetin}
                  style={styles.compact}
                />
              ) : (
                <RichText html={`<div>${body || summary}</div>`} tagsStyles={tagsStyles} />
              )}
            </SafeAreaView>
          </ScrollView>
        )}
      </LoadView>
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: Colors.general.neutral.white },
  compact: { padding: Spacer.spacer24 },
});
