/*
 * Builds the colour tables of the pills, by variant and then by state. `brandPills` fills a table
 * from five brand colours, while the club has one fixed table made of general neutrals. Disabled
 * pills take no brand colour, so they look the same under each theme.
 */
import { Colors } from './colors';

export type PillVariant = 'outlined' | 'filled' | 'solid';
export type PillState = 'enabled' | 'disabled' | 'selected';

/** The club's outlined and filled pills name the colours of text and icons `color` and `fill`. */
export interface PillColors {
  backgroundColor: string;
  borderColor: string;
  textColor?: string;
  iconsColor?: string;
  color?: string;
  fill?: string;
}
export type PillTheme = Record<PillVariant, Record<PillState, PillColors>>;

/**
 * A number cannot be a variable name, so the grey steps are renamed: `n400` is step 400.
 */
const {
  white,
  black,
  200: n200,
  300: n300,
  400: n400,
  500: n500,
  600: n600,
} = Colors.general.neutral;

const brandState = (backgroundColor: string, ink: string, borderColor: string): PillColors => ({
  backgroundColor,
  textColor: ink,
  iconsColor: ink,
  borderColor,
});
/**
 * Differs from `brandState` only in putting the ink under `color` and `fill`, so a reader of
 * `PillColors` has to handle both spellings.
 */
const clubState = (backgroundColor: string, ink: string, borderColor: string): PillColors => ({
  backgroundColor,
  color: ink,
  fill: ink,
  borderColor,
});

/** `tint` and `tintInk` are the ground and the ink of a selected outlined pill. */
export const brandPills = (brand: {
  outline: string;
  tint: string;
  tintInk: string;
  /**
   * Ground of an enabled filled pill and also of a selected solid one.
   */
  fill: string;
  fillSelected: string;
}): PillTheme => ({
  outlined: {
    enabled: brandState(white, brand.outline, brand.outline),
    disabled: brandState(white, n400, n400),
    selected: brandState(brand.tint, brand.tintInk, brand.tintInk),
  },
  filled: {
    enabled: brandState(brand.fill, white, brand.fill),
    disabled: brandState(n200, n400, n400),
    selected: brandState(brand.fillSelected, white, brand.fillSelected),
  },
  solid: {
    enabled: brandState(n300, n500, n300),
    disabled: brandState(n200, n400, n200),
    selected: brandState(brand.fill, white, brand.fill),
  },
});

/**
 * The solid pills use `brandState`, so within this one table their ink is under `textColor` and
 * `iconsColor`.
 */
export const clubPills: PillTheme = {
  outlined: {
    enabled: clubState(white, n500, n500),
    disabled: clubState(white, n400, n400),
    selected: clubState(n200, n600, n600),
  },
  filled: {
    enabled: clubState(n500, white, n500),
    disabled: clubState(n200, n400, n400),
    selected: clubState(black, white, black),
  },
  solid: {
    enabled: brandState(n300, n500, n300),
    disabled: brandState(n200, n400, n200),
    selected: brandState(n400, n600, n400),
  },
};
