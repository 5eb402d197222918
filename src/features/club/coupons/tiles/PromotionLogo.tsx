/*
 * Maps a coupon's brand to its logo, with a plate behind it for some. The match is exact, case
 * included, against the constants from `names`. `PromotionName` tells brands apart by the same
 * constants, so a new brand needs an entry in both.
 */
import { StyleSheet, View } from 'react-native';

import { Logo } from '@/Components/Atoms/Logo';
import { Colors, dizerevTheme, dorrelsTheme, duduvTheme, kiroTheme, pelliniTheme } from '@/theme';

import { DIZEREV, DORRELS, KIRO, PELLINI } from '../names';

/** A brand's logo for a coupon's tile; the club's for coupons of every brand. */
export function PromotionLogo({ brand }: { brand?: string }) {
  switch (brand) {
    case KIRO:
      return (
        <View style={styles.plate}>
          <Logo customTheme={kiroTheme} whiteBackground width={75} height={22} />
        </View>
      );
    case DORRELS:
      return <Logo customTheme={dorrelsTheme} />;
    // A logo of 44 centred in a square of 58 leaves a green margin of 7 on each side.
    case PELLINI:
      return (
        <View style={styles.pellini}>
          <Logo customTheme={pelliniTheme} whiteLogo width={44} height={44} />
        </View>
      );
    case DIZEREV:
      return <Logo customTheme={dizerevTheme} width={88} height={34} />;
    // An absent or unknown brand ends here too.
    default:
      return (
        <View style={[styles.plate, styles.club]}>
          <Logo duduv black customTheme={duduvTheme} width={68} height={34} />
        </View>
      );
  }
}

const styles = StyleSheet.create({
  plate: { backgroundColor: Colors.general.neutral.white },
  club: { width: 78, alignItems: 'center' },
  pellini: {
    width: 58,
    height: 58,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: Colors.npellini.primary.green[0],
  },
});
