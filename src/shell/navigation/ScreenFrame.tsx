import type { NativeStackNavigationOptions } from '@react-navigation/native-stack';
import { StyleSheet, View } from 'react-native';

import { Loader } from '@/Components/Atoms/Loader';
import { Header } from '@/Components/Organisms/Header';
import { SCREEN_NAMES as S, useGoBack } from '@/core/navigation';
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
  if (options.presentation === 'transparentModal') return <Loader visible size="large" />;
  const label = waits[name];
  const canLeave = options.gestureEnabled !== false && name !== S.HOME && !label;
  const isOfClub = ofClub.has(name);
  return (
    <View style={styles.screen}>
      {canLeave && <Header size="small" white={!isOfClub} duduv={isOfClub} backAction={goBack} />}
      <Loader visible size={label ? 'medium' : 'large'} label={label} />
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: Colors.general.neutral.white },
});
