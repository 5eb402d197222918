import { type ComponentProps, type ReactNode, useRef, useState } from 'react';
import { type StyleProp, StatusBar, StyleSheet, View, type ViewStyle } from 'react-native';

import { Footer } from '@/Components/Organisms/Footer';
import { Header } from '@/Components/Organisms/Header';
import { useCovered } from '@/platform/focus';
import { KeyboardScrollView } from '@/platform/keyboard';
import { Colors, Spacer } from '@/theme';

import { useShadowsOnScroll } from './useShadowsOnScroll';

interface FormPageProps {
  /** Without a title the page has no header. */
  title?: string;
  backAction?: () => void;
  children: ReactNode;
  footer?: ComponentProps<typeof Footer>;
  /** A header without the club's logo, and shadows where content is hidden. */
  plain?: boolean;
  contentStyle?: StyleProp<ViewStyle>;
}

/** The lines below a field, which tell what it still lacks. */
const HELP_HEIGHT = 64;

/** A page of a form or of data: header, content that scrolls, and what comes next. */
export function FormPage(props: FormPageProps) {
  const { title, backAction, children, footer, plain, contentStyle } = props;
  const { shadows, ...scroll } = useShadowsOnScroll();
  const [footerHeight, setFooterHeight] = useState(0);
  // What was typed while the rest is being saved would be lost.
  const isSaving = !!footer?.loading;
  const fields = useRef<View>(null);
  useCovered(fields, isSaving);
  return (
    <View style={styles.page}>
      {title === undefined ? (
        <StatusBar barStyle="dark-content" />
      ) : (
        <Header
          size="medium"
          title={title}
          logo={!plain}
          white
          duduv
          centered
          shadow={plain && shadows.top}
          backAction={backAction}
        />
      )}
      <View ref={fields} pointerEvents={isSaving ? 'none' : 'auto'} style={styles.fields}>
        <KeyboardScrollView
          bounces={false}
          {...(plain && scroll)}
          scrollEventThrottle={16}
          // The footer stands on the keyboard, and would hide the field being typed in.
          bottomOffset={footerHeight + HELP_HEIGHT}
          contentContainerStyle={[styles.content, contentStyle]}
        >
          {children}
        </KeyboardScrollView>
      </View>
      {footer && (
        <Footer
          direction="column"
          duduv
          shadow={plain && shadows.bottom}
          onLayout={({ nativeEvent }) => setFooterHeight(nativeEvent.layout.height)}
          {...footer}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.general.neutral.white },
  fields: { flex: 1 },
  content: { flexGrow: 1, padding: Spacer.spacer24, gap: Spacer.spacer24 },
});
