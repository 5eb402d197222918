import { type RichNode } from './parse';

const SPACES = /[ \t\r\n\f]+/g;

/**
 * The blanks of a stretch of text as a browser shows them: runs count as one, and none begins
 * a line. Line breaks become part of the text; one at the very end ends no further line.
 */
export function layOut(nodes: RichNode[]): RichNode[] {
  let isLineStart = true;
  let pendingBreaks = 0;

  const walk = (node: RichNode): RichNode[] => {
    if (typeof node !== 'string') {
      if (node.tag !== 'br') return [{ ...node, children: node.children.flatMap(walk) }];
      pendingBreaks += 1;
      isLineStart = true;
      return [];
    }
    const text = node.replace(SPACES, ' ').replace(isLineStart ? /^ / : '', '');
    if (!text) return [];
    const breaks = '\n'.repeat(pendingBreaks);
    pendingBreaks = 0;
    isLineStart = text.endsWith(' ');
    return [breaks + text];
  };

  const laidOut = nodes.flatMap(walk);
  return pendingBreaks > 1 || !laidOut.some(hasText)
    ? [...laidOut, '\n'.repeat(Math.max(0, pendingBreaks - 1)) + '\u00a0']
    : laidOut;
}

const hasText = (node: RichNode): boolean =>
  typeof node === 'string' ? !!node : node.children.some(hasText);

/** Only blanks, as between two paragraphs of the source. */
export const isBlank = (nodes: RichNode[]): boolean =>
  nodes.every(node =>
    typeof node === 'string'
      ? !node.replace(SPACES, '')
      : node.tag !== 'br' && isBlank(node.children),
  );
