/*
 * Turns parsed rich-text nodes into native views by recursion. Blocks splits siblings into block
 * elements and stretches of inline nodes, Block draws one element and hands its children back to
 * Blocks, and List draws its items through Block again. Text styles travel down as a plain object,
 * each level laying its own over what it was given, because a View passes no text style on to the
 * texts inside it. Box styles stay with the element that they belong to.
 */
import { StyleSheet, type TextStyle, View } from 'react-native';

import { Text } from '@/Components/Atoms/Text';
import { Colors } from '@/theme';

import { isBlank, layOut } from './inline';
import { InlineRuns } from './InlineRuns';
import { type RichElement, type RichNode } from './parse';
import { Picture } from './Picture';
import { useTagStyle } from './tagsStyles';

const { neutral } = Colors.general;

const blockTags = new Set(
  'html body address article aside blockquote center dd div dl dt figcaption figure footer h1 h2 h3 h4 h5 h6 header hr img li main nav ol p pre section table tbody td tfoot th thead tr ul'.split(
    ' ',
  ),
);

/**
 * An inline tag counts as a block as soon as something inside it does, so a span around a div
 * becomes a box, as a View cannot simply flow within a line of text.
 */
const isBlock = (node: RichNode): node is RichElement =>
  typeof node !== 'string' && (blockTags.has(node.tag) || node.children.some(isBlock));

/** Each block as a box, each stretch of text between blocks as one text. */
export function Blocks({ nodes, text }: { nodes: RichNode[]; text: TextStyle }) {
  const parts: (RichElement | RichNode[])[] = [];
  for (const node of nodes) {
    // Inline neighbours gather in one array, blocks stand alone: "a", b, p, "c" becomes [["a", b],
    // p, ["c"]]. Being an array is what later tells a stretch of text from a block.
    const last = parts.at(-1);
    if (isBlock(node)) parts.push(node);
    else if (Array.isArray(last)) last.push(node);
    else parts.push([node]);
  }
  // Blank stretches go before the index is taken, so the source's line end after a final paragraph
  // does not stop that paragraph from counting as last.
  return parts
    .filter(part => !Array.isArray(part) || !isBlank(part))
    .map((part, i, all) =>
      Array.isArray(part) ? (
        <Text.Body key={i} style={text}>
          <InlineRuns nodes={layOut(part)} />
        </Text.Body>
      ) : (
        <Block key={i} element={part} text={text} isLast={i === all.length - 1} />
      ),
    );
}

interface BlockProps {
  element: RichElement;
  text: TextStyle;
  isLast: boolean;
}

function Block({ element, text, isLast }: BlockProps) {
  const { tag, children } = element;
  const { box, text: own } = useTagStyle(element, isLast);
  const inner = { ...text, ...own };

  if (tag === 'img') return <Picture element={element} style={box} />;
  if (tag === 'hr') return <View style={[styles.rule, box]} />;
  if (tag === 'ul' || tag === 'ol') {
    return <List element={element} box={box} text={inner} />;
  }
  const isHeading = /^h[1-6]$/.test(tag);
  return (
    <View
      accessibilityRole={isHeading ? 'header' : undefined}
      accessible={isHeading || undefined}
      aria-level={isHeading ? Number(tag[1]) : undefined}
      style={[
        tag === 'tr' && styles.row,
        (tag === 'td' || tag === 'th') && [styles.cell, { flex: element.colSpan ?? 1 }],
        box,
      ]}
    >
      <Blocks nodes={children} text={inner} />
    </View>
  );
}

function List({ element, box, text }: Omit<BlockProps, 'isLast'> & { box: TextStyle }) {
  // The padding moves from the box to the marks, so it must not stay in the outer style as well. A
  // padding of 20 gives a column at least 20 wide; none, or one such as "5%" that is no number,
  // gives 16.
  const { paddingLeft, ...outer } = box;
  // The marks stand in the list's left padding, as in a browser, but never cut off.
  const mark = { minWidth: Math.max(Number(paddingLeft) || 0, 16) };
  // The numbers come from the index in this filtered list, so blanks between the items do not
  // count: start 3 with two items gives "3." and "4.".
  const items = element.children.filter(
    (node): node is RichElement => typeof node !== 'string' && node.tag === 'li',
  );
  return (
    <View role="list" style={outer}>
      {items.map((item, i) => (
        <View key={i} role="listitem" style={styles.item}>
          <Text.Body style={[text, styles.mark, mark]}>
            {element.tag === 'ol' ? `${(element.start ?? 1) + i}.` : '•'}
          </Text.Body>
          <View style={styles.itemContent}>
            <Block element={item} text={text} isLast={i === items.length - 1} />
          </View>
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderColor: neutral[400],
  },
  cell: { paddingVertical: 8, paddingRight: 8 },
  rule: { height: 1, marginVertical: 12, backgroundColor: neutral[300] },
  item: { flexDirection: 'row' },
  mark: { textAlign: 'left', paddingRight: 4 },
  itemContent: { flex: 1 },
});
