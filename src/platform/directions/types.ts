export interface Place {
  latitude: number;
  longitude: number;
}

/** Shows a place in the phone's map application, or on a map page in a browser. */
export type OpenDirections = (place: Place) => Promise<void>;
