import { type ComponentProps, type ReactNode, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { Loader } from '@/Components/Atoms/Loader';
import { Footer } from '@/Components/Organisms/Footer';
import { Header } from '@/Components/Organisms/Header';
import { useShadowsOnScroll } from '@/Components/Templates/useShadowsOnScroll';
import { usePromos } from '@/features/club';
import { KeyboardScrollView } from '@/platform/keyboard';
import { Colors, Spacer } from '@/theme';

import { ModalMessage, type ModalMessageData } from './ModalMessage';

/** How many steps paying the bill takes: one more for those who may take off a promotion. */
export const usePaySteps = () => (usePromos('POS').promotions.length ? 4 : 3);

interface TicketScreenProps {
  title: string;
  backAction?: () => void;
  footer: ComponentProps<typeof Footer>;
  message?: ModalMessageData;
  /** Covers what is there. */
  isWaiting?: boolean;
  /** Nothing while the ticket isn't known. */
  children?: ReactNode;
}

/** A step on the way to paying a table's bill. */
export function TicketScreen(props: TicketScreenProps) {
  const { title, backAction, footer, message, isWaiting, children } = props;
  const { shadows, ...scrolling } = useShadowsOnScroll();
  const [footerHeight, setFooterHeight] = useState(0);
  return (
    <View style={styles.screen}>
      <Header white logo size="small" title={title} shadow={shadows.top} backAction={backAction} />
      <View style={styles.screen}>
        {children && (
          <>
            <KeyboardScrollView
              {...scrolling}
              // The footer stands on the keyboard, and would hide the amount being typed.
              bottomOffset={footerHeight + Spacer.spacer24}
              contentContainerStyle={styles.content}
            >
              {children}
            </KeyboardScrollView>
            <Footer
              direction="column"
              shadow={shadows.bottom}
              onLayout={({ nativeEvent }) => setFooterHeight(nativeEvent.layout.height)}
              {...footer}
            />
          </>
        )}
        <Loader visible={isWaiting} fullscreen size="medium" />
      </View>
      <ModalMessage modalMessage={message} isOpen />
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: Colors.general.neutral.white },
  content: {
    flexGrow: 1,
    justifyContent: 'space-between',
    gap: Spacer.spacer24,
    padding: Spacer.spacer24,
  },
});
