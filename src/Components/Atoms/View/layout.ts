/*
 * Defines the layout properties of a box and turns them into a style. The tables of names serve
 * twice: `LayoutProps` derives its types from them, and `readers` derives from them a function for
 * each name. `readLayout` walks through the given properties in order, sends each to its reader or
 * to the measures, and hands back whatever it does not know as `rest`.
 */
import { type DimensionValue, type TextStyle, type ViewStyle } from 'react-native';

import { BorderRadius, type BorderRadiusName, Colors, Spacer, type SpacerName } from '@/theme';

/**
 * iOS draws the shadow from the colour, offset, opacity and radius, Android from `elevation`, so
 * each shadow needs both sets.
 */
const shadow = (height: number, opacity: number, radius: number, elevation: number) => ({
  shadowColor: Colors.general.shade.dark[1],
  shadowOffset: { width: 0, height },
  shadowOpacity: opacity,
  shadowRadius: radius,
  elevation,
});

/** One style for each on/off property of the layout box. */
const flagStyles = {
  container: { paddingHorizontal: Spacer.spacer24 },
  centerItems: { justifyContent: 'center', alignItems: 'center' },
  generalContainer: { flex: 1, justifyContent: 'center', alignItems: 'center' },
  row: { flexDirection: 'row' },
  column: { flexDirection: 'column' },
  reverseRow: { flexDirection: 'row-reverse' },
  reverseColumn: { flexDirection: 'column-reverse' },
  justifyContentCenter: { justifyContent: 'center' },
  justifyContentStart: { justifyContent: 'flex-start' },
  justifyContentEnd: { justifyContent: 'flex-end' },
  justifyContentBetween: { justifyContent: 'space-between' },
  justifyContentAround: { justifyContent: 'space-around' },
  alignItemsCenter: { alignItems: 'center' },
  alignItemsStart: { alignItems: 'flex-start' },
  alignItemsEnd: { alignItems: 'flex-end' },
  alignItemsStretch: { alignItems: 'stretch' },
  // These two spread wrapped lines, not items.
  alignItemsBetween: { alignContent: 'space-between' },
  alignItemsAround: { alignContent: 'space-around' },
  alignSelfStart: { alignSelf: 'flex-start' },
  alignSelfEnd: { alignSelf: 'flex-end' },
  alignSelfCenter: { alignSelf: 'center' },
  alignSelfBaseLine: { alignSelf: 'baseline' },
  alignSelfAuto: { alignSelf: 'auto' },
  wrap: { flexWrap: 'wrap' },
  noWrap: { flexWrap: 'nowrap' },
  reverseWrap: { flexWrap: 'wrap-reverse' },
  textAlignCenter: { textAlign: 'center' },
  textAlignStart: { textAlign: 'left' },
  textAlignEnd: { textAlign: 'right' },
  texAlignJustify: { textAlign: 'justify' },
  textTransformCapitalize: { textTransform: 'capitalize' },
  textTransformLowercase: { textTransform: 'lowercase' },
  textTransformUppercase: { textTransform: 'uppercase' },
  textTransformNone: { textTransform: 'none' },
  flex1: { flex: 1 },
  flex2: { flex: 2 },
  flex3: { flex: 3 },
  flex4: { flex: 4 },
  shadow: shadow(3, 0.2, 2, 2),
  shadow2: shadow(4, 0.3, 4.65, 8),
  barShadow: shadow(0, 0.3, 8, 8),
  border: { borderWidth: 1, borderColor: '#ccc' },
  radius: { borderRadius: BorderRadius.border10 },
  absolute: { position: 'absolute' },
  relative: { position: 'relative' },
} as const satisfies Record<string, TextStyle>;

/**
 * Their values are names on the `Spacer` scale, not numbers: `margin: 'spacer24'` becomes 24.
 */
const spacings = [
  'margin',
  'marginTop',
  'marginBottom',
  'marginLeft',
  'marginRight',
  'marginHorizontal',
  'marginVertical',
  'padding',
  'paddingTop',
  'paddingBottom',
  'paddingLeft',
  'paddingRight',
  'paddingHorizontal',
  'paddingVertical',
] as const;
/**
 * Their values are names on the `BorderRadius` scale: `'border16'` becomes 16.
 */
const radii = [
  'borderRadius',
  'borderTopLeftRadius',
  'borderTopRightRadius',
  'borderBottomLeftRadius',
  'borderBottomRightRadius',
] as const;
/**
 * Passed on as given, so numbers and percentages both work.
 */
const positions = ['top', 'bottom', 'left', 'right'] as const;
/**
 * Also passed on as given, but kept apart from the others, because they win over flags whatever
 * the order.
 */
const measures = [
  'width',
  'height',
  'minWidth',
  'minHeight',
  'maxWidth',
  'maxHeight',
  'backgroundColor',
  'borderColor',
  'borderWidth',
  'zIndex',
] as const;

/**
 * A name added to one of the tables above becomes a property here by itself, with the value type
 * of its table.
 */
export type LayoutProps = { [K in keyof typeof flagStyles]?: boolean } & {
  [K in (typeof spacings)[number]]?: SpacerName;
} & { [K in (typeof radii)[number]]?: BorderRadiusName } & {
  [K in (typeof positions)[number]]?: DimensionValue;
} & Pick<ViewStyle, (typeof measures)[number]>;

/**
 * The parameter is `never` so that readers of different value types fit into one map; the caller
 * has to cast the value.
 */
type Reader = (value: never) => ViewStyle;
/**
 * A flag that is off gives an empty style rather than undoing anything: `{ column: true, row:
 * false }` stays a column. A name that is missing from its scale gives 0. Positions are not tested
 * for truth, so that `bottom: 0` survives.
 */
const readers = new Map<string, Reader>([
  ...Object.entries(flagStyles).map(([name, style]): [string, Reader] => [
    name,
    on => (on ? (style as ViewStyle) : {}),
  ]),
  ...spacings.map((name): [string, Reader] => [
    name,
    (value: SpacerName) => (value ? { [name]: Spacer[value] ?? 0 } : {}),
  ]),
  ...radii.map((name): [string, Reader] => [
    name,
    (value: BorderRadiusName) => (value ? { [name]: BorderRadius[value] ?? 0 } : {}),
  ]),
  ...positions.map((name): [string, Reader] => [name, value => ({ [name]: value })]),
]);
const measureNames = new Set<string>(measures);

/**
 * Parts a layout box's properties into its style and the rest. Of two properties that set the
 * same thing the one given later wins, and measures and colours win over every flag.
 */
export function readLayout<P extends LayoutProps>(props: P) {
  const style: ViewStyle = {};
  // Collected separately and merged at the end. With `{ borderWidth: 2, border: true }` the flag
  // sets a width of 1 and the colour `#ccc`; the merge then puts the width back to 2 and leaves
  // the colour.
  const measured: ViewStyle = {};
  const rest: Record<string, unknown> = {};
  // `Object.entries` keeps the order in which the properties were written, and this order decides
  // between flags such as `row` and `column`.
  for (const [name, value] of Object.entries(props)) {
    const read = readers.get(name);
    if (measureNames.has(name)) {
      // An undefined measure is dropped, since copying it would wipe out the value of a flag.
      if (value !== undefined) Object.assign(measured, { [name]: value });
    } else if (!read) rest[name] = value;
    else if (value !== undefined) Object.assign(style, read(value as never));
  }
  return { style: Object.assign(style, measured), rest: rest as Omit<P, keyof LayoutProps> };
}
