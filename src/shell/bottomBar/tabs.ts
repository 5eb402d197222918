/** The bar's buttons from left to right. */
export const TABS = ['home', 'restaurant', 'brand-selector', 'qr', 'menu'] as const;
export type Tab = (typeof TABS)[number];

/** What the bar gives to each of its sheets. */
export interface SheetProps {
  visible: boolean;
  dismiss: () => void;
  /** Height of the bar, on which the sheet stands. */
  footerHeight: number;
}
