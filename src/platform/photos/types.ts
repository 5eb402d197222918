export type PhotoSource = 'library' | 'camera';

/**
 * A picture that people choose or take, and cut to shape: its address on this device. "refused"
 * when they don't let the app near it, and nothing when they change their mind.
 */
export type ChoosePhoto = (
  source: PhotoSource,
  size: { width: number; height: number },
) => Promise<{ uri: string } | 'refused' | undefined>;

/** A place on the device that outlasts the choice. Only one photo is kept. */
export interface KeptPhoto {
  /** Gives what to remember the photo by. */
  keep: (uri: string) => Promise<string>;
  /** Where it is now: an update of the app may move it. */
  find: (kept: string) => string;
  discard: () => void;
}
