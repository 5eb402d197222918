import { Image, type ImageProps } from 'expo-image';
import { type ReactNode, useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { Colors } from '@/theme';

export type PictureSource = string | number | { uri?: string };

interface RemoteImageProps extends Pick<ImageProps, 'contentFit' | 'allowDownscaling'> {
  source?: PictureSource;
  /** What a screen reader tells of the picture; one that only decorates stays silent. */
  description?: string;
  /** Opacity of the picture over its frame. */
  opacity?: number;
  /** Stands in the frame until the picture has come. */
  placeholder?: ReactNode;
  /** Stands there when there is no picture to come, if it differs. */
  missing?: ReactNode;
  style?: StyleProp<ViewStyle>;
  testID?: string;
}

/** A picture from an address in a calm frame, which stays when the picture fails or is missing. */
export function RemoteImage({
  source,
  description = '',
  contentFit = 'cover',
  allowDownscaling,
  opacity = 1,
  placeholder,
  missing = placeholder,
  style,
  testID,
}: RemoteImageProps) {
  // Kept with the address, so that a reused card starts afresh with its next picture.
  const address = typeof source === 'object' ? source.uri : source;
  const [outcome, setOutcome] = useState<{ address?: string | number; loaded: boolean }>();
  const settled = outcome?.address === address ? outcome : undefined;
  const isShown = !!address && settled?.loaded !== false;

  return (
    <View style={[styles.frame, !settled?.loaded && styles.empty, style]}>
      {!isShown ? missing : !settled && placeholder}
      {isShown && (
        <Image
          source={source}
          // A reused card shows nothing of its last picture while the next one is on its way.
          recyclingKey={address === undefined ? undefined : String(address)}
          accessible={!!description}
          accessibilityLabel={description}
          contentFit={contentFit}
          allowDownscaling={allowDownscaling}
          transition={150}
          style={[StyleSheet.absoluteFill, { opacity }]}
          onLoad={() => setOutcome({ address, loaded: true })}
          onError={() => setOutcome({ address, loaded: false })}
          testID={testID}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  frame: { alignItems: 'center', justifyContent: 'center', overflow: 'hidden' },
  empty: { backgroundColor: Colors.general.neutral[200] },
});
