import { type RefAttributes, useRef } from 'react';
import { Platform, type View } from 'react-native';

const steps: Record<string, number | undefined> = {
  ArrowLeft: -1,
  ArrowUp: -1,
  ArrowRight: 1,
  ArrowDown: 1,
};

export type ArrowKeyProps = RefAttributes<View> & { tabIndex?: 0 | -1 };

/**
 * For tabs and for rows of which one is chosen: in a browser the Tab key stops at the chosen one
 * only, and the arrow keys, Home and End lead to the others. `onMove` chooses the one reached;
 * without it only the focus moves. Spread the result for each position on its `Pressable`:
 *
 *     const keys = useArrowKeys(tabs.length, shown, show);
 *     tabs.map((tab, i) => <Pressable role="tab" aria-selected={i === shown} {...keys(i)} … />)
 */
export function useArrowKeys(count: number, chosen: number, onMove?: (position: number) => void) {
  const items = useRef<(View | null)[]>([]);
  const stop = chosen >= 0 && chosen < count ? chosen : 0;

  return (position: number): ArrowKeyProps => {
    if (Platform.OS !== 'web') return {};
    const onKeyDown = (event: KeyboardEvent) => {
      const step = steps[event.key];
      const next =
        event.key === 'Home'
          ? 0
          : event.key === 'End'
            ? count - 1
            : step && (position + step + count) % count;
      if (next === undefined || event.altKey || event.ctrlKey || event.metaKey) return;
      event.preventDefault();
      items.current[next]?.focus();
      if (next !== position) onMove?.(next);
    };
    const keys = { onKeyDown };
    return {
      ...keys,
      tabIndex: position === stop ? 0 : -1,
      ref: item => void (items.current[position] = item),
    };
  };
}
