import { useState } from 'react';
import { Keyboard } from 'react-native';

import { useNavigation } from '@/core/navigation';
import { useBackKey } from '@/platform/backKey';

type Operation = PromiseLike<object>;

/** Saves what a form holds, and keeps how it went until people have read it. */
export function useSave() {
  const navigation = useNavigation();
  const [state, setState] = useState<'editing' | 'saving' | 'saved' | 'failed'>('editing');
  const isSaving = state === 'saving';
  const goBack = () => !isSaving && navigation.goBack();
  useBackKey(isSaving ? goBack : undefined);

  return {
    isSaving,
    isSaved: state === 'saved',
    hasFailed: state === 'failed',
    save: async (operation: Operation) => {
      Keyboard.dismiss();
      setState('saving');
      setState('error' in (await operation) ? 'failed' : 'saved');
    },
    goOn: () => setState('editing'),
    /** Does nothing while the answer is awaited. */
    goBack,
  };
}
