import { type ComponentProps, type ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { Footer } from '@/Components/Organisms/Footer';
import { Header } from '@/Components/Organisms/Header';
import { KeyboardScrollView } from '@/platform/keyboard';
import { Colors, Spacer } from '@/theme';

interface AccountPageProps {
  /** Without a title the page has no header of the club's. */
  title?: string;
  backAction?: () => void;
  children: ReactNode;
  footer: ComponentProps<typeof Footer>;
  contentStyle?: StyleProp<ViewStyle>;
}

/** A step of the account flows: header, fields that scroll, and what comes next. */
export const AccountPage = ({
  title,
  backAction,
  children,
  footer,
  contentStyle,
}: AccountPageProps) => (
  <View style={styles.page}>
    {title !== undefined && (
      <Header size="medium" title={title} logo white duduv centered backAction={backAction} />
    )}
    <KeyboardScrollView bounces={false} contentContainerStyle={[styles.content, contentStyle]}>
      {children}
    </KeyboardScrollView>
    <Footer direction="column" duduv {...footer} />
  </View>
);

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.general.neutral.white },
  content: { flexGrow: 1, padding: Spacer.spacer24, gap: Spacer.spacer24 },
});
