/*
 * Draws a picture on the left with a title and a description beside it. The picture comes from a
 * remote address at the size the caller sets, and the description is drawn as rich text or as
 * plain text. A press anywhere on the row goes to onPress.
 */
import { StyleSheet, View } from 'react-native';

import { Loader } from '@/Components/Atoms/Loader';
import { Text } from '@/Components/Atoms/Text';
import { View as Box } from '@/Components/Atoms/View';
import { RemoteImage } from '@/Components/Molecules/RemoteImage';
import { RichText } from '@/Components/Molecules/RichText';
import { Colors, Spacer } from '@/theme';

export interface ItemInfoProps {
  title: string;
  description: string;
  /** Address of the picture. */
  iconName: string;
  iconWidth: number;
  iconHeight: number;
  /**
   * Added to the usual top margin; a negative value would raise the picture.
   */
  iconMarginTop?: number;
  /**
   * Without it the description is shown as it is, tags included.
   */
  isHTML?: boolean;
  onPress?: () => void;
}

const { neutral } = Colors.general;

/** An illustrated point: picture, title and description. */
export function ItemInfo({
  title,
  description,
  iconName,
  iconWidth,
  iconHeight,
  iconMarginTop = 0,
  isHTML,
  onPress,
}: ItemInfoProps) {
  // Only an address that ends in exactly ".svg" gets a loader as placeholder; with a query behind
  // the ending it counts as another picture.
  const isDrawing = iconName.endsWith('.svg');
  return (
    <Box onPress={onPress} style={styles.row}>
      <RemoteImage
        source={{ uri: iconName }}
        contentFit="contain"
        placeholder={isDrawing ? <Loader visible size="small" /> : undefined}
        missing={null}
        style={[
          styles.picture,
          { width: iconWidth, height: iconHeight, marginTop: Spacer.spacer16 + iconMarginTop },
        ]}
      />
      <View style={styles.text}>
        <Text.Body size="l" color={neutral[600]}>
          {title}
        </Text.Body>
        {isHTML ? (
          <RichText html={description} />
        ) : (
          <Text.Body size="s" color={neutral[500]}>
            {description}
          </Text.Body>
        )}
      </View>
    </Box>
  );
}

/**
 * The text takes the width that the picture leaves, so long descriptions wrap beside it.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'flex-start' },
  picture: { marginRight: Spacer.spacer16, backgroundColor: 'transparent' },
  text: { flex: 1, gap: Spacer.spacer2, paddingVertical: Spacer.spacer12 },
});
