/** Calls the newest listener first, and the next one when it answers false. Gives the way to stop. */
export type ListenToBack = (press: () => boolean) => () => void;
