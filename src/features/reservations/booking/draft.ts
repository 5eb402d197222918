import { createContext, use, useMemo, useState } from 'react';

import type { NewBooking, ReservationDraft } from '../records';
import { emptyDraft } from '../slice';

type Step = keyof ReservationDraft;

interface OwnDraft extends NewBooking {
  addStep: <Name extends Step>(step: Name, value: ReservationDraft[Name]) => void;
  clearStep: (step: Step) => void;
}

/**
 * The booking in the making. It is its sheet's own and goes with it: neither what people look for or
 * book elsewhere meanwhile changes it, nor another sheet over this one.
 */
export function useNewDraft(restaurantData: NewBooking['restaurantData']): OwnDraft {
  const [draft, setDraft] = useState({ ...emptyDraft, brand: restaurantData.name });
  return useMemo(
    () => ({
      draft,
      restaurantData,
      addStep: (step, value) => setDraft(held => ({ ...held, [step]: value })),
      clearStep: step => setDraft(held => ({ ...held, [step]: emptyDraft[step] })),
    }),
    [draft, restaurantData],
  );
}

const Draft = createContext<OwnDraft | undefined>(undefined);
export const DraftProvider = Draft.Provider;

/** That of the sheet around. */
export const useDraft = () => use(Draft)!;
