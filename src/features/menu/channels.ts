import { EChannels, type MenuRequest } from './model';

/** Where the dishes of a business line's menu may be sold; the same for every line. */
export const getBrandAvailabilityChannels: (brand?: string) => EChannels[] = () => [
  EChannels.LOCAL,
  EChannels.DUDUV,
];

/** What to ask for to get a menu with all that its business line sells in restaurants. */
export function menuRequest(
  of: Pick<MenuRequest, 'brand' | 'brandId' | 'restaurant'>,
): MenuRequest {
  const channels = getBrandAvailabilityChannels(of.brand);
  return { ...of, groupsChannel: channels, productsChannel: channels, menuChannel: channels };
}
