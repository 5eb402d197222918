/*
 * Gives components a legal text by its kind, through two hooks that read the same place in the
 * store. The first starts the load itself when no text is held; the second only hands out the load
 * operations and leaves it to the screen to call them.
 */
import { useCallback, useEffect, useMemo } from 'react';

import { useAppDispatch, useAppSelector, useAppStore } from '@/core/store';

import {
  getTermsConditionsThunk,
  getTermsFidelityThunk,
  getTermsReservationThunk,
  getTermsTADThunk,
  type LegalKind,
  loadTerms,
  placeOf,
} from './slice';

const none = { title: '', summary: '', body: '' };

/** A legal text for the screen; it loads by itself when it isn't there yet. */
export function useLegalText(kind: LegalKind) {
  const dispatch = useAppDispatch();
  const store = useAppStore();
  const { document, error } = useAppSelector(state => placeOf(state, kind));

  const reload = useCallback(() => void dispatch(loadTerms[kind]()), [dispatch, kind]);
  // Looks into the store directly instead of depending on the document, so a failed load doesn't
  // set off another one; that takes a call to reload.
  useEffect(() => {
    if (!placeOf(store.getState(), kind).document) reload();
  }, [kind, reload, store]);

  return useMemo(() => {
    // A held text outweighs a later error. Without text or error, loading is true from the first
    // render, before any dispatch.
    const failed = !document && !!error;
    return { ...(document ?? none), loading: !document && !failed, failed, reload };
  }, [document, error, reload]);
}

/** The text of one kind, for screens that start its loading themselves. */
export function useTermsConditions(kind: LegalKind) {
  const dispatch = useAppDispatch();
  const { document, loading, error } = useAppSelector(state => placeOf(state, kind));
  const operations = useMemo(
    () => ({
      getTermsConditions: () => void dispatch(getTermsConditionsThunk()),
      getTermsFidelity: () => void dispatch(getTermsFidelityThunk()),
      getTermsReservation: () => dispatch(getTermsReservationThunk()),
      getTermsTAD: () => dispatch(getTermsTADThunk()),
    }),
    [dispatch],
  );
  return { ...operations, ...(document ?? none), loading, error, fetched: !!document };
}
