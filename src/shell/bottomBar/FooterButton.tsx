/*
 * Draws one icon button of the bottom bar, coloured by whether its tab is active. The icon is
 * built once and placed either bare or inside a tour zone, so the guided tour needs no second
 * version of the button.
 */
import { Platform } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { Icon } from '@/Components/Atoms/Icon';
import { type ArrowKeyProps } from '@/Components/Atoms/useArrowKeys';
import { View } from '@/Components/Atoms/View';
import { TourGuideZone } from '@/Components/Organisms/TourGuide';
import { BorderRadius, Colors, Spacer, useThemeContext } from '@/theme';

interface FooterButtonProps {
  icon: string;
  /**
   * Only spoken, not drawn, so it has to say by itself what the icon stands for.
   */
  label: string;
  active: boolean;
  onPress: () => void;
  keys: ArrowKeyProps;
  /**
   * Missing or 0 means that the button has no part in the tour.
   */
  tourStep?: number;
  tourText?: string;
  /**
   * Passed on as the mask's offset; a value other than 0 also moves the tooltip by spacer24.
   */
  tourOffset?: number;
}

const { neutral } = Colors.general;

export function FooterButton(props: FooterButtonProps) {
  const { icon, label, active, onPress, keys, tourStep, tourText = '', tourOffset } = props;
  const { btnPrimary } = useThemeContext();
  const { bottom } = useSafeAreaInsets();
  const picture = (
    <Icon iconName={icon} width={28} height={28} fill={active ? btnPrimary : neutral[500]} />
  );
  // `onPress` comes after the spread `keys`, so it wins over a handler of the same name in there.
  return (
    <View
      centerItems
      width={48}
      height={48}
      borderRadius="border8"
      backgroundColor={active ? neutral[200] : neutral.white}
      accessibilityRole="tab"
      accessibilityLabel={label}
      aria-selected={active}
      {...keys}
      onPress={onPress}
      // Android's own three buttons lie over the bar's lower edge.
      style={Platform.OS === 'android' && { marginBottom: bottom }}
    >
      {tourStep ? (
        <TourGuideZone
          zone={tourStep}
          text={tourText}
          borderRadius={BorderRadius.border8}
          maskOffset={tourOffset}
          tooltipBottomOffset={tourOffset ? Spacer.spacer24 : 0}
        >
          {picture}
        </TourGuideZone>
      ) : (
        picture
      )}
    </View>
  );
}
