/*
 * Narrows each section to the dishes whose texts hold the whole keyword, comparing words as
 * wordsOf gives them for both sides. Sections left without dishes stay in the result.
 */
import { wordsOf } from '@/core/text';

import type { MenuModifier, MenuProduct, MenuSection, MenuText } from './model';

/** What the sections hold of the dishes that have every word of the keyword. */
export function searchMenu(sections: MenuSection[], keyword: string): MenuSection[] {
  const wanted = wordsOf(keyword);
  const has = (...texts: (MenuText | undefined)[]) => {
    const words = new Set(wordsOf(texts.map(text => text?.es ?? '').join(' ')));
    // With no words wanted this is true for whatever texts are given.
    return wanted.every(word => words.has(word));
  };
  // Hence the check for a text: a dish without one never shows.
  const hasProduct = ({ DesProducto, Observaciones }: MenuProduct) =>
    !!(DesProducto?.es || Observaciones?.es) && has(DesProducto, Observaciones);
  const hasOption = (option: MenuModifier) => has(option.DesProducto, option.Observaciones);
  // The words must meet in one has() call; name and option don't add up.
  const hasSubProduct = (product: MenuProduct) =>
    has(product.DesProducto, product.DesCorta) ||
    product.Calificadores?.some(({ DesCalificativo, DesGrupo }) =>
      has(DesCalificativo, DesGrupo),
    ) ||
    Object.values(product.productModifiers ?? {})
      .flat()
      .some(hasOption);

  return sections.map(section => ({
    ...section,
    product: section.product.filter(hasProduct),
    subgroups: section.subgroups.filter(hasSubProduct),
  }));
}
