import { useMemo } from 'react';
import { Platform } from 'react-native';
import { type JsxAST, parse, SvgAst, type SvgProps } from 'react-native-svg';

import { useUniqueIds } from '@/artwork/uniqueIds';

interface SvgDrawingProps extends SvgProps {
  /** The drawing as SVG text. */
  xml: string;
}

/** Draws SVG text; drawings without ids are read once, however often they are mounted. */
export function SvgDrawing({ xml, style, accessibilityLabel, ...rest }: SvgDrawingProps) {
  const ownXml = useUniqueIds(xml);
  const ast = useMemo(() => (ownXml === xml ? shared(xml) : read(ownXml)), [xml, ownXml]);
  const meaning = accessibilityLabel ? described(accessibilityLabel) : silent;
  return <SvgAst ast={ast} override={{ ...rest, ...meaning, style: [unshrinking, style] }} />;
}

const isWeb = Platform.OS === 'web';

/** A picture that a screen reader tells. */
export const described = (label: string) =>
  isWeb
    ? { role: 'img' as const, 'aria-label': label }
    : { accessible: true, accessibilityRole: 'image' as const, accessibilityLabel: label };

// Phones pass over drawings by themselves.
const silent = isWeb ? { 'aria-hidden': true } : undefined;

const unshrinking = { flexShrink: 0 };

function read(xml: string): JsxAST | null {
  try {
    return parse(xml);
  } catch {
    return null;
  }
}

const drawings = new Map<string, JsxAST | null>();
function shared(xml: string) {
  const known = drawings.get(xml);
  if (known !== undefined) return known;
  const ast = read(xml);
  drawings.set(xml, ast);
  return ast;
}
