/** "refused" can be changed in the system's settings. */
export type CameraAccess = 'granted' | 'refused' | 'unavailable';

/** Asks where that is still open. */
export type RequestCamera = () => Promise<CameraAccess>;

export interface CodeCameraProps {
  /** Called again and again while a QR code is in sight. */
  onRead: (text: string) => void;
  /** The camera can't be started. */
  onFailure: () => void;
}
