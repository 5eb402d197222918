/*
 * Draws a logo in a box of 15% of the window's height and lets DiagonalTranslate move and shrink
 * it with the scroll. As HeaderScrollView's expandedComponent, the box sets the measured height:
 * 120 in a window 800 high.
 */
import { StyleSheet, useWindowDimensions, View } from 'react-native';

import { ArdellSvg } from '@/artwork/logos/ArdellSvg';
import { Logo } from '@/Components/Atoms/Logo';

import { DiagonalTranslate } from './DiagonalTranslate';
import { useHeaderScrollContext } from './HeaderScrollContext';

/** The panel's logo: the club's in club style, else the brand's. */
export function AnimatedHeader() {
  const { height } = useWindowDimensions();
  const { duduv } = useHeaderScrollContext();
  return (
    <View style={[styles.box, { height: height * 0.15 }]}>
      <DiagonalTranslate>
        {duduv ? <ArdellSvg name="logo-velari-v2" /> : <Logo />}
      </DiagonalTranslate>
    </View>
  );
}

const styles = StyleSheet.create({
  box: { alignItems: 'flex-start', justifyContent: 'flex-end' },
});
