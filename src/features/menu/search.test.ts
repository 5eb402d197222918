/*
 * Runs searchMenu over a single section and counts the dishes that are left: one when the keyword
 * should match, none otherwise. The first table puts the dish among the products, the second among
 * the sub-products, because the two lists are searched by different texts.
 */
import type { MenuProduct } from './model';
import { searchMenu } from './search';

const dish = (name: string, more: Partial<MenuProduct> = {}): MenuProduct => ({
  IdProducto: name,
  DesProducto: { es: name },
  ...more,
});

// Words must match whole: PAN finds "pan," in a description but not Panecillo. The word "las"
// finds Sopa because nothing of it remains to be looked for, yet a dish without texts stays out.
it.each<[string, MenuProduct, boolean]>([
  ['hamburguesas con queso', dish('Hamburguesa de queso'), true],
  ['hamburguesas con queso', dish('Hamburguesa'), false],
  ['JALAPENOS', dish('Jalapeños, picantes'), true],
  ['PAN', dish('Tosta', { Observaciones: { es: 'Con pan, tomate' } }), true],
  ['PAN', dish('Panecillo'), false],
  ['las', dish('Sopa'), true],
  ['las', dish('', { Observaciones: undefined }), false],
  [' sopa  fría ', dish('Sopa fría'), true],
])('searching "%s" in a dish', (keyword, product, isFound) => {
  const [section] = searchMenu(
    [{ id: '1', name: 'A', product: [product], subgroups: [] }],
    keyword,
  );
  // A missing section would fail here even when no dish is expected.
  expect(section?.product).toHaveLength(isFound ? 1 : 0);
});

it.each<[string, Partial<MenuProduct>, boolean]>([
  ['short name', { DesCorta: { es: 'Limón' } }, true],
  ['description', { Observaciones: { es: 'Limón' } }, false],
  [
    'options',
    { Calificadores: [{ IdCalificativo: '1', IdGrupo: 'g', DesCalificativo: { es: 'Limón' } }] },
    true,
  ],
  [
    'dishes of its options',
    {
      productModifiers: {
        g: [{ IdCalificativo: '1', IdGrupo: 'g', Observaciones: { es: 'Con limón' } }],
      },
    },
    true,
  ],
])('a sub-product is found by its %s: %s', (_where, texts, isFound) => {
  const [section] = searchMenu(
    [{ id: '1', name: 'A', product: [], subgroups: [dish('Refresco', texts)] }],
    'limon',
  );
  expect(section?.subgroups).toHaveLength(isFound ? 1 : 0);
});
