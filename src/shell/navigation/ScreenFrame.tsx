import type { NativeStackNavigationOptions } from '@react-navigation/native-stack';
import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { Loader } from '@/Components/Atoms/Loader';
import { Header } from '@/Components/Organisms/Header';
import { SCREEN_NAMES as S, useGoBack } from '@/core/navigation';
import { HomePlaces } from '@/features/home/HomePlaces';
import { useFocusHandedOn } from '@/platform/focus';
import { Colors } from '@/theme';

const ofClub = new Set<string>([S.EL_CLUB, S.HISTORIC, S.WELCOME_VELARI]);
/** Screens that begin with a labelled wait of their own, which nobody leaves. */
const waits: Record<string, string | undefined> = {
  [S.RESERVE_CONFIRMATION]: 'Procesando...',
  [S.PAYMENT]: 'Procesando tu pago',
  [S.PROCESS_PAYMENT_TAD_SCREEN]: 'Procesando tu pago',
  [S.VALIDATE_CARD]: 'Procesando tu pago',
};

interface ScreenFrameProps {
  name: string;
  options: NativeStackNavigationOptions;
}

/** What stands while a screen's code is on its way: the frame that the screen itself will have. */
export function ScreenFrame({ name, options }: ScreenFrameProps) {
  const goBack = useGoBack();
  const frame = useRef<View>(null);
  useFocusHandedOn(frame);
  if (options.presentation === 'transparentModal') return <Loader visible size="large" />;
  if (name === S.HOME) return <HomeFrame />;
  const label = waits[name];
  const canLeave = options.gestureEnabled !== false && !label;
  const isOfClub = ofClub.has(name);
  return (
    <View ref={frame} style={styles.screen}>
      {name === S.RESERVE_CONFIRMATION && <Header title="Reserva" size="medium" white logo />}
      {canLeave && <Header size="small" white={!isOfClub} duduv={isOfClub} backAction={goBack} />}
      <Loader visible size={label ? 'medium' : 'large'} label={label} />
    </View>
  );
}

/** The home, before anything is known of it. */
function HomeFrame() {
  const { top } = useSafeAreaInsets();
  return (
    <View
      accessible
      accessibilityRole="progressbar"
      accessibilityLabel="Cargando"
      style={[styles.screen, { paddingTop: top + HEADER_HEIGHT }]}
    >
      <HomePlaces />
    </View>
  );
}

/** Of the home's own header. */
const HEADER_HEIGHT = 56;

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: Colors.general.neutral.white },
});
