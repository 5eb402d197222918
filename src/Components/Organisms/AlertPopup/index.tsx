import { StyleSheet } from 'react-native';

import { Button } from '@/Components/Atoms/Button';
import { Icon } from '@/Components/Atoms/Icon';
import { Text } from '@/Components/Atoms/Text';
import { View } from '@/Components/Atoms/View';
import { type BorderRadiusName, Colors, Spacer, type SpacerName } from '@/theme';

export interface AlertPopupProps {
  /** Run by the main button and by the close cross. */
  onPress?: () => void;
  btnText?: string;
  iconName?: string;
  heading?: string;
  description?: string;
  /** Buttons in the colours of no brand. */
  duduv?: boolean;
  extraButton?: { title: string; onPress: () => void };
  topCloseButton?: boolean;
  paddingBottom?: SpacerName;
  borderRadius?: BorderRadiusName;
}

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
    paddingBottom={paddingBottom}
    borderRadius={borderRadius}
  >
    {topCloseButton && (
      <View style={styles.top}>
        <Icon
          iconName="close"
          accessibilityLabel="Cerrar"
          width={25}
          height={25}
          onPress={onPress}
        />
      </View>
    )}
    {!!iconName && (
      <View marginTop={topCloseButton ? undefined : 'spacer24'}>
        <Icon iconName={iconName} fill={Colors.general.neutral[300]} width={90} height={90} />
      </View>
    )}
    {!!heading && (
      <Text.Heading size="s" strong level={1} style={styles.heading}>
        {heading}
      </Text.Heading>
    )}
    {!!description && (
      <Text.Body size="m" style={styles.description}>
        {description}
      </Text.Body>
    )}
    <View style={styles.button}>
      <Button testID="btnTest" duduv={duduv} label={btnText || 'Entendido'} onPress={onPress} />
    </View>
    {extraButton && (
      <View style={styles.extraButton}>
        <Button
          testID="btnExtraTest"
          mode="outlined"
          duduv={duduv}
          label={extraButton.title}
          onPress={extraButton.onPress}
        />
      </View>
    )}
  </View>
);

const styles = StyleSheet.create({
  top: {
    width: '100%',
    alignItems: 'flex-end',
    marginTop: Spacer.spacer12,
    paddingHorizontal: Spacer.spacer24,
  },
  heading: {
    marginTop: Spacer.spacer24,
    marginHorizontal: Spacer.spacer24,
    textAlign: 'center',
  },
  description: {
    marginTop: Spacer.spacer16,
    marginHorizontal: Spacer.spacer24,
    textAlign: 'center',
  },
  button: {
    width: '100%',
    marginTop: Spacer.spacer32,
    marginBottom: Spacer.spacer16,
    paddingHorizontal: Spacer.spacer24,
  },
  extraButton: {
    width: '100%',
    marginBottom: Spacer.spacer24,
    paddingHorizontal: Spacer.spacer24,
  },
});
