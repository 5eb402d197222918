import { type ComponentProps, type ReactNode, useState } from 'react';
import { type StyleProp, StatusBar, StyleSheet, View, type ViewStyle } from 'react-native';

import { Footer } from '@/Components/Organisms/Footer';
import { Header } from '@/Components/Organisms/Header';
import { KeyboardScrollView } from '@/platform/keyboard';
import { Colors, Spacer } from '@/theme';

interface FormPageProps {
  /** Without a title the page has no header of the club's. */
  title?: string;
  backAction?: () => void;
  children: ReactNode;
  footer: ComponentProps<typeof Footer>;
  contentStyle?: StyleProp<ViewStyle>;
}

/** The lines below a field, which tell what it still lacks. */
const HELP_HEIGHT = 64;

/** A step of a form: header, fields that scroll, and what comes next. */
export function FormPage({ title, backAction, children, footer, contentStyle }: FormPageProps) {
  const [footerHeight, setFooterHeight] = useState(0);
  return (
    <View style={styles.page}>
      {title === undefined ? (
        <StatusBar barStyle="dark-content" />
      ) : (
        <Header size="medium" title={title} logo white duduv centered backAction={backAction} />
      )}
      <KeyboardScrollView
        bounces={false}
        // The footer stands on the keyboard, and would hide the field being typed in.
        bottomOffset={footerHeight + HELP_HEIGHT}
        contentContainerStyle={[styles.content, contentStyle]}
      >
        {children}
      </KeyboardScrollView>
      <View
        // It grows by the keyboard's height while that is up.
        onLayout={({ nativeEvent }) =>
          setFooterHeight(known => Math.min(known || Infinity, nativeEvent.layout.height))
        }
      >
        <Footer direction="column" duduv {...footer} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.general.neutral.white },
  content: { flexGrow: 1, padding: Spacer.spacer24, gap: Spacer.spacer24 },
});
