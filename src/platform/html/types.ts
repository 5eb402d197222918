/** A text, or an element with its names in lower case. */
export type HtmlNode = string | HtmlElement;

interface HtmlElement {
  tag: string;
  attributes: Record<string, string>;
  children: HtmlNode[];
}
