/*
 * Draws a CartModal object as a card above the rest of the app, with one or two buttons under its
 * text. It keeps no open state of its own: the parent holds isOpenModal and takes it back in
 * onCloseModal. Each way out runs its own optional action first and then onCloseModal.
 */
import { StyleSheet, useWindowDimensions } from 'react-native';

import { Button } from '@/Components/Atoms/Button';
import { Icon } from '@/Components/Atoms/Icon';
import { Text } from '@/Components/Atoms/Text';
import { View } from '@/Components/Atoms/View';
import { RichText, type TagsStyles } from '@/Components/Molecules/RichText';
import { bodyStyles, Colors, generalStyles, Spacer } from '@/theme';

import { ModalTemplate } from './ModalTemplate';
import { TopLayer } from './TopLayer';

/** A question or notice of the basket. */
export interface CartModal {
  icon: string;
  iconColor?: string;
  title: string;
  /** HTML */
  body: string;
  button_text: string;
  /**
   * Without a label the second button is not drawn, and callback_secundary is then out of reach.
   */
  button_secundary_text?: string;
  duduv?: boolean;
  callback?: () => void;
  callback_secundary?: () => void;
  /**
   * Runs for the cross and for a close request of the layer, in place of both button callbacks.
   */
  nativeClose?: () => void;
}

interface ModalShoppingCartProps {
  modalShoppingCart: CartModal;
  isOpenModal: boolean;
  onCloseModal: () => void;
}

export function ModalShoppingCart({
  modalShoppingCart: modal,
  isOpenModal,
  onCloseModal,
}: ModalShoppingCartProps) {
  // Stays above the early return, since hooks have to run in the same order on each render, open
  // or closed.
  const { width } = useWindowDimensions();
  if (!isOpenModal) return null;

  // Builds a press handler out of an optional action. The action comes first, so if it throws,
  // onCloseModal is not reached and the dialog stays open.
  const closeAfter = (action?: () => void) => () => {
    action?.();
    onCloseModal();
  };
  const close = closeAfter(modal.nativeClose);

  return (
    <TopLayer onRequestClose={close}>
      <ModalTemplate onClosePress={close}>
        <View marginHorizontal="spacer24" marginBottom="spacer24" alignItemsCenter>
          <Icon iconName={modal.icon} fill={modal.iconColor} width={80} height={80} />
          <Text.Heading size="s" strong level={1} style={styles.title}>
            {modal.title}
          </Text.Heading>
          <RichText
            html={modal.body}
            width={width - 2 * Spacer.spacer24}
            tagsStyles={tagsStyles}
            style={styles.body}
          />
          <Button
            duduv={modal.duduv}
            label={modal.button_text}
            onPress={closeAfter(modal.callback)}
          />
          {!!modal.button_secundary_text && (
            <Button
              mode="outlined"
              duduv={modal.duduv}
              label={modal.button_secundary_text}
              onPress={closeAfter(modal.callback_secundary)}
              style={styles.second}
            />
          )}
        </View>
      </ModalTemplate>
    </TopLayer>
  );
}

const styles = StyleSheet.create({
  title: { marginTop: Spacer.spacer24, textAlign: 'center' },
  body: { marginTop: Spacer.spacer16, marginBottom: Spacer.spacer24 },
  second: { marginTop: Spacer.spacer12 },
});

/**
 * Flattening gives one plain object that can be spread. Colour and alignment follow it, so they
 * win over the theme styles.
 */
const tagsStyles: TagsStyles = {
  p: {
    ...StyleSheet.flatten([bodyStyles.m, generalStyles]),
    color: Colors.general.neutral[600],
    textAlign: 'center',
  },
};
