/*
 * Draws the content of an alert: an optional close cross, a message with icon, title and text, and
 * one or two buttons. It holds no state and doesn't hide itself; the caller does that in the
 * callbacks. The main button and the cross share `onPress`, so a caller can't tell which of them
 * was pressed.
 */
import { StyleSheet } from 'react-native';

import { Button } from '@/Components/Atoms/Button';
import { Icon } from '@/Components/Atoms/Icon';
import { View } from '@/Components/Atoms/View';
import { type BorderRadiusName, Colors, Spacer, type SpacerName } from '@/theme';

import { Message } from '../Modal/Notice';

export interface AlertPopupProps {
  /** Run by the main button and by the close cross. */
  onPress?: () => void;
  /**
   * An empty string counts as missing too, and gives "Entendido".
   */
  btnText?: string;
  /**
   * Adds padding at the top, unless the close cross already takes that place.
   */
  iconName?: string;
  heading?: string;
  description?: string;
  /** Buttons in the colours of no brand. */
  duduv?: boolean;
  /**
   * Drawn outlined after the main button. A press runs only its own `onPress`, so it has to close
   * the alert itself if it should.
   */
  extraButton?: { title: string; onPress: () => void };
  topCloseButton?: boolean;
  paddingBottom?: SpacerName;
  borderRadius?: BorderRadiusName;
}

/**
 * Gives the button and the cross a function to call when the caller passes no `onPress`.
 */
const nothing = () => undefined;

export const AlertPopup = ({
  onPress = nothing,
  btnText,
  iconName,
  heading,
  description,
  duduv,
  extraButton,
  topCloseButton,
  paddingBottom,
  borderRadius,
}: AlertPopupProps) => (
  <View
    column
    centerItems
    backgroundColor={Colors.general.neutral.white}
    paddingHorizontal="spacer24"
    paddingTop={iconName && !topCloseButton ? 'spacer24' : undefined}
    paddingBottom={paddingBottom}
    borderRadius={borderRadius}
  >
    {topCloseButton && (
      <Icon
        iconName="close"
        accessibilityLabel="Cerrar"
        width={25}
        height={25}
        onPress={onPress}
        style={styles.close}
      />
    )}
    <Message
      icon={iconName}
      iconColor={Colors.general.neutral[300]}
      iconSize={90}
      title={heading}
      text={description}
    />
    <View style={[styles.buttons, extraButton && styles.both]}>
      <Button testID="btnTest" duduv={duduv} label={btnText || 'Entendido'} onPress={onPress} />
      {extraButton && (
        <Button
          testID="btnExtraTest"
          mode="outlined"
          duduv={duduv}
          label={extraButton.title}
          onPress={extraButton.onPress}
        />
      )}
    </View>
  </View>
);

/**
 * `both` comes after `buttons` in the style list, so with two buttons its bottom margin replaces
 * the smaller one.
 */
const styles = StyleSheet.create({
  close: { alignSelf: 'flex-end', marginTop: Spacer.spacer12 },
  buttons: {
    width: '100%',
    gap: Spacer.spacer16,
    marginTop: Spacer.spacer32,
    marginBottom: Spacer.spacer16,
  },
  both: { marginBottom: Spacer.spacer24 },
});
