/*
 * Opens a place's map page directly, with no application tried first.
 */
import { openLink } from '../links';
import { mapPage } from './mapPage';
import type { OpenDirections } from './types';

export { mapPage } from './mapPage';

export const openDirections: OpenDirections = place => openLink(mapPage(place));
