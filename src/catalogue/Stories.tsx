import { type ReactNode } from 'react';
import { ScrollView, StyleSheet } from 'react-native';

interface StoriesProps {
  /** The component shown. */
  name: string;
  category: 'atom' | 'molecule' | 'organism' | 'Template';
  nopadding?: boolean;
  children: ReactNode;
}

/** The frame around most stories. Its name and category are for whoever reads the story file. */
export function Stories({ nopadding, children }: StoriesProps) {
  return (
    <ScrollView
      bounces={false}
      contentContainerStyle={[styles.content, !nopadding && styles.container]}
    >
      {children}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  content: { flexGrow: 1 },
  container: { paddingHorizontal: 24, paddingVertical: 42 },
});
