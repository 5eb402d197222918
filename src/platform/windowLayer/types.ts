import { type ReactNode } from 'react';
import { type ViewProps } from 'react-native';

export interface WindowLayerProps extends Pick<ViewProps, 'aria-label' | 'aria-labelledby'> {
  children: ReactNode;
  /** The back key, Escape in a browser, or the screen reader's gesture for leaving. */
  onRequestClose?: () => void;
}
