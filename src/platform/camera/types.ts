/** Who has "declined" is asked again the next time; "refused" only changes in the system's settings. */
export type CameraAccess = 'granted' | 'declined' | 'refused' | 'unavailable';

/** Asks where that is still open. */
export type RequestCamera = () => Promise<CameraAccess>;

export interface CodeCameraProps {
  /** Called again and again while a QR code is in sight. */
  onRead: (text: string) => void;
  /** The camera can't be started. */
  onFailure: () => void;
}
