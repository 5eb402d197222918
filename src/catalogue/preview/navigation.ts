import { type NavigationContext } from '@react-navigation/native';
import { type ContextType } from 'react';

import { type PreviewEvents } from '../settings';

const nowhere = () => undefined;

/** Stories have no screens to go to: a navigation is shown among the actions. */
export function loggedNavigation(onAction: PreviewEvents['onAction']) {
  const log =
    (name: string) =>
    (...details: unknown[]) =>
      onAction({ name: `navigation.${name}`, details: describe(details) });
  const navigation = {
    ...Object.fromEntries(
      [
        'navigate',
        'push',
        'replace',
        'reset',
        'goBack',
        'pop',
        'popTo',
        'popToTop',
        'dispatch',
      ].map(name => [name, log(name)]),
    ),
    setParams: nowhere,
    setOptions: nowhere,
    getParent: nowhere,
    getId: nowhere,
    getState: () => ({ index: 0, routes: [{ key: 'story', name: 'story' }] }),
    isFocused: () => true,
    canGoBack: () => false,
    addListener: () => nowhere,
    removeListener: nowhere,
  };
  return navigation as unknown as NonNullable<ContextType<typeof NavigationContext>>;
}

/** Arguments of a call as short text. Press events and other deep records are only named. */
export const describe = (values: unknown[]) =>
  values
    .map(value => {
      if (typeof value !== 'object' || value === null) return String(value);
      if ('nativeEvent' in value) return '(evento)';
      try {
        return JSON.stringify(value).slice(0, 200);
      } catch {
        return '(objeto)';
      }
    })
    .join(', ');
