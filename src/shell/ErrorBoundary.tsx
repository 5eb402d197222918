/*
 * Catches errors thrown while React renders the tree below and puts a fixed message in its place.
 * `getDerivedStateFromError` sets the flag that makes `render` choose the message;
 * `componentDidCatch` then logs the details in development builds.
 */
import { Component, type ErrorInfo, type ReactNode } from 'react';
import { StyleSheet, Text } from 'react-native';
import { SafeAreaProvider, SafeAreaView } from 'react-native-safe-area-context';

import { isDevelopmentBuild } from '@/core/config';

/** Shows one fixed screen in place of an app that could not be drawn. */
export class ErrorBoundary extends Component<{ children: ReactNode }, { hasError: boolean }> {
  override state = { hasError: false };

  /**
   * Nothing sets the flag back, so the message stays for as long as this component is mounted.
   */
  static getDerivedStateFromError = () => ({ hasError: true });

  override componentDidCatch(error: Error, { componentStack }: ErrorInfo) {
    if (!isDevelopmentBuild()) return;
    console.error(error.message);
    console.error(componentStack);
  }

  override render() {
    if (!this.state.hasError) return this.props.children;
    // Brings its own safe area provider and fixed colours, since the app's providers and theme may
    // be part of what failed.
    return (
      <SafeAreaProvider>
        <SafeAreaView style={styles.screen} accessibilityRole="alert">
          <Text style={styles.title}>Ha ocurrido un error inesperado 🙁</Text>
          <Text style={styles.text}>Por favor cierra y vuelve a abrir la aplicación</Text>
        </SafeAreaView>
      </SafeAreaProvider>
    );
  }
}

const styles = StyleSheet.create({
  screen: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    padding: 24,
    gap: 8,
    backgroundColor: '#FFFFFF',
  },
  title: { color: '#000000', fontSize: 18, fontWeight: 'bold', textAlign: 'center' },
  text: { color: '#000000', fontSize: 16, textAlign: 'center' },
});
