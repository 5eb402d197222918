import { Modal } from '../modal';

import type { WindowLayerProps } from './types';

/** A see-through layer over everything else, open dialogs and presented screens included. */
export const WindowLayer = (props: WindowLayerProps) => (
  <Modal transparent statusBarTranslucent navigationBarTranslucent {...props} />
);
