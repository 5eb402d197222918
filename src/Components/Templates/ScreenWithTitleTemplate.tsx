/*
 * Lays out a white screen with a back header that stays in place and, under it, a scroll area
 * where the title scrolls along with the children. The safe area wraps the children alone and
 * leaves out the top edge.
 */
import { type ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';

import { Text } from '@/Components/Atoms/Text';
import { Header } from '@/Components/Organisms/Header';
import { useGoBack } from '@/core/navigation';
import { KeyboardScrollView } from '@/platform/keyboard';
import { Colors, Spacer } from '@/theme';

interface ScreenWithTitleTemplateProps {
  children?: ReactNode;
  title: string;
  /** For screens with fields to type in. */
  withKeyboardAware?: boolean;
}

export function ScreenWithTitleTemplate({
  children,
  title,
  withKeyboardAware,
}: ScreenWithTitleTemplateProps) {
  const goBack = useGoBack();
  // Switching the flag on a mounted screen changes the component type, so React mounts the
  // children anew and their state is lost.
  const Scroll = withKeyboardAware ? KeyboardScrollView : ScrollView;
  return (
    <View style={styles.screen}>
      <Header white size="small" backAction={goBack} />
      <Scroll bounces={false} style={styles.filling} contentContainerStyle={styles.content}>
        <Text.Heading size="m" level={1} style={styles.title}>
          {title}
        </Text.Heading>
        <SafeAreaView edges={['bottom', 'left', 'right']} style={styles.filling}>
          {children}
        </SafeAreaView>
      </Scroll>
    </View>
  );
}

/**
 * `flexGrow` lets short content fill the area and long content outgrow it.
 */
const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: Colors.general.neutral.white },
  filling: { flex: 1 },
  content: { flexGrow: 1 },
  title: { marginHorizontal: Spacer.spacer24, marginTop: Spacer.spacer12 },
});
