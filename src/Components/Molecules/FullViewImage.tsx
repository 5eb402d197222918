import { Image } from 'expo-image';
import { useState } from 'react';
import { StyleSheet } from 'react-native';

/** As wide as its place, and as high as that makes it. Until it has come, and if it never does, a hairline. */
export function FullViewImage({ source }: { source: string }) {
  const [ratio, setRatio] = useState<number>();
  return (
    <Image
      source={source}
      accessibilityLabel=""
      contentFit="cover"
      // Phones tell the size that they have scaled a picture to, not its own.
      allowDownscaling={false}
      onLoad={({ source: { width, height } }) => setRatio(width / height)}
      style={[styles.picture, ratio ? { aspectRatio: ratio } : styles.unknown]}
      testID="card-cover"
    />
  );
}

const styles = StyleSheet.create({
  picture: { width: '100%' },
  unknown: { height: 1.2 },
});
