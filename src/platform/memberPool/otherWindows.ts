/** A phone has one window. */
export const followOtherWindows = (_hasMember: () => boolean) => undefined;
