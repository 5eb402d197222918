export const isConnected = async (): Promise<boolean> => navigator.onLine;

/** Browsers don't tell theirs. */
export const ipAddress = async (): Promise<string> => '127.0.0.1';
