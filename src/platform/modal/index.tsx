export { Modal } from 'react-native';

/** In a browser, the step back closes what covers the screens. On a phone `useBackKey` does. */
export const useOpenModal = (_isOpen: boolean, _onRequestClose: () => void) => undefined;

/** For a screen that is presented over the one before: on iOS the next modal waits until it has gone. */
export const usePresentedScreen = (_isPresented: boolean) => undefined;
