/*
 * Wraps a component in the error boundary and the store's provider. The boundary is outermost, so
 * it also covers render failures in the provider, but nothing in it can read the store from
 * context.
 */
import { type ComponentType, useEffect } from 'react';
import { Provider } from 'react-redux';

import { stopCrashCollection } from '@/platform/crashReports';

import { ErrorBoundary } from './ErrorBoundary';
import { reportFailure } from './reportFailure';
import { store } from './store';

/** The app inside its error boundary and the provider of the single store. */
export function withStore<P extends object>(Component: ComponentType<P>) {
  // Each call makes a new component type; calling this during a render would remount the whole
  // app.
  return function WithStore(props: P) {
    useEffect(() => {
      stopCrashCollection().catch(reportFailure('Crash collection could not be switched off'));
    }, []);
    return (
      <ErrorBoundary>
        <Provider store={store}>
          <Component {...props} />
        </Provider>
      </ErrorBoundary>
    );
  };
}
