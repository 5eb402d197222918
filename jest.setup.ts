/*
 * Prepares the globals and modules that tests run with: the settings go on globalThis, and native
 * modules give way to versions that need no device. The factories fetch React through
 * jest.requireActual, because jest.mock calls are lifted above the imports.
 */
import { readSettings } from './scripts/settings';

globalThis.VELARI_CONFIG = readSettings();

jest.mock('@react-native-async-storage/async-storage', () =>
  jest.requireActual('@react-native-async-storage/async-storage/jest/async-storage-mock'),
);

jest.mock('react-native-keyboard-controller', () =>
  jest.requireActual('react-native-keyboard-controller/jest'),
);

jest.mock('react-native-maps', () => {
  const { createElement, useImperativeHandle } = jest.requireActual('react');
  const { View } = jest.requireActual('react-native');
  const NativeMap = ({ ref, ...props }: { ref: unknown }) => {
    useImperativeHandle(ref, () => ({ animateToRegion: () => undefined }));
    return createElement(View, props);
  };
  return { __esModule: true, default: NativeMap, MarkerAnimated: View };
});

// Reports like an iPhone that a modal has come or gone, only at once.
jest.mock('react-native/Libraries/Modal/Modal', () => {
  const { createElement, useEffect, useRef } = jest.requireActual('react');
  const Modal = ({ visible = true, onShow, onDismiss, ...props }: Record<string, unknown>) => {
    const report = useRef();
    // Runs after each drawing and must stand before the next effect, which reads `report.current`.
    // That one depends on `visible` alone, so without the ref it would call handlers of an older
    // drawing.
    useEffect(() => {
      report.current = { onShow, onDismiss };
    });
    useEffect(() => {
      if (!visible) return undefined;
      report.current.onShow?.();
      // Runs when `visible` turns false, and also when an open modal is unmounted.
      return () => report.current.onDismiss?.();
    }, [visible]);
    return visible ? createElement('Modal', props) : null;
  };
  return { __esModule: true, default: Modal };
});
