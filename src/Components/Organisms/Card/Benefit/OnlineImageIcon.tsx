import { Image } from 'expo-image';
import { StyleSheet } from 'react-native';

import { SVGURLFill } from './SVGURLFill';

const SIZE = 28;

/** A benefit's picture from the content service, in the colour of its level. */
export function OnlineImageIcon({ url = '', color }: { url?: string; color: string }) {
  if (url.split('.').pop() === 'svg') {
    return <SVGURLFill url={url} color={color} width={SIZE} height={SIZE} />;
  }
  return url ? (
    <Image
      source={url}
      accessibilityLabel=""
      tintColor={color}
      contentFit="contain"
      style={styles.icon}
    />
  ) : null;
}

const styles = StyleSheet.create({ icon: { width: SIZE, height: SIZE } });
