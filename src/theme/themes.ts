/*
 * Defines the theme objects and the table in which they are found by name. `defaultTheme` supplies
 * the common colours, and the other themes are copies of it with their own values laid over. For
 * the brands `brandTheme` does this, taking their ids from `BRANDS`. The themes are built once at
 * load time, so whoever looks one up gets the same object.
 */
import { type BrandName, BRANDS } from '@/core/brands';

import { Colors } from './colors';
import { brandPills, clubPills, type PillTheme } from './pills';
import { BorderRadius, Spacer } from './scales';

/**
 * A new required colour needs a value in `defaultTheme`, from which the other themes inherit it.
 */
export interface ThemeColors {
  name: BrandName | 'Duduv' | 'Default';
  primary: string;
  background: string;
  success: string;
  error: string;
  warning: string;
  info: string;
  text: string;
  btnDisabled: string;
  txtBtnDisabled: string;
  headerContent: string;
  headerBackground: string;
  stepper: string;
  /** The roles below belong to the brands; of these the club's theme has only its pills. */
  btnPrimary?: string;
  cardBtnPrimary?: string;
  cardBtnPrimaryWhiteBg?: string;
  btnPressed?: string;
  footerBrandSelector?: string;
  backHome?: string;
  pillTheme?: PillTheme;
}

export interface Theme {
  readonly dark: false;
  /** The brand in the member register and the restaurant catalogue. */
  readonly id?: string;
  /** The brand's main business line. */
  readonly brandTypeId?: string;
  readonly colors: Readonly<ThemeColors>;
}

const { general, kiro, dorrels, npellini, dizerev } = Colors;

/**
 * Also the context's value where no provider is mounted. A change here reaches each theme that
 * does not override the colour.
 */
export const defaultTheme: Theme = {
  dark: false,
  colors: {
    name: 'Default',
    primary: kiro.primary[0],
    background: general.neutral.white,
    success: general.success[0],
    error: general.danger[0],
    warning: general.warning[0],
    info: general.info[0],
    text: general.neutral[600],
    btnDisabled: general.neutral[200],
    txtBtnDisabled: general.neutral[400],
    headerContent: general.neutral.white,
    headerBackground: kiro.primary[0],
    stepper: kiro.primary[0],
  },
};

/**
 * Has no `id` or `brandTypeId`, as it is not built from an entry in `BRANDS`.
 */
export const duduvTheme: Theme = {
  dark: false,
  colors: { ...defaultTheme.colors, name: 'Duduv', pillTheme: clubPills },
};

/**
 * The picked roles must be stated by each brand; `Partial<ThemeColors>` lets it override others
 * too, as Dorrels does with `cardBtnPrimary`.
 */
type BrandRoles = Required<
  Pick<
    ThemeColors,
    | 'primary'
    | 'btnPressed'
    | 'headerBackground'
    | 'footerBrandSelector'
    | 'stepper'
    | 'backHome'
    | 'pillTheme'
  >
> &
  Partial<ThemeColors>;

/**
 * The order of the spreads decides: defaults first, then the button roles derived from `primary`,
 * then the brand's own roles, and `name` last so that `roles` cannot change it. For Dorrels,
 * `primary` #1D418A becomes `btnPrimary` and `cardBtnPrimaryWhiteBg`, while its own
 * `cardBtnPrimary` #171847 replaces the derived one.
 */
const brandTheme = (name: BrandName, roles: BrandRoles): Theme => ({
  dark: false,
  id: BRANDS[name].themeId,
  brandTypeId: BRANDS[name].code,
  colors: {
    ...defaultTheme.colors,
    btnPrimary: roles.primary,
    cardBtnPrimary: roles.primary,
    cardBtnPrimaryWhiteBg: roles.primary,
    ...roles,
    name,
  },
});

export const kiroTheme = brandTheme('Kiro', {
  primary: kiro.primary[0],
  btnPressed: kiro.primary[1],
  headerBackground: kiro.primary[0],
  footerBrandSelector: kiro.primary[0],
  stepper: kiro.primary[0],
  backHome: kiro.primary[0],
  pillTheme: brandPills({
    outline: kiro.primary[0],
    tint: kiro.primary[200],
    tintInk: kiro.primary[1],
    fill: kiro.primary[0],
    fillSelected: kiro.primary[1],
  }),
});

const { blue } = dorrels.primary;
export const dorrelsTheme = brandTheme('Dorrels', {
  primary: blue[0],
  cardBtnPrimary: blue[1],
  btnPressed: blue[1],
  headerBackground: blue[1],
  footerBrandSelector: blue[1],
  stepper: blue[400],
  backHome: blue[1],
  pillTheme: brandPills({
    outline: blue[0],
    tint: blue[100],
    tintInk: blue[1],
    fill: blue[400],
    fillSelected: blue[1],
  }),
});

const { green, beige, red } = npellini.primary;
/**
 * The pills take the brand's red, while buttons and stepper stay green.
 */
export const pelliniTheme = brandTheme('Pellini', {
  primary: green[0],
  btnPressed: green[500],
  headerBackground: beige[0],
  footerBrandSelector: green[0],
  stepper: green[0],
  backHome: green[0],
  pillTheme: brandPills({
    outline: red[0],
    tint: red[100],
    tintInk: red[0],
    fill: red[0],
    fillSelected: red[500],
  }),
});

/**
 * Steps 500 and 600 serve for the selected and pressed states, as this palette has no step 1.
 */
export const dizerevTheme = brandTheme('Dizerev', {
  primary: dizerev.primary[0],
  btnPressed: dizerev.primary[600],
  headerBackground: dizerev.neutral[0],
  footerBrandSelector: dizerev.neutral[0],
  stepper: dizerev.primary[0],
  backHome: dizerev.neutral[0],
  pillTheme: brandPills({
    outline: dizerev.primary[0],
    tint: dizerev.primary[100],
    tintInk: dizerev.primary[500],
    fill: dizerev.primary[0],
    fillSelected: dizerev.primary[500],
  }),
});

/** The themes that can be chosen, by name, in the order of the brand choices. */
export const themeRecords = {
  Dorrels: dorrelsTheme,
  Pellini: pelliniTheme,
  Dizerev: dizerevTheme,
  Kiro: kiroTheme,
  Duduv: duduvTheme,
} as const satisfies Partial<Record<ThemeColors['name'], Theme>>;

export const Themes = { ...themeRecords, Spacer, BorderRadius } as const;

/**
 * Leaves out `Default` and `Kiro_XN`, which are not keys of `themeRecords`.
 */
export type ThemeName = keyof typeof themeRecords;
