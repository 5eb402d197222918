/**
 * Builds one `Colors` object that offers the palettes in two forms: nested groups, which the
 * themes and pills read, and flat constants with short prefixed names. `general` comes first
 * because each brand palette spreads it before laying its own groups over it. Apart from the two
 * switch colours, the flat constants take their values from the nested groups at load time, so a
 * colour is changed in its group and the constant follows. The types of the numbered constants are
 * worked out beside them by the same naming rule.
 */
const general = {
  neutral: {
    black: '#000000',
    white: '#FFFFFF',
    transparent: 'transparent',
    100: '#FAFAFA',
    200: '#F5F5F5',
    300: '#DFDFDF',
    400: '#C4C4C4',
    500: '#747474',
    600: '#434343',
  },
  success: { 0: '#66A508', 100: '#E8F1DA', 200: '#B3D283', 300: '#4C7C06' },
  danger: { 0: '#DE271B', 100: '#FCE9E8', 200: '#EF938D', 300: '#B21F16' },
  warning: { 0: '#FD9F00', 100: '#FFF5D5', 200: '#FECF2F', 300: '#985F00' },
  info: { 0: '#009EE1', 100: '#E5F5FC', 200: '#B2E2F6', 300: '#0076A9' },
  shade: {
    dark: { 1: '#000000D8', 2: '#000000CC', 3: '#00000099', 4: '#00000066' },
    // Only the last one is light: the others are translucent black as well.
    light: { 1: '#000000CC', 2: '#00000099', 3: '#00000066', 4: '#FFFFFFF2' },
  },
} as const;

// A brand's group replaces the general group of the same name whole.
const kiro = {
  ...general,
  primary: {
    0: '#DA002D',
    1: '#AA1923',
    100: '#FEF8F9',
    200: '#FFEAEE',
    300: '#FFCAD2',
    400: '#F39499',
    500: '#EA6971',
    600: '#790F16',
  },
  neutral: { 0: '#171717', 100: '#b1b1b1' },
  coeliacs: { 100: '#4B95D7', 200: '#2C81BD', 300: '#285A89', 400: '#153346' },
  good: { 100: '#E0E4C5', 200: '#80A33C', 300: '#539542' },
} as const;

/** Pellini's older colours; its theme uses `npellini`. */
const pellini = {
  ...general,
  primary: {
    0: '#E7E2D8',
    1: '#A49B8D',
    100: '#FCFBF6',
    200: '#F7F5EE',
    300: '#C4BAAC',
    400: '#7B7265',
    500: '#665F52',
    600: '#474033',
    700: '#251F14',
  },
  secondary: { 0: '#C96723', 100: '#FCEDD2', 200: '#EEB678', 300: '#903611', 400: '#601606' },
} as const;

/**
 * The groups are one level deeper here, by colour name, so a step is reached as
 * `npellini.primary.green[0]` and flattening is done once for each colour. Passed whole, `primary`
 * would give no constants, since `green`, `beige` and `red` are not numbers. `beige` has only its
 * base and gives just NPL_PB_000.
 */
const npellini = {
  ...general,
  primary: {
    green: {
      0: '#00553E',
      100: '#CCDDD8',
      200: '#99BBB2',
      300: '#66998B',
      400: '#337765',
      500: '#003325',
    },
    beige: { 0: '#FAF7EB' },
    red: {
      0: '#E93715',
      100: '#FBD7D0',
      200: '#F6AFA1',
      300: '#F28773',
      400: '#ED5F44',
      500: '#8C210D',
    },
  },
  secondary: {
    green: {
      0: '#AAAA1E',
      100: '#EEEED2',
      200: '#DDDDA5',
      300: '#CCCC78',
      400: '#BBBB4B',
      500: '#666612',
    },
    yellow: {
      0: '#FFDC5F',
      100: '#FFF8DF',
      200: '#FFF1BF',
      300: '#FFEA9F',
      400: '#FFE37F',
      500: '#998439',
    },
    funghi: {
      0: '#D7B99B',
      100: '#F7F1EB',
      200: '#EFE3D7',
      300: '#E7D5C3',
      400: '#DFC7AF',
      500: '#816F5D',
    },
    tiramisu: {
      0: '#CD8205',
      100: '#F5E6CD',
      200: '#EBCD9B',
      300: '#E1B469',
      400: '#D79B37',
      500: '#7B4E03',
    },
  },
} as const;

