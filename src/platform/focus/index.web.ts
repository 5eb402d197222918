import { type RefObject, useEffect } from 'react';
import { type View } from 'react-native';

export function useFocusInside(panel: RefObject<View | null>, isOpen: boolean) {
  useEffect(() => {
    // In a browser a view is its element.
    const element = panel.current as unknown as HTMLElement | null;
    const before = document.activeElement;
    if (!isOpen || !element || element.contains(before)) return;

    focusOn(element);
    return () => {
      const held = document.activeElement;
      const isFocusLost = !held || held === document.body || element.contains(held);
      if (isFocusLost && before instanceof HTMLElement) focusOn(before);
    };
  }, [panel, isOpen]);
}

function focusOn(element: HTMLElement) {
  if (element.tabIndex < 0) {
    element.setAttribute('tabindex', '-1');
    element.style.outline = 'none';
  }
  element.focus({ preventScroll: true });
}
