import { type ComponentType } from 'react';

import { type PreviewEvents, type PreviewSettings } from '../settings';

export interface Address {
  read: () => { story?: string; theme?: string };
  write: (shown: { story: string; theme: string }) => void;
}

/** A preview in a window of its own, as large as a phone's. */
export interface Framing {
  /** Whether this window is such a preview. */
  isFramed: boolean;
  Frame: ComponentType<{ settings: PreviewSettings } & PreviewEvents>;
  /** In the preview: hears what to show, until the returned function is called. */
  listen: (show: (settings: PreviewSettings) => void) => () => void;
  /** In the preview: tells the catalogue around it. */
  tell: PreviewEvents;
}
