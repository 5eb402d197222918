import { Image } from 'expo-image';
import { useState } from 'react';
import { type ImageStyle, type TextStyle } from 'react-native';

import { type RichElement } from './parse';

interface PictureProps {
  element: RichElement;
  style: TextStyle;
}

/** As wide as its own size or the text, whichever is less. */
export function Picture({ element: { src, alt, width }, style }: PictureProps) {
  const [size, setSize] = useState({ width: 0, height: 0 });
  return (
    <Image
      source={src}
      accessible={!!alt}
      accessibilityLabel={alt ?? ''}
      contentFit="contain"
      // Phones tell the size that they have scaled a picture to, not its own.
      allowDownscaling={false}
      onLoad={({ source }) => setSize(source)}
      style={[
        {
          width: width ?? (size.width || '100%'),
          maxWidth: '100%',
          aspectRatio: size.height ? size.width / size.height : 16 / 9,
          marginVertical: 8,
        },
        style as ImageStyle,
      ]}
    />
  );
}
