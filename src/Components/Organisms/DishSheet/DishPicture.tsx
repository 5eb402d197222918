import { Image } from 'expo-image';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { Loader } from '@/Components/Atoms/Loader';
import { useFirstImage } from '@/Components/Molecules/useImage';
import { Colors } from '@/theme';

const TALLEST = 280;

/** As wide as its place, or in its own size when it is upright; nothing when there is none. */
export function DishPicture({ address, fallback }: { address?: string; fallback?: string }) {
  const [width, setWidth] = useState(0);
  const picture = useFirstImage(address, fallback);
  if (picture.errorImage) return <View style={styles.none} />;

  return (
    <View onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}>
      {picture.loadingImage ? (
        <View style={styles.waiting}>
          <Loader visible size="large" />
        </View>
      ) : (
        <Image
          source={picture.address}
          accessible={false}
          accessibilityLabel=""
          // A wide one may lose a little above and below, rather than leave gaps at its sides.
          contentFit={picture.sizeHeigth > picture.sizeWidth ? 'contain' : 'cover'}
          priority="high"
          style={[styles.picture, boxOf(picture.sizeWidth, picture.sizeHeigth, width)]}
        />
      )}
    </View>
  );
}

function boxOf(width: number, height: number, room: number) {
  if (!width || !height) return { width: 100, height: 100 };
  return height > width ? { width, height } : { width: room, height: (height * room) / width };
}

const styles = StyleSheet.create({
  // Keeps the text clear of the close button.
  none: { height: 40 },
  waiting: { aspectRatio: 1.6, maxHeight: TALLEST, backgroundColor: Colors.general.neutral[100] },
  picture: { alignSelf: 'center', maxWidth: '100%', maxHeight: TALLEST },
});
