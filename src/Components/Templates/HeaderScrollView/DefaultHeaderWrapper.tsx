/*
 * Chooses what stands in the bar over the panel, from the header in the scroll context. Without a
 * custom one it sets a light status bar and, where there is a screen to return to, draws a back
 * arrow.
 */
import { NavigationContext } from '@react-navigation/native';
import { use, useState } from 'react';
import { Platform, StatusBar, StyleSheet, View } from 'react-native';

import { Icon } from '@/Components/Atoms/Icon';
import { Colors, Spacer } from '@/theme';

import { HEADER_HEIGHT, useHeaderScrollContext } from './HeaderScrollContext';

/** The custom header where there is one, else a bar with a back arrow. */
export function DefaultHeaderWrapper() {
  const { header, isHidden = false } = useHeaderScrollContext();
  // A function is told whether the panel has collapsed, so it can draw itself differently; if it
  // returns null, the default bar shows.
  const custom = typeof header === 'function' ? header(isHidden) : header;
  return custom ? custom : <DefaultBar />;
}

function DefaultBar() {
  // Undefined outside a navigator, where useNavigation would throw.
  const navigation = use(NavigationContext);
  // Asked once at mount, so later changes of the history neither add nor remove the arrow.
  const [canGoBack] = useState(() => !!navigation?.canGoBack());
  return (
    <View style={styles.bar}>
      <StatusBar barStyle="light-content" />
      {canGoBack && (
        <Icon
          iconName={Platform.OS === 'ios' ? 'chevron-left' : 'arrow-left'}
          accessibilityLabel="Volver"
          fill={Colors.general.neutral.white}
          onPress={() => navigation?.goBack()}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  bar: {
    height: HEADER_HEIGHT,
    alignItems: 'flex-start',
    justifyContent: 'flex-end',
    paddingHorizontal: Spacer.spacer12,
    paddingVertical: Spacer.spacer8,
  },
});
