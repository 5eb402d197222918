import { Children, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

/** Lays its children over one another; each fills the parent. */
export const StackPositioned = ({ children }: { children?: ReactNode }) =>
  Children.map(children, child =>
    child ? (
      <View pointerEvents="box-none" style={styles.layer}>
        {child}
      </View>
    ) : null,
  );

const styles = StyleSheet.create({
  layer: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
  },
});
