import { type RefObject, useEffect, useLayoutEffect, useRef } from 'react';
import { type View } from 'react-native';

export function useFocusInside(panel: RefObject<View | null>, isOpen: boolean) {
  // A panel that is unmounted may still be sliding out: it takes no more focus or clicks.
  useLayoutEffect(() => {
    const element = panel.current as unknown as HTMLElement | null;
    element?.toggleAttribute('inert', false);
    return () => void element?.toggleAttribute('inert', true);
  }, [panel]);

  useEffect(() => {
    // In a browser a view is its element. Inside a `Modal` the toolkit leads the focus itself.
    const element = panel.current as unknown as HTMLElement | null;
    if (!isOpen || !element || element.closest('[aria-modal="true"]')) return;

    const before = document.activeElement;
    const covered = coveredScreens(element);
    covered.forEach(screen => screen.toggleAttribute('inert', true));
    // What slides in is hidden, and takes no focus, until its first frame; that can be late.
    let frame = requestAnimationFrame(function enter() {
      focusOn(element);
      if (!element.contains(document.activeElement)) frame = requestAnimationFrame(enter);
    });
    return () => {
      cancelAnimationFrame(frame);
      covered.forEach(screen => screen.toggleAttribute('inert', false));
      const held = document.activeElement;
      const isFocusLost = !held || held === document.body || element.contains(held);
      if (isFocusLost && before instanceof HTMLElement) focusOn(before);
    };
  }, [panel, isOpen]);
}

export function useFocusKept(control: RefObject<View | null>, isBusy: boolean) {
  useLayoutEffect(() => {
    const element = control.current as unknown as HTMLElement | null;
    if (!isBusy || !element || document.activeElement !== element) return;
    return () => {
      if (document.activeElement === document.body) focusOn(element);
    };
  }, [control, isBusy]);
}

export function useCovered(area: RefObject<View | null>, isCovered: boolean) {
  useLayoutEffect(() => {
    const element = area.current as unknown as HTMLElement | null;
    if (!isCovered || !element) return;
    const held = document.activeElement;
    element.toggleAttribute('inert', true);
    return () => {
      element.toggleAttribute('inert', false);
      const isFocusLost = document.activeElement === document.body;
      if (isFocusLost && held instanceof HTMLElement && element.contains(held)) focusOn(held);
    };
  }, [area, isCovered]);
}

/** Whoever had come to the way back, say, finds it again. */
export function useFocusHandedOn(frame: RefObject<View | null>) {
  useLayoutEffect(() => {
    const element = frame.current as unknown as HTMLElement | null;
    return () => {
      const place = element?.parentElement;
      if (!place || !element.contains(document.activeElement)) return;
      requestAnimationFrame(() => {
        const first = place.querySelector<HTMLElement>('button, a[href], [tabindex="0"]');
        if (first && document.activeElement === document.body) focusOn(first);
      });
    };
  }, [frame]);
}

/** Who comes back to a screen goes on from where it was left. */
export function useFocusOnReturn(isInFront: boolean) {
  const left = useRef<Element>(null);
  useLayoutEffect(() => {
    if (!isInFront) return;
    if (left.current instanceof HTMLElement && document.activeElement === document.body)
      focusOn(left.current);
    return () => void (left.current = document.activeElement);
  }, [isInFront]);
}

/** Screens under a panel's own are hidden from screen readers only; the Tab key still finds them. */
function coveredScreens(panel: HTMLElement) {
  const found: Element[] = [];
  for (let level: Element | null = panel; level; level = level.parentElement) {
    const under = level.previousElementSibling;
    if (under?.getAttribute('aria-hidden') === 'true') found.push(under);
  }
  return found;
}

function focusOn(element: HTMLElement) {
  // A tab that isn't the chosen one can take the focus as it is, and shows it.
  if (element.tabIndex < 0 && !element.hasAttribute('tabindex')) {
    element.setAttribute('tabindex', '-1');
    element.style.outline = 'none';
  }
  element.focus({ preventScroll: true });
}
