import { useId, useMemo } from 'react';
import { type JsxAST, parse, SvgAst, type SvgProps } from 'react-native-svg';

interface SvgDrawingProps extends SvgProps {
  /** The drawing as SVG text. */
  xml: string;
}

/**
 * Draws SVG text. Gradients, masks and clips are found by id, and ids count for the whole page,
 * so each mounted drawing gets its own.
 */
export function SvgDrawing({ xml, style, accessibilityLabel, ...rest }: SvgDrawingProps) {
  const mounted = useId();
  const ast = useMemo(
    () => (hasIds(xml) ? read(withOwnIds(xml, mounted.replace(/\W/g, ''))) : shared(xml)),
    [xml, mounted],
  );
  const label = accessibilityLabel
    ? { accessible: true, accessibilityRole: 'image' as const, accessibilityLabel }
    : undefined;
  return <SvgAst ast={ast} override={{ ...rest, ...label, style: [unshrinking, style] }} />;
}

const unshrinking = { flexShrink: 0 };

const hasIds = (xml: string) => /\sid=["']/.test(xml);

export const withOwnIds = (xml: string, prefix: string) =>
  xml.replace(/(\sid=["']|url\(["']?#|href=["']#)/g, `$1${prefix}-`);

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
