import { Platform } from 'react-native';

import { openLink } from '../links';
import { mapPage } from './mapPage';
import type { OpenDirections } from './types';

export { mapPage } from './mapPage';

export const openDirections: OpenDirections = async place => {
  const point = `${place.latitude},${place.longitude}`;
  const application = Platform.select({
    ios: `maps:?q=${point}`,
    default: `geo:${point}?q=${point}`,
  });
  await openLink(application).catch(() => openLink(mapPage(place)));
};
