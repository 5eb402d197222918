import { useMemo } from 'react';
import { Platform } from 'react-native';
import { type JsxAST, parse, SvgAst, type SvgProps } from 'react-native-svg';

import { useUniqueIds } from '../uniqueIds';

/** `top` means nothing to a drawing; it only reaches the root, as any other property does. */
export type DrawingProps = SvgProps & { top?: number | null };

const unshrinking = { flexShrink: 0 };

/** A component that draws SVG text. Whatever its caller passes wins over the drawing's own root. */
export const svgDrawing = (xml: string, label?: string) => {
  const named = label && {
    // A browser's svg element takes no such attribute.
    accessible: Platform.OS === 'web' ? undefined : true,
    accessibilityRole: 'image' as const,
    accessibilityLabel: label,
  };

  // One without ids is read once, however often it is mounted.
  let shared: JsxAST | null | undefined;
  const read = (text: string) => (text === xml ? (shared ??= parse(text)) : parse(text));

  return function Drawing(props: DrawingProps) {
    const ownXml = useUniqueIds(xml);
    const ast = useMemo(() => read(ownXml), [ownXml]);
    return (
      <SvgAst ast={ast} override={{ ...named, ...props, style: [unshrinking, props.style] }} />
    );
  };
};
