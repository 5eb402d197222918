import { parseDocument } from 'htmlparser2';
import { processColor, type TextStyle } from 'react-native';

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

type ParsedNode = ReturnType<typeof parseDocument>['children'][number];

// What these hold is not text for a reader.
const dropped = new Set(
  'script style head title template noscript iframe object embed applet svg math canvas audio video select textarea input button'.split(
    ' ',
  ),
);

/** HTML from a back end as the few things that are drawn of it; nothing else of it is kept. */
export const parseRichText = (html: string): RichNode[] => readAll(parseDocument(html).children);

const readAll = (nodes: ParsedNode[]) => nodes.flatMap(read);

function read(node: ParsedNode): RichNode[] {
  if (node.type === 'text') return [node.data];
  if (node.type !== 'tag' || dropped.has(node.name)) return [];

  const { name, attribs } = node;
  const children = readAll(node.children);
  const element: RichElement = { tag: name, style: readStyle(attribs), children };
  if (name === 'a') element.href = safeAddress(attribs.href, /^(https?:\/\/|mailto:|tel:)/i);
  if (name === 'img') {
    element.src = safeAddress(attribs.src, /^https?:\/\//i);
    element.alt = attribs.alt;
    element.width = positive(attribs.width);
    return element.src ? [element] : [];
  }
  if (name === 'ol') element.start = positive(attribs.start);
  if (name === 'td' || name === 'th') element.colSpan = positive(attribs.colspan);
  return [element];
}

const positive = (text = '') => {
  const number = parseInt(text, 10);
  return number > 0 ? number : undefined;
};

// Browsers skip blanks and control characters in an address, so "java\nscript:" is one too.
function safeAddress(address = '', allowed: RegExp) {
  const plain = address.replace(/[\u0000-\u001f\u007f]/g, '').trim();
  return allowed.test(plain) ? plain : undefined;
}

const alignments = ['left', 'center', 'right', 'justify'] as const;

function readStyle({ style = '', align, color, bgcolor }: Record<string, string>) {
  const rules = new Map(
    style.split(';').map(rule => {
      const [property = '', ...value] = rule.split(':');
      return [property.trim().toLowerCase(), value.join(':').trim().toLowerCase()] as const;
    }),
  );
  const weight = rules.get('font-weight');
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
  const set = Object.entries(read).filter(([, value]) => value !== undefined);
  return set.length ? (Object.fromEntries(set) as TextStyle) : undefined;
}

const knownColor = (color?: string) =>
  color && processColor(color) != null ? color.trim() : undefined;
