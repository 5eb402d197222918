import type { MenuStripProduct } from '@/Components/neighbours';

declare module '@/core/navigation' {
  interface RouteParams {
    /** `productDetail`: a dish to open at once. */
    MENU: { productDetail?: MenuStripProduct } | undefined;
    SUBCATEGORIE: undefined;
  }
}
