import { type ReactNode, useSyncExternalStore } from 'react';

/**
 * What a context modal shows, kept beside the app context: a screen that redraws its modal's
 * content then redraws that content alone, and not every reader of the context.
 */
export function contentSource() {
  let content: ReactNode;
  const listeners = new Set<() => void>();
  return {
    get: () => content,
    set: (next: ReactNode) => {
      if (next === content) return;
      content = next;
      listeners.forEach(listener => listener());
    },
    subscribe: (listener: () => void) => {
      listeners.add(listener);
      return () => void listeners.delete(listener);
    },
  };
}

export const HeldContent = ({ source }: { source: ReturnType<typeof contentSource> }) =>
  useSyncExternalStore(source.subscribe, source.get);
