import { NavigationContext } from '@react-navigation/native';
import { use, useEffect, useEffectEvent } from 'react';

const layers: object[] = [];

/**
 * A browser's back button, while something in front of its screen is open: it closes that, the
 * foremost first, instead of leaving the screen. On phones a `Modal` has the back key.
 */
export function useBrowserBack(onBack: (() => void) | undefined) {
  const navigation = use(NavigationContext);
  const press = useEffectEvent(() => onBack?.());
  const isListening = !!onBack;

  useEffect(() => {
    if (!isListening || !navigation) return;
    const layer = {};
    layers.push(layer);
    const stop = navigation.addListener('beforeRemove', event => {
      if (event.data.action.type !== 'GO_BACK') return;
      event.preventDefault();
      if (layers.at(-1) === layer) press();
    });
    return () => {
      stop();
      layers.splice(layers.indexOf(layer), 1);
    };
  }, [isListening, navigation]);
}
