import { useCallback, useEffect } from 'react';

import { loadOf } from '@/core/loading';
import { useAppDispatch, useAppSelector, useAppStore } from '@/core/store';

import { type LegalKind, loadTerms } from './slice';

/** A legal text for the screen; it loads by itself when it isn't there yet. */
export function useTermsConditions(kind: LegalKind) {
  const dispatch = useAppDispatch();
  const store = useAppStore();
  const { loading, document, error } = useAppSelector(state => state.termsConditions[kind]);

  const reload = useCallback(() => void dispatch(loadTerms[kind]()), [dispatch, kind]);
  useEffect(() => {
    if (!store.getState().termsConditions[kind].document) reload();
  }, [kind, reload, store]);

  return { load: loadOf(loading, document, error), reload };
}
