import { StyleSheet, View } from 'react-native';
import { FullWindowOverlay } from 'react-native-screens';

import type { WindowLayerProps } from './types';

// iOS shows no modal from a screen that already presents another one.
export const WindowLayer = ({ children, onRequestClose, ...name }: WindowLayerProps) => (
  <FullWindowOverlay>
    <View
      {...name}
      accessibilityViewIsModal
      onAccessibilityEscape={onRequestClose}
      style={StyleSheet.absoluteFill}
    >
      {children}
    </View>
  </FullWindowOverlay>
);
