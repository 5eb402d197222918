/*
 * Shows the brand's banner picture, which opens its detail screen when it has content to show
 * there.
 */
import { StyleSheet } from 'react-native';

import { Pressable } from '@/Components/Atoms/Pressable';
import { Skeleton } from '@/Components/Atoms/Skeleton';
import { RemoteImage } from '@/Components/Molecules/RemoteImage';
import { dataOf } from '@/core/loading';
import { SCREEN_NAMES, useNavigation } from '@/core/navigation';

import { useBrandBanner } from './useBanners';

/** One of the brand's promotions, as wide as the screen. */
export function Banner() {
  const navigation = useNavigation();
  const load = useBrandBanner();
  if (load.status === 'pending') return <Skeleton style={styles.picture} />;
  // The empty object stands in when there is no data; banner is then undefined and nothing is
  // drawn.
  const { banner, title, content } = dataOf(load) ?? {};
  if (!banner) return null;
  return (
    <Pressable
      accessibilityLabel={title || 'Promoción'}
      onPress={
        content ? () => navigation.navigate(SCREEN_NAMES.SLIDER_DETAIL, { content }) : undefined
      }
    >
      <RemoteImage source={banner} style={styles.picture} />
    </Pressable>
  );
}

/**
 * The skeleton and the picture share this fixed size, so what lies below doesn't move when one
 * replaces the other.
 */
const styles = StyleSheet.create({ picture: { width: '100%', height: 230 } });
