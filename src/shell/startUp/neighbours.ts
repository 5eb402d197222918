// What screens need of features that the first one does without: it comes with the next screen.
import { Platform } from 'react-native';

import { registerNeighbours } from '@/Components/neighbours';
import { config } from '@/core/config';
import { useUserSession } from '@/features/account';
import { useMemberQR } from '@/features/club/card';
import { useMenuFiltersNew } from '@/features/menu';
import { useShoppingCart, useTAD } from '@/features/ordering';
import { useReservation } from '@/features/reservations';
import { GeocodingService } from '@/features/restaurants';

const edition = config('APP_ORIGEN') === 'kiro' ? 'KIRO' : 'DORRELS';
const platform = Platform.OS === 'ios' ? 'IOS' : 'ANDROID';
// The setting's name is put together from both parts: `GEOCODE_KIRO_IOS` for origin `kiro` on iOS.
// An origin other than `kiro` counts as DORRELS, and a platform other than iOS as ANDROID.
GeocodingService.init(config(`GEOCODE_${edition}_${platform}`));

registerNeighbours({
  useQR: useMemberQR,
  useMenuFiltersNew,
  useReservation,
  // Wrapped so that the five names are fixed here and callers pass none.
  useShoppingCart: () =>
    useShoppingCart('basketId', 'basketService', 'basketBrand', 'ispendingCart', 'errorUpdate'),
  useTAD,
  useUserSession,
});
