export const EMPTY_DRAWING = '<svg></svg>';

const ACTIVE_ELEMENTS = ['script', 'foreignobject'];
const isActive = (name: string, value: string) =>
  name.toLowerCase().startsWith('on') || /^\s*javascript:/i.test(value);

/** The vector drawing in a text from outside, without anything that could run. */
export async function drawingFrom(text: string): Promise<string> {
  const { DomUtils, parseDocument } = await import('htmlparser2');
  const { children } = parseDocument(text, { xmlMode: true });
  const root = DomUtils.findOne(() => true, children, false);
  if (!root || root.name !== 'svg') return EMPTY_DRAWING;

  for (const element of DomUtils.getElementsByTagName('*', root)) {
    if (ACTIVE_ELEMENTS.includes(element.name.toLowerCase())) DomUtils.removeElement(element);
    element.attribs = Object.fromEntries(
      Object.entries(element.attribs).filter(([name, value]) => !isActive(name, value)),
    );
  }
  return DomUtils.getOuterHTML(root, { xmlMode: true });
}

/** Gives the colour to the plain fills. Other spellings are an artist's way of keeping a colour. */
export const recolour = (drawing: string, color: string) =>
  drawing.replace(/fill="#[0-9a-f]{6}"/g, `fill="${color}"`);
