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

interface MenuParams {
  /** Business line and point-of-sale code of the restaurant whose menu is on show. */
  line?: string;
  restaurant?: string;
  /** A dish to open at once. */
  productDetail?: MenuStripProduct;
}

declare module '@/core/navigation' {
  interface RouteParams {
    MENU: MenuParams | undefined;
    SUBCATEGORIE: {
      subComponents: SubComponent[];
      /** The menu held is a restaurant's. */
      showQRReader: boolean;
    };
  }
}
