export interface Position {
  lat: number;
  lon: number;
}

export interface Location {
  isAllowed: () => Promise<boolean>;
  /** Asks where that is still open; answers whether the position may be read. */
  requestPermission: () => Promise<boolean>;
  /** Nothing when the device can't tell where it is. */
  position: () => Promise<Position | undefined>;
}
