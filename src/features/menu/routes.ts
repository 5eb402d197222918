import type { MenuStripProduct } from '@/Components/neighbours';

import type { filterByProductLevel } from './options';

/** A dish with sub-products. */
export interface SubComponent {
  id: string;
  name: string;
  /** Its family's name. */
  prev: string;
  data: ReturnType<typeof filterByProductLevel>;
}

declare module '@/core/navigation' {
  interface RouteParams {
    /** `productDetail`: a dish to open at once. */
    MENU: { productDetail?: MenuStripProduct } | undefined;
    SUBCATEGORIE: {
      subComponents: SubComponent[];
      /** The menu held is a restaurant's. */
      showQRReader: boolean;
    };
  }
}
