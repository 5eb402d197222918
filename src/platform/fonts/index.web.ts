import type { loadFont as load } from '.';

/** Only named: a browser fetches a font when a text first needs it, and changes the text then. */
export const loadFont: typeof load = async (family, file) => {
  document.fonts.add(new FontFace(family, `url(${file})`, { display: 'swap' }));
};
