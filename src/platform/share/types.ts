/** Hands the text to the system's share sheet; fails when there is no way to. */
export type ShareText = (message: string) => Promise<void>;
