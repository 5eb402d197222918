/*
 * Parses HTML into plain texts and elements, with `read` calling itself for the children of each
 * element.
 */
import { parseDocument } from 'htmlparser2';

import type { HtmlNode } from './types';

export type { HtmlNode } from './types';

export const parseHtml = (html: string): HtmlNode[] => parseDocument(html).children.flatMap(read);

type ParsedNode = ReturnType<typeof parseDocument>['children'][number];

function read(node: ParsedNode): HtmlNode[] {
  if (node.type === 'text') return [node.data];
  // Comments and the doctype carry no attributes; the empty list makes `flatMap` drop them.
  if (!('attribs' in node)) return [];
  return [{ tag: node.name, attributes: node.attribs, children: node.children.flatMap(read) }];
}
