import { EChannels } from './model';

/** Where the dishes of a business line's menu may be sold; the same for every line. */
export const getBrandAvailabilityChannels: (brand?: string) => EChannels[] = () => [
  EChannels.LOCAL,
  EChannels.DUDUV,
];
