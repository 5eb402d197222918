import { type BrandName, BRANDS } from '@/core/brands';
import { useLoad } from '@/core/loading';
import { addServices } from '@/core/store';
import { useProfile, useUserSession } from '@/features/account';
import { useCustomTheme } from '@/theme';

import { BannerService } from './service';

declare module '@/core/store' {
  interface Services {
    banners: BannerService;
  }
}
addServices({ banners: () => new BannerService() });

/** Nothing while the app has no brand yet. */
function useBrand() {
  const { themeName } = useCustomTheme();
  return themeName in BRANDS ? (themeName as BrandName) : undefined;
}

/** The pictures at the top of the home screen: those of the brand for guests, or for the member's level. */
export function useSliderBanners() {
  const theme = useBrand();
  const { isLoggedIn: isMember } = useUserSession();
  const userLevel = useProfile().loyalty.tierLevel;
  return useLoad(
    ({ banners }, signal) =>
      theme && banners.getSliderBannerByBrand({ theme, isMember, userLevel }, signal),
    [theme, isMember, userLevel],
  ).load;
}

export function useBrandBanner() {
  const theme = useBrand();
  return useLoad(({ banners }, signal) => theme && banners.getBanner(theme, signal), [theme]).load;
}
