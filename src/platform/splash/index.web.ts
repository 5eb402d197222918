/**
 * There is no native splash screen here, so both do nothing.
 */
export const holdSplash = () => undefined;
export const hideSplash = () => undefined;
