import { StyleSheet, View } from 'react-native';

import { Loader } from '@/Components/Atoms/Loader';
import { ModalSettings } from '@/Components/Organisms/ModalSettings';
import { Colors } from '@/theme';

import type { useRestaurantServices } from './useRestaurantServices';

interface ServiceProgressProps {
  services: ReturnType<typeof useRestaurantServices>;
  /** How far above its parent's lower edge the sign of work stands. */
  bottom: number;
}

/** What a service shows on the way to its screen: that it is working, and its question. */
export const ServiceProgress = ({ services, bottom }: ServiceProgressProps) => (
  <>
    {services.isWorking && (
      <View pointerEvents="none" style={[styles.working, { bottom }]}>
        <Loader visible />
      </View>
    )}
    {services.asksForPosition && (
      <ModalSettings
        getOpenModalSettings={services.answerQuestion}
        onClose={services.closeQuestion}
      />
    )}
  </>
);

const styles = StyleSheet.create({
  working: {
    position: 'absolute',
    zIndex: 900,
    alignSelf: 'center',
    width: 56,
    height: 56,
    borderRadius: 28,
    backgroundColor: Colors.general.neutral.white,
    boxShadow: '0 2px 8px #0000003D',
  },
});
