import { useId, useLayoutEffect, useSyncExternalStore } from 'react';

let hosts: readonly string[] = [];
const listeners = new Set<() => void>();

const change = (next: readonly string[]) => {
  hosts = next;
  listeners.forEach(listener => listener());
};
const subscribe = (listener: () => void) => {
  listeners.add(listener);
  return () => void listeners.delete(listener);
};

/** Screens may mount a host of their own beside the app's; the first one draws the modal. */
export function useIsDrawingHost() {
  const host = useId();
  useLayoutEffect(() => {
    change([...hosts, host]);
    return () => change(hosts.filter(other => other !== host));
  }, [host]);
  return useSyncExternalStore(subscribe, () => hosts[0]) === host;
}
