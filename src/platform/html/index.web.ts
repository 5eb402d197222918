import type { HtmlNode } from './types';

export type { HtmlNode } from './types';

/** Read by the browser itself. What stands in a template runs nothing and loads nothing. */
export function parseHtml(html: string): HtmlNode[] {
  const template = document.createElement('template');
  template.innerHTML = html;
  return [...template.content.childNodes].flatMap(read);
}

function read(node: ChildNode): HtmlNode[] {
  if (node instanceof Text) return [node.data];
  if (!(node instanceof Element)) return [];
  return [
    {
      tag: node.localName,
      attributes: Object.fromEntries([...node.attributes].map(({ name, value }) => [name, value])),
      children: [...node.childNodes].flatMap(read),
    },
  ];
}
