/*
 * Supplies what story files share: lists of icons and brands, decorators that wrap a story, and a
 * bar for switching themes. The decorators take the story as an element and return it inside a
 * layout. Those that show several brands reuse that one element under a separate ThemeProvider for
 * each, which leaves the store's current theme alone; ThemeBar is what changes it.
 */
import { type ReactElement, type ReactNode } from 'react';
import { Button, StyleSheet, View, type ViewStyle } from 'react-native';

import { ICONS } from '@/artwork/icons';
import { Text } from '@/Components/Atoms/Text';
import { ThemeProvider, Themes, useCustomTheme } from '@/theme';

import { Stories } from './Stories';
import { type Decorator } from './story';

/**
 * Copied before sorting, because `sort` works in place and would reorder the shared ICONS.
 */
export const iconNames = [...ICONS].sort();

/**
 * The order decides both the sequence of sections and the rows of the grid. `as const` keeps the
 * names literal, so they can index `Themes`.
 */
export const brandNames = ['Kiro', 'Dorrels', 'Pellini', 'Dizerev'] as const;

/**
 * Taken from the props of Stories, so `name` and `category` stay required here although Stories
 * does not use them for rendering.
 */
type Frame = Omit<Parameters<typeof Stories>[0], 'children'>;

/**
 * Takes the frame first and returns the decorator, so a story file can configure it once.
 */
export const framed =
  (frame: Frame): Decorator =>
  // eslint-disable-next-line react/display-name -- a wrapper function, not a component
  story => <Stories {...frame}>{story}</Stories>;

export const centred: Decorator = story => <View style={styles.centred}>{story}</View>;

interface BrandSectionsProps {
  /**
   * A single element, mounted once per brand; each copy has its own state.
   */
  children: ReactElement;
  /** What stands above each section. */
  heading?: (name: string) => ReactNode;
  gap?: number;
  align?: ViewStyle['alignItems'];
}

/**
 * Rendered inside the section's ThemeProvider, so the heading takes on the brand's theme too. In
 * `brandGrid` the name stands outside the provider and keeps the surrounding theme.
 */
const sectionHeading = (name: string) => (
  <View style={styles.heading}>
    <Text.Heading size="m">{name}</Text.Heading>
  </View>
);

/** The story once in each brand's colours. */
export function BrandSections({
  children,
  heading = sectionHeading,
  gap = 16,
  align = 'center',
}: BrandSectionsProps) {
  return (
    <View style={{ gap }}>
      {brandNames.map(name => (
        <ThemeProvider key={name} theme={Themes[name]}>
          <View style={{ alignItems: align }}>
            {heading(name)}
            {children}
          </View>
        </ThemeProvider>
      ))}
    </View>
  );
}

export const inEachBrand: Decorator = story => <BrandSections>{story}</BrandSections>;

/** Two by two, each under its theme's name. */
export const brandGrid: Decorator = story => (
  <View style={styles.grid}>
    {[brandNames.slice(0, 2), brandNames.slice(2)].map((row, place) => (
      <View key={place} style={styles.gridRow}>
        {row.map(name => (
          <View key={name} style={styles.cell}>
            <Text.Heading size="s">{name}</Text.Heading>
            <ThemeProvider theme={Themes[name]}>{story}</ThemeProvider>
          </View>
        ))}
      </View>
    ))}
  </View>
);

/**
 * Caption first, then the theme's name. The spaces at the end of two captions never reach
 * `setTheme`, which gets the second value.
 */
const barTitles = [
  ['Dizerev ', 'Dizerev'],
  ['Kiro ', 'Kiro'],
  ['Pellini', 'Pellini'],
  ['Dorrels', 'Dorrels'],
] as const;

/** Buttons that make a theme the store's current one. */
export function ThemeBar() {
  const { setTheme } = useCustomTheme();
  return (
    <View style={styles.bar}>
      {barTitles.map(([title, name]) => (
        <Button key={name} title={title} onPress={() => setTheme(name)} />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  centred: { flex: 1, width: '100%', alignItems: 'center', justifyContent: 'center' },
  heading: { marginBottom: 16 },
  grid: { gap: 8 },
  gridRow: { flexDirection: 'row', gap: 8 },
  cell: { flex: 1, gap: 8 },
  bar: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-around' },
});
