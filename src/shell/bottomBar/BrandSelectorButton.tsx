/*
 * Draws the round middle button of the bottom bar, which shows a logo while the brand sheet is
 * closed and a cross while it is open. The picture is built first, wrapped in a tour zone if a
 * step is given, and then placed in one of two discs: a pressable one in the theme's colour or,
 * with `velari`, a gradient without a press handler.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { Platform, StyleSheet, View } from 'react-native';
import Animated, { PinwheelIn, PinwheelOut, ReduceMotion } from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { Icon } from '@/Components/Atoms/Icon';
import { Logo } from '@/Components/Atoms/Logo';
import { type ArrowKeyProps } from '@/Components/Atoms/useArrowKeys';
import { View as Box } from '@/Components/Atoms/View';
import { TourGuideZone } from '@/Components/Organisms/TourGuide';
import { BorderRadius, Colors, Spacer, useThemeContext } from '@/theme';

interface BrandSelectorButtonProps {
  active: boolean;
  onPress: () => void;
  keys: ArrowKeyProps;
  /**
   * Swaps the pressable disc for the gradient one; `onPress` and `keys` then go unused.
   */
  velari: boolean;
  tourStep?: number;
  tourText?: string;
}

const { start, end } = Colors.club.gradients.blue;
/**
 * Both animations follow the system's setting for reduced motion.
 */
const entering = PinwheelIn.reduceMotion(ReduceMotion.System);
const exiting = PinwheelOut.reduceMotion(ReduceMotion.System);

/** The round button in the middle of the bar; on the club's screens only its emblem. */
export function BrandSelectorButton(props: BrandSelectorButtonProps) {
  const { active, onPress, keys, velari, tourStep, tourText = '' } = props;
  const { footerBrandSelector, headerContent } = useThemeContext();
  const { bottom } = useSafeAreaInsets();
  // The key differs between cross and logo, so a change of `active` remounts the view, and that
  // sets off the exit and entry animations. With one fixed key only the child would be swapped.
  const content = (
    <Animated.View key={active ? 'close' : 'logo'} entering={entering} exiting={exiting}>
      {active ? (
        <Icon iconName="close" width={32} height={32} fill={headerContent} />
      ) : (
        <Logo whiteLogo width={57} duduv={velari} />
      )}
    </Animated.View>
  );
  // A step of 0 counts as none, so tour steps have to start at 1.
  const zone = tourStep ? (
    <TourGuideZone zone={tourStep} text={tourText} shape="circle">
      {content}
    </TourGuideZone>
  ) : (
    content
  );
  return (
    <View style={[styles.outer, { marginBottom: bottom || Spacer.spacer12 }]}>
      {velari ? (
        <LinearGradient colors={[start, end]} style={styles.disc}>
          {zone}
        </LinearGradient>
      ) : (
        <Box
          style={styles.disc}
          backgroundColor={footerBrandSelector}
          accessibilityRole="tab"
          accessibilityLabel="Marcas"
          aria-selected={active}
          {...keys}
          onPress={onPress}
        >
          {zone}
        </Box>
      )}
    </View>
  );
}

/**
 * The disc is taller than its box and aligned to the box's lower end, so it sticks out at the top:
 * 64 - 50 = 14, or 64 - 60 = 4 on Android.
 */
const styles = StyleSheet.create({
  outer: {
    width: 80,
    height: Platform.OS === 'android' ? 60 : 50,
    alignItems: 'center',
    justifyContent: 'flex-end',
  },
  disc: {
    width: 64,
    height: 64,
    borderRadius: BorderRadius.border32,
    alignItems: 'center',
    justifyContent: 'center',
    overflow: 'hidden',
  },
});
