import { type Framing } from './types';

const nothing = () => undefined;

/** On a phone the preview is the screen itself. */
export const framing: Framing = {
  isFramed: false,
  Frame: () => null,
  listen: () => nothing,
  tell: { onAction: nothing, onTheme: nothing },
};
