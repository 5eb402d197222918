import { View } from 'react-native';

import { Spacer } from '@/theme';

import { Banner } from './banners/Banner';
import { MenuPreview } from './MenuPreview';

/** What people scroll to; it comes behind what they see at once. */
export const BelowTheFold = () => (
  <View style={{ gap: Spacer.spacer32 }}>
    <MenuPreview />
    <Banner />
  </View>
);
