import { FlowType } from '@/core/ordering/flowType';

/**
 * What some components need of the features above them: baskets, bookings, menus.
 * The shell registers the features' own accessors at start; until then, and in the
 * component catalogue, there is no basket and no booking.
 */
export interface Neighbours {
  useShoppingCart: () => {
    ispendingCart: boolean;
    basketId?: string;
    /** The basket service refused the last change of a quantity. */
    errorUpdate: boolean;
    resetError: () => void;
    onOpenModalShoppingCart: (id: string, confirm: () => void, decline?: () => void) => void;
    deleteDataBasket: (basketId?: string, then?: () => void) => void;
  };
  useTAD: () => { flowType: FlowType };
  useReservation: () => { clearStep: (step: 'hour') => void };
  useUserSession: () => { isLoggedIn: boolean };
}

const nothing = () => undefined;
const noCart: ReturnType<Neighbours['useShoppingCart']> = {
  ispendingCart: false,
  errorUpdate: false,
  resetError: nothing,
  onOpenModalShoppingCart: nothing,
  deleteDataBasket: nothing,
};
const noFlow = { flowType: FlowType.EMPTY };
const noReservation = { clearStep: nothing };
const guest = { isLoggedIn: false };

export const neighbours: Neighbours = {
  useShoppingCart: () => noCart,
  useTAD: () => noFlow,
  useReservation: () => noReservation,
  useUserSession: () => guest,
};

/** Once, before anything is drawn: components call these as hooks. */
export const registerNeighbours = (accessors: Partial<Neighbours>) => {
  Object.assign(neighbours, accessors);
};
