export { Modal } from 'react-native';

/** For a screen that is presented over the one before: on iOS the next modal waits until it has gone. */
export const usePresentedScreen = (_isPresented: boolean) => undefined;
