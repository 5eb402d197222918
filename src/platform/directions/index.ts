/*
 * Tries map addresses one after another until one opens, and falls back to the web page from
 * `mapPage`. A failure of that last step reaches the caller.
 */
import { Platform } from 'react-native';

import { openLink } from '../links';
import { mapPage } from './mapPage';
import type { OpenDirections } from './types';

export { mapPage } from './mapPage';

/** Google's application where it is installed, then the phone's own, then a page. */
export const openDirections: OpenDirections = async place => {
  const point = `${place.latitude},${place.longitude}`;
  const applications = Platform.select({
    ios: [`comgooglemaps://?q=${point}`, `maps:?q=${point}`],
    default: [`geo:${point}?q=${point}`],
  });
  for (const address of applications) {
    // A refusal becomes false instead of an exception, so the loop goes on to the next address.
    const isOpen = await openLink(address).then(
      () => true,
      () => false,
    );
    if (isOpen) return;
  }
  await openLink(mapPage(place));
};
