/*
 * Logs events and screen views to the console, together with the analytics records held in the
 * store. Both hooks take the store itself and call `getState` at the moment of writing, so the
 * records are current and a change to them does not render the calling component again.
 */
import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffect, useMemo, useRef } from 'react';

import { clock } from '../clock';
import { isDevelopmentBuild } from '../config';
import { DATE_FORMAT, inMadrid } from '../dates';
import { type RootState, useAppStore } from '../store';
import { analyticsProducts } from './products';

export type AnalyticsVariables = Record<string, unknown>;

/** The records name the member, so only a developer's own build writes them. */
function write(text: string, variables: AnalyticsVariables, { analytics }: RootState) {
  if (!isDevelopmentBuild()) return;
  const { transversal, member } = analytics;
  console.log(text, { ...variables, transversal, member, appTimeStamp: clock.now().getTime() });
}

function getFormattedDateTime(hour?: string) {
  const now = inMadrid();
  return {
    day: now.format(DATE_FORMAT['DD/MM/YYYY']),
    time: `${hour || now.format('HH:mm')} hr`,
  };
}

export function useRegisterEvent() {
  const store = useAppStore();
  // Depends on the store alone, so the functions keep their identity between renders and can stand
  // in dependency lists.
  return useMemo(
    () => ({
      registerEvent: (name: string, variables: AnalyticsVariables = {}) =>
        write(`eventName: ${name}, variables:`, variables, store.getState()),
      getProductsEvent: (lines?: Parameters<typeof analyticsProducts>[1]) =>
        analyticsProducts(store.getState().configuration.theme, lines),
      getFormattedDateTime,
    }),
    [store],
  );
}

/** Writes a screen view each time that the calling screen gains focus. */
export function useRegisterNavigation(screenNameID: string, extra: AnalyticsVariables = {}) {
  const store = useAppStore();
  // The focus callback reads `extra` through this ref. As a dependency, the default `{}`, new at
  // each render, would make the focused screen log again every time it renders.
  const latest = useRef(extra);
  useEffect(() => {
    latest.current = extra;
  });
  useFocusEffect(
    useCallback(() => {
      write('navigation-variables:', { screenNameID, ...latest.current }, store.getState());
    }, [screenNameID, store]),
  );
}
