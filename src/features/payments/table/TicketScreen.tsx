import { type ComponentProps, type ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { Loader } from '@/Components/Atoms/Loader';
import { Footer } from '@/Components/Organisms/Footer';
import { Header } from '@/Components/Organisms/Header';
import { useShadowsOnScroll } from '@/Components/Templates/useShadowsOnScroll';
import { Colors, Spacer } from '@/theme';

import { ModalMessage, type ModalMessageData } from './ModalMessage';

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
  return (
    <View style={styles.screen}>
      <Header white logo size="small" title={title} shadow={shadows.top} backAction={backAction} />
      <View style={styles.screen}>
        {children && (
          <>
            <ScrollView {...scrolling} contentContainerStyle={styles.content}>
              {children}
            </ScrollView>
            <Footer direction="column" shadow={shadows.bottom} {...footer} />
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
