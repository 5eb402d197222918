/*
 * Catches errors thrown while the story below it renders and shows their message in its place. The
 * failure stays in state until `edited` changes, and then the children are tried again.
 */
import { Component, type ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { Colors } from '@/theme';

/** A story that throws takes only its own preview down. */
export class StoryBoundary extends Component<
  { children: ReactNode; /** A change of it gives the story another chance. */ edited: unknown },
  { failure?: Error }
> {
  override state: { failure?: Error } = {};

  static getDerivedStateFromError = (failure: Error) => ({ failure });

  override componentDidUpdate({ edited }: { edited: unknown }) {
    // Edits are compared by identity, so a new record is needed for a retry. Without that
    // comparison a story that fails again would be retried without end.
    if (this.state.failure && edited !== this.props.edited) this.setState({ failure: undefined });
  }

  override render() {
    const { failure } = this.state;
    if (!failure) return this.props.children;
    return (
      <View role="alert" style={styles.box} testID="story-error">
        <Text style={styles.title}>Esta historia ha fallado</Text>
        <Text>{failure.message}</Text>
      </View>
    );
  }
}

const styles = StyleSheet.create({
  box: { padding: 24, gap: 8 },
  title: { fontWeight: 'bold', color: Colors.general.danger[0] },
});
