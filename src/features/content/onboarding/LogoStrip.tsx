import { memo } from 'react';
import { StyleSheet, View } from 'react-native';

import { svg } from '@/artwork/logos';
import { zeltQuenta } from '@/artwork/logos/lettering';
import { filled, svgText } from '@/artwork/logos/svgText';
import { SvgDrawing } from '@/Components/Atoms/Svg';
import { Spacer } from '@/theme';

const quenta = svgText({ width: 348, height: 61 }, filled('white', ...zeltQuenta));

/** Width and height of each mark in its own units, so that rows can be set by height alone. */
const marks = {
  kiro: { xml: svg.kiro, ratio: 214 / 28 },
  dorrels: { xml: svg.dorrels, ratio: 400 / 114 },
  pellini: { xml: svg.npellini, ratio: 340 / 124 },
  quenta: { xml: quenta, ratio: 348 / 61 },
};

type Row = [mark: keyof typeof marks, share: number][];

/** Rows of marks, each as wide as its share of the strip. The first brand is the one that people know. */
const strips = {
  kiro: {
    aspectRatio: 2.5,
    rows: [
      [
        ['kiro', 0.44],
        ['quenta', 0.4],
      ],
      [
        ['pellini', 0.3],
        ['dorrels', 0.4],
      ],
    ] as Row[],
  },
  'actualizacion-kiro': {
    aspectRatio: 2.5,
    rows: [
      [
        ['kiro', 0.3],
        ['pellini', 0.22],
        ['quenta', 0.28],
      ],
      [['dorrels', 0.52]],
    ] as Row[],
  },
  dorrels: {
    aspectRatio: 1.875,
    rows: [
      [['dorrels', 0.7]],
      [
        ['kiro', 0.32],
        ['pellini', 0.24],
        ['quenta', 0.3],
      ],
    ] as Row[],
  },
};

export type LogoStripName = keyof typeof strips;

/** The brands' names in a strip of a fixed shape, as large as its place allows. */
export const LogoStrip = memo(function LogoStrip({ name }: { name: LogoStripName }) {
  const { aspectRatio, rows } = strips[name];
  return (
    <View style={[styles.strip, { aspectRatio }]}>
      {rows.map((row, i) => (
        <View key={i} style={styles.row}>
          {row.map(([mark, share]) => (
            <View key={mark} style={{ width: `${share * 100}%`, aspectRatio: marks[mark].ratio }}>
              <SvgDrawing xml={marks[mark].xml} width="100%" height="100%" />
            </View>
          ))}
        </View>
      ))}
    </View>
  );
});

const styles = StyleSheet.create({
  strip: { maxWidth: '100%', maxHeight: '100%', justifyContent: 'space-evenly' },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-evenly',
    gap: Spacer.spacer12,
  },
});
