interface Canvas {
  width: number;
  height: number;
  /** The size of the artwork's own units, where it differs. */
  viewBox?: [width: number, height: number];
}

export const svgText = (
  { width, height, viewBox = [width, height] }: Canvas,
  ...content: string[]
) =>
  `<svg width="${width}" height="${height}" viewBox="0 0 ${viewBox.join(' ')}" fill="none" xmlns="http://www.w3.org/2000/svg">${content.join('')}</svg>`;

export const path = (attributes: string, ...outlines: string[]) =>
  `<path d="${outlines.join('')}" ${attributes}/>`;

export const filled = (color: string, ...outlines: string[]) =>
  path(`fill="${color}"`, ...outlines);

/** Where outlines overlap, the shared part stays empty. */
export const filledEvenOdd = (color: string, ...outlines: string[]) =>
  path(`fill="${color}" fill-rule="evenodd" clip-rule="evenodd"`, ...outlines);
