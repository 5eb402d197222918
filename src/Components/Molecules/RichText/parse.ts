/*
 * Reduces HTML to a small tree of tags, texts and a few checked attributes. The recursive read
 * returns an array for each node, so that flatMap can drop a node without leaving a gap. Addresses
 * go through safeAddress and inline styles through readStyle; attributes that are not copied by
 * name, such as event handlers, do not reach the tree.
 */
import { processColor, type TextStyle } from 'react-native';

import { isOpenable } from '@/core/navigation';
import { type HtmlNode, parseHtml } from '@/platform/html';

export interface RichElement {
  tag: string;
  style?: TextStyle;
  /** Of a link: an address that may be opened. */
  href?: string;
  /** Of a picture. */
  src?: string;
  alt?: string;
  width?: number;
  /** Of an ordered list: its first number. */
  start?: number;
  colSpan?: number;
  children: RichNode[];
}
export type RichNode = string | RichElement;

// What these hold is not text for a reader.
const dropped = new Set(
  'script style head title template noscript iframe object embed applet svg math canvas audio video select textarea input button'.split(
    ' ',
  ),
);

/** HTML from a back end as the few things that are drawn of it; nothing else of it is kept. */
export const parseRichText = (html: string): RichNode[] => parseHtml(html).flatMap(read);

function read(node: HtmlNode): RichNode[] {
  if (typeof node === 'string') return [node];
  const { tag, attributes } = node;
  // Returning before the children are read drops the whole subtree, its text included.
  if (dropped.has(tag)) return [];

  const children = node.children.flatMap(read);
  const element: RichElement = { tag, style: readStyle(attributes), children };
  if (tag === 'a') element.href = safeAddress(attributes.href, isOpenable);
  if (tag === 'img') {
    element.src = safeAddress(attributes.src, isOfWeb);
    element.alt = attributes.alt;
    element.width = positive(attributes.width);
    // A picture whose address is refused goes altogether, along with its alt text.
    return element.src ? [element] : [];
  }
  if (tag === 'ol') element.start = positive(attributes.start);
  if (tag === 'td' || tag === 'th') element.colSpan = positive(attributes.colspan);
  return [element];
}

/**
 * parseInt reads the leading digits, so "120px" gives 120. Zero, negative, missing and unreadable
 * values give undefined, which leaves the default to the drawing code, as in colSpan ?? 1.
 */
const positive = (text = '') => {
  const number = parseInt(text, 10);
  return number > 0 ? number : undefined;
};

const isOfWeb = (address: string) => /^https?:\/\//i.test(address);

// Browsers skip blanks and control characters in an address, so "java\nscript:" is one too.
function safeAddress(address = '', isSafe: (address: string) => boolean) {
  // The test runs on the stripped text and that same text is returned, so the address that is
  // opened is the one that was tested.
  const plain = address.replace(/[\u0000-\u001f\u007f]/g, '').trim();
  return isSafe(plain) ? plain : undefined;
}

const alignments = ['left', 'center', 'right', 'justify'] as const;

function readStyle({ style = '', align, color, bgcolor }: Record<string, string>) {
  const rules = new Map(
    style.split(';').map(rule => {
      const [property = '', ...value] = rule.split(':');
      // A value may hold colons itself, so all after the first is joined again. When a property is
      // repeated, the Map keeps the last one, as CSS does.
      return [property.trim().toLowerCase(), value.join(':').trim().toLowerCase()] as const;
    }),
  );
  const weight = rules.get('font-weight');
  // The inline style goes before the older attribute. If it names an alignment that is not in the
  // list, the result is none; align is not tried instead.
  const wantedAlignment = rules.get('text-align') ?? align?.toLowerCase();
  const line = rules.get('text-decoration') ?? rules.get('text-decoration-line');

  const read: TextStyle = {
    color: knownColor(rules.get('color') ?? color),
    backgroundColor: knownColor(rules.get('background-color') ?? bgcolor),
    textAlign: alignments.find(one => one === wantedAlignment),
    fontWeight: weight && (weight === 'bold' || Number(weight) >= 600) ? 'bold' : undefined,
    fontStyle: rules.get('font-style') === 'italic' ? 'italic' : undefined,
    textDecorationLine: line?.includes('underline')
      ? 'underline'
      : line?.includes('line-through')
        ? 'line-through'
        : undefined,
  };
  // An undefined entry would still overwrite an inherited value when the styles are spread over
  // each other, so only those that are set remain.
  const set = Object.entries(read).filter(([, value]) => value !== undefined);
  return set.length ? (Object.fromEntries(set) as TextStyle) : undefined;
}

/**
 * Compared with null and not by truth, since a colour may be processed to the number 0, as
 * "transparent" is.
 */
const knownColor = (color?: string) =>
  color && processColor(color) != null ? color.trim() : undefined;