/**
 * There is no step 1, so no ZQ_P_000_D exists: the shades darker than the base are 400 to 600.
 * `neutral` keeps a single step, and the greys have to be read from `general`.
 */
const dizerev = {
  ...general,
  primary: {
    0: '#E31837',
    100: '#FDDAD0',
    200: '#FBAEA2',
    300: '#F47772',
    400: '#BE123B',
    500: '#9F0C3D',
    600: '#6A0439',
  },
  neutral: { 0: '#231F20' },
} as const;

/**
 * A step's number does not tell how dark it is across colours: red 400 is darker than the red
 * base, while blue 400 is lighter than the blue base.
 */
const dorrels = {
  ...general,
  primary: {
    red: {
      0: '#D50032',
      1: '#C00334',
      100: '#FFEAEE',
      200: '#EF949B',
      300: '#E56974',
      400: '#B1002A',
    },
    blue: {
      0: '#1D418A',
      1: '#171847',
      100: '#E3F1FA',
      200: '#D1E4F9',
      300: '#2E6FBC',
      400: '#3A5DAE',
    },
  },
  secondary: {
    creamy: { 0: '#F6EADC', 100: '#FFFCF9', 200: '#FCF6EC', 300: '#B18C6E', 400: '#76442A' },
    mostard: { 0: '#FFA300', 100: '#FFF8E1', 200: '#FFE183', 300: '#FFCB29', 400: '#FF7100' },
  },
  neutral: { 0: '#202020', 100: '#9D9D9D' },
} as const;

/**
 * Entries are named instead of numbered, so `flat` would drop them all. `Colors` therefore spells
 * out the VL_ constants one by one, and a colour added here needs its own line there.
 */
const club = {
  ...general,
  primary: { blue: '#00C8FF', bluedark: '#081837' },
  secondary: { orange: '#FF5B2C' },
  neutral: { gray: '#F4F0ED', black: '#2D3130' },
  accessories: { bronze: '#D28F55', silver: '#A29F96', gold: '#EABD56' },
  gradients: {
    blue: { start: '#081837', end: '#0349B4' },
    gold: { start: '#D7BA68', end: '#FBE6A0' },
    silver: { start: '#D8DADD', end: '#F5F6F6' },
    bronze: { start: '#CD804B', end: '#F1BA87' },
    onboarding: { start: '#04193C', end: '#053888' },
  },
} as const;

// Each flat constant is one palette entry under a short name: GU_INFO is the base of a general
// group and GU_INFO_100 a tint; of a brand's group, KR_P_000 is the base, KR_P_000_D its dark variant.
type GeneralStep<K> = K extends 0 ? '' : K extends number ? `_${K}` : never;
/**
 * Works out in the type the suffix that `flatBrand` gives at run time: 0 becomes `_000`, 1 becomes
 * `_000_D`, and 500 falls through to `GeneralStep` and becomes `_500`. A named key such as `black`
 * ends in `never`, which removes it from the mapped type.
 */
type BrandStep<K> = K extends 0 ? '_000' : K extends 1 ? '_000_D' : GeneralStep<K>;

/**
 * Entries whose key is not a number, such as `black` or `transparent`, are dropped. `first` holds
 * the suffixes of special steps, and the others get an underscore and their number: with KR_P,
 * step 1 becomes KR_P_000_D and step 600 becomes KR_P_600. The `??` matters because the base of a
 * general group has an empty suffix; `||` would discard it and turn GU_INFO into GU_INFO_0.
 */
const flat = (prefix: string, group: object, first: Record<string, string>) =>
  Object.fromEntries(
    Object.entries(group)
      .filter(([step]) => Number.isFinite(Number(step)))
      .map(([step, color]) => [prefix + (first[step] ?? `_${step}`), color]),
  );
/**
 * Only step 0 is special, so step 1 of a shade becomes SHADE_DARK_1. `Object.fromEntries` loses
 * the key names, hence the cast; the compiler does not compare it with what `flat` does, so the
 * suffixes here and in `GeneralStep` must change together.
 */
