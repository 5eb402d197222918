import { type ReactNode } from 'react';

export interface WindowLayerProps {
  children: ReactNode;
  /** The back key, Escape in a browser, or the screen reader's gesture for leaving. */
  onRequestClose?: () => void;
}
