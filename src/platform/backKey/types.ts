/** Calls the newest listener first, and the next one when it answers false. Gives the way to stop. */
export type ListenToBack = (press: () => boolean) => () => void;

/**
 * A browser's back button, while something in front of its screen is open: it closes that, the
 * foremost first, instead of leaving the screen.
 */
export type UseBrowserBack = (onBack: (() => void) | undefined) => void;