const flatGeneral = <P extends string, G extends object>(prefix: P, group: G) =>
  flat(prefix, group, { 0: '' }) as { readonly [K in keyof G as `${P}${GeneralStep<K>}`]: G[K] };
/**
 * A group without steps 0 and 1 is fine: `kiro.coeliacs` gives KR_C_100 to KR_C_400 and no
 * KR_C_000.
 */
const flatBrand = <P extends string, G extends object>(prefix: P, group: G) =>
  flat(prefix, group, { 0: '_000', 1: '_000_D' }) as {
    readonly [K in keyof G as `${P}${BrandStep<K>}`]: G[K];
  };

/**
 * In one object a later spread silently overwrites an equal key, so each group needs a prefix of
 * its own. GU_NBLACK and GU_NWHITE are written out because `flatGeneral` keeps only numbered
 * steps.
 */
export const Colors = {
  general,
  kiro,
  pellini,
  npellini,
  dizerev,
  dorrels,
  club,

  GU_NBLACK: general.neutral.black,
  GU_NWHITE: general.neutral.white,
  ...flatGeneral('GU_N', general.neutral),
  ...flatGeneral('GU_SUCCESS', general.success),
  ...flatGeneral('GU_DANGER', general.danger),
  ...flatGeneral('GU_WARNING', general.warning),
  ...flatGeneral('GU_INFO', general.info),
  ...flatGeneral('SHADE_DARK', general.shade.dark),
  ...flatGeneral('SHADE_LIGHT', general.shade.light),

  SWITCH_SHAPE_IOS_OFF: '#E9E9EA',
  SWITCH_SHAPE_IOS_ON: '#34C759',

  ...flatBrand('KR_P', kiro.primary),
  ...flatBrand('KR_N', kiro.neutral),
  ...flatBrand('KR_C', kiro.coeliacs),
  ...flatBrand('KR_G', kiro.good),

  ...flatBrand('PL_P', pellini.primary),
  ...flatBrand('PL_S', pellini.secondary),

  ...flatBrand('NPL_PG', npellini.primary.green),
  ...flatBrand('NPL_PB', npellini.primary.beige),
  ...flatBrand('NPL_PR', npellini.primary.red),
  ...flatBrand('NPL_SG', npellini.secondary.green),
  ...flatBrand('NPL_SY', npellini.secondary.yellow),
  ...flatBrand('NPL_SLB', npellini.secondary.funghi),
  ...flatBrand('NPL_SB', npellini.secondary.tiramisu),

  ...flatBrand('ZQ_P', dizerev.primary),
  ...flatBrand('ZQ_N', dizerev.neutral),

  ...flatBrand('DS_PR', dorrels.primary.red),
  ...flatBrand('DS_PB', dorrels.primary.blue),
  ...flatBrand('DS_SC', dorrels.secondary.creamy),
  ...flatBrand('DS_SM', dorrels.secondary.mostard),
  ...flatBrand('DS_N', dorrels.neutral),

  VL_PBLUE: club.primary.blue,
  VL_PBLUEDARK: club.primary.bluedark,
  VL_SORANGE: club.secondary.orange,
  VL_NGRAY: club.neutral.gray,
  VL_NBLACK: club.neutral.black,
  VL_BRONZE: club.accessories.bronze,
  VL_SILVER: club.accessories.silver,
  VL_GOLD: club.accessories.gold,
  VL_GRADIENT_BLUE_START: club.gradients.blue.start,
  VL_GRADIENT_BLUE_END: club.gradients.blue.end,
  VL_GRADIENT_GOLD_START: club.gradients.gold.start,
  VL_GRADIENT_GOLD_END: club.gradients.gold.end,
  VL_GRADIENT_SILVER_START: club.gradients.silver.start,
  VL_GRADIENT_SILVER_END: club.gradients.silver.end,
  VL_GRADIENT_BRONZE_START: club.gradients.bronze.start,
  VL_GRADIENT_BRONZE_END: club.gradients.bronze.end,
  VL_GRADIENT_ONBOARDING_START: club.gradients.onboarding.start,
  VL_GRADIENT_ONBOARDING_END: club.gradients.onboarding.end,
} as const;
