/*
 * One state goes from editing to saving and then to saved or failed, and the returned flags are
 * read from it.
 */
import { useState } from 'react';
import { Keyboard } from 'react-native';

import { useNavigation, useStayWhile } from '@/core/navigation';

type Operation = PromiseLike<object>;

/** Saves what a form holds, and keeps how it went until people have read it. */
export function useSave() {
  const navigation = useNavigation();
  const [state, setState] = useState<'editing' | 'saving' | 'saved' | 'failed'>('editing');
  const isSaving = state === 'saving';
  useStayWhile(isSaving);

  return {
    isSaving,
    isSaved: state === 'saved',
    hasFailed: state === 'failed',
    save: async (operation: Operation) => {
      Keyboard.dismiss();
      setState('saving');
      // A rejection is turned into an object with `error`, so it ends as failed just like an
      // operation that resolves with an `error` key.
      const outcome = await Promise.resolve(operation).catch(error => ({ error }));
      setState('error' in outcome ? 'failed' : 'saved');
    },
    goOn: () => setState('editing'),
    goBack: navigation.goBack,
  };
}
