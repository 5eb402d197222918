import type { Place } from './types';

/** The address of a web map's page that shows a place; the map applications open it, too. */
export const mapPage = ({ latitude, longitude }: Place) =>
  `https://www.google.com/maps/search/?api=1&query=${latitude}%2C${longitude}`;
