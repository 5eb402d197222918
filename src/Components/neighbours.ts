import { FlowType } from '@/core/ordering/flowType';

/** What the menu strip reads of a product. Its texts come by language; the app shows the Spanish ones. */
export interface MenuStripProduct {
  IdProducto: string | number;
  PreviewImagen?: string;
  PrecioVigente?: string | number;
  DesProducto?: { es?: string };
  Observaciones?: { es?: string };
}

/**
 * What some components need of the features above them: baskets, bookings, menus.
 * The shell registers the features' own accessors at start; until then, and in the
 * component catalogue, there is no basket and no booking.
 *
 * It isn't extended: components for ordering and booking belong to their features, which need no
 * such detour.
 */
export interface Neighbours {
  useShoppingCart: () => {
    ispendingCart: boolean;
    basketId?: string;
    /** The service that the open basket is for, whatever people look for by now. */
    basketService?: FlowType;
    /** Theme name of its brand; that of the app while there is none. */
    basketBrand?: string;
    /** The basket service refused the last change of a quantity. */
    errorUpdate: boolean;
    resetError: () => void;
    onOpenModalShoppingCart: (
      id: 'CHANGE_BRAND',
      confirm: () => void,
      decline?: () => void,
    ) => void;
    deleteDataBasket: (basketId?: string, then?: () => void) => void;
  };
  useTAD: () => { flowType: FlowType };
  useReservation: () => { clearStep: (step: 'hour') => void };
  useUserSession: () => { isLoggedIn: boolean };
  /** The code on the member's card. */
  useQR: () => {
    generatePartnerQR: (memberNumber: number) => void;
    isLoadingPartnerQR: boolean;
    QRPartner: { chain: string };
  };
  useMenuFiltersNew: (mode: 'categories' | 'slider') => {
    isLoading: boolean;
    hasError: boolean;
    selectedCategoryId?: string | number | null;
    categories: () => { id: string | number; name: string }[];
    /** The products of the selected category, or of the whole menu; the first ten for the strip. */
    localData: MenuStripProduct[];
    setCategoryId: (id: string | number) => void;
    clearCategoryId: () => void;
    clearFilterByQuery: () => void;
  };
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
const noCode = {
  generatePartnerQR: nothing,
  isLoadingPartnerQR: false,
  QRPartner: { chain: '' },
};
const noMenu: ReturnType<Neighbours['useMenuFiltersNew']> = {
  isLoading: false,
  hasError: false,
  categories: () => [],
  localData: [],
  setCategoryId: nothing,
  clearCategoryId: nothing,
  clearFilterByQuery: nothing,
};

export const neighbours: Neighbours = {
  useShoppingCart: () => noCart,
  useTAD: () => noFlow,
  useReservation: () => noReservation,
  useUserSession: () => guest,
  useQR: () => noCode,
  useMenuFiltersNew: () => noMenu,
};

/** Once, before anything is drawn: components call these as hooks. */
export const registerNeighbours = (accessors: Partial<Neighbours>) => {
  Object.assign(neighbours, accessors);
};
