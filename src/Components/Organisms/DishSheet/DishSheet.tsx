/*
 * Shows a dish in a bottom sheet that covers most of the window. DishSheet puts the picture, brand
 * chip, heading and further content in a scroller and hands them to TallSheet, which wraps them in
 * the modal, the sheet and the close button. Neither keeps an open state: the caller sets visible,
 * and the close button, the overlay and the modal's own close request all run the sheet's closing
 * animation and pass onClose along with it.
 */
import { type ReactNode, useRef } from 'react';
import { ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';

import { Icon } from '@/Components/Atoms/Icon';
import { Pressable, touchSlop } from '@/Components/Atoms/Pressable';
import { Text } from '@/Components/Atoms/Text';
import { BrandChip } from '@/Components/Molecules/BrandChip';
import {
  BottomSheetTemplate,
  type BottomSheetTemplateHandle,
} from '@/Components/Organisms/BottomSheet';
import { FadingModal } from '@/Components/Organisms/Modal/FadingModal';
import { config } from '@/core/config';
import { Colors, Spacer, useThemeContext } from '@/theme';

import { DishPicture } from './DishPicture';

const { neutral } = Colors.general;

interface TallSheetProps {
  visible: boolean;
  /** Once the sheet has slid away. */
  onClose: () => void;
  children: ReactNode;
}

/** Nearly as high as the screen, with a round close button over its content. */
export function TallSheet({ visible, onClose, children }: TallSheetProps) {
  // Read through the hook, so the sheet is sized anew when the window changes, as on rotation. A
  // window 800 points high gives a sheet of 720, or of 640 when STORYBOOK is 'yes'.
  const { height } = useWindowDimensions();
  const sheet = useRef<BottomSheetTemplateHandle>(null);
  // Hands onClose to the animation instead of calling it here; if the caller cleared visible at
  // once, the sheet would lose its way out. Without an attached ref the call does nothing.
  const close = () => void sheet.current?.closeWithAnimation(onClose);

  return (
    <FadingModal visible={visible} onRequestClose={close}>
      <BottomSheetTemplate
        ref={sheet}
        animated
        isVisible={visible}
        height={height * (config('STORYBOOK') === 'yes' ? 0.8 : 0.9)}
        withScrollView={false}
        onPressOverlay={close}
        renderClose={() => (
          <Pressable
            accessibilityLabel="Cerrar"
            onPress={close}
            hitSlop={touchSlop(32)}
            style={styles.close}
          >
            <Icon iconName="close" fill={neutral.black} />
          </Pressable>
        )}
      >
        {children}
      </BottomSheetTemplate>
    </FadingModal>
  );
}

export interface DishSheetProps {
  visible: boolean;
  onClose: () => void;
  image?: string;
  /** Stands in for a picture that doesn't come. */
  fallbackImage?: string;
  /**
   * Trimmed before it is shown, and cut off after two lines.
   */
  heading: string;
  /** Follows the heading. */
  children?: ReactNode;
  /** Stays in view at the foot of the sheet. */
  footer?: ReactNode;
}

/** A dish in a tall sheet over the screen: its picture, its brand and name, and what else is told. */
export function DishSheet({
  visible,
  onClose,
  image,
  fallbackImage,
  heading,
  children,
  footer,
}: DishSheetProps) {
  // The brand comes from the active theme, not from the dish, and reaches the chip in lower case.
  const { name } = useThemeContext();
  return (
    <TallSheet visible={visible} onClose={onClose}>
      <ScrollView bounces={false} style={styles.scroll} contentContainerStyle={styles.content}>
        <DishPicture address={image} fallback={fallbackImage} />
        <View style={styles.texts}>
          <BrandChip brand={name.toLowerCase()} />
          <Text.Heading
            size="m"
            strong
            level={1}
            numberOfLines={2}
            color={neutral[600]}
            style={styles.heading}
          >
            {heading.trim()}
          </Text.Heading>
          {children}
        </View>
      </ScrollView>
      {footer}
    </TallSheet>
  );
}

/**
 * The close button lies over the content, and its radius of 16 is half its side of 32, which makes
 * it round; the 32 given to touchSlop has to follow if that side changes. The scroller takes the
 * height that is left, so the footer stays below it.
 */
const styles = StyleSheet.create({
  close: {
    position: 'absolute',
    top: Spacer.spacer16,
    right: Spacer.spacer16,
    zIndex: 1,
    width: 32,
    height: 32,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 16,
    backgroundColor: neutral.white,
    boxShadow: '0 1px 4px #00000052',
  },
  scroll: { flex: 1 },
  content: { paddingBottom: Spacer.spacer40 },
  texts: { paddingTop: Spacer.spacer24, paddingHorizontal: Spacer.spacer24 },
  heading: { marginTop: Spacer.spacer8 },
});
