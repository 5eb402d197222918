export type Tab = 'home' | 'restaurant' | 'brand-selector' | 'qr' | 'menu';

/** What the bar gives to each of its sheets. */
export interface SheetProps {
  visible: boolean;
  dismiss: () => void;
  /** Height of the bar, on which the sheet stands. */
  footerHeight: number;
}
