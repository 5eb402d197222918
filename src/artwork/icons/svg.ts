/** An SVG document whose root paints nothing by itself: each part says where its colour comes from. */
export const picture = (width: number, height: number, ...parts: string[]) =>
  `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}" viewBox="0 0 ${width} ${height}" fill="none">${parts.join('')}</svg>`;

export const icon = (...parts: string[]) => picture(24, 24, ...parts);

export const line = (d: string, width = 2) =>
  `<path d="${d}" fill="none" stroke="currentColor" stroke-width="${width}" stroke-linecap="round" stroke-linejoin="round"/>`;

/** Outlines inside other outlines cut holes. */
export const solid = (d: string) =>
  `<path d="${d}" fill="currentColor" stroke="none" fill-rule="evenodd" clip-rule="evenodd"/>`;

/** A solid part whose corners are as round as the ends of the lines. */
export const block = (d: string, width = 2) =>
  `<path d="${d}" fill="currentColor" stroke="currentColor" stroke-width="${width}" stroke-linejoin="round" stroke-linecap="round"/>`;
