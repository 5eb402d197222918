/*
 * Checks, table by table, which price a dish or an option shows and which rows open a window.
 * Plain partial records go in, and finished text or a flag comes out, so no rendering is needed.
 */
import { listPrice } from '../components/listPrice';
import type { MenuProduct } from '../model';
import { componentPrice, furtherOptions, hasMoreToTell, optionPrice } from './rules';

// In the last case the dish's own "0.00" counts as no price. The 20.00 is passed over, its type
// being E and not P, and of 9.50 and 12.00 the higher one is listed.
it.each([
  ['its own', { PrecioVigente: '12.50', TipoProducto: 'O' }, '12,50 €'],
  ['none in a brand’s menu', {}, ''],
  ['none where the restaurant has none', { PrecioVigente: 0 as const }, ''],
  [
    'that of its dearest option',
    {
      TipoProducto: 'O',
      PrecioVigente: '0.00',
      productModifiers: {
        a: [{ TipoCalificativo: 'P', PrecioVigente: '9.50' }],
        b: [
          { TipoCalificativo: 'P', PrecioVigente: '12.00' },
          { TipoCalificativo: 'E', PrecioVigente: '20.00' },
        ],
      },
    },
    '12,00 €',
  ],
])('lists a dish with a price: %s', (_, product, price) => {
  expect(listPrice(product as unknown as MenuProduct)).toBe(price);
});

// A component shows its price from 1 upwards, so 0.50 is blank and 1.00 is the lowest to show. An
// option shows anything above 0, with a plus for type E or for a Suplemento of 1.
it.each([
  [{ PrecioVigente: '0.50' }, '', '0,50 €'],
  [{ PrecioVigente: '1.00', TipoCalificativo: 'E' }, '1,00 €', '+1,00 €'],
  [{ PrecioVigente: '2.00', Suplemento: 1 }, '2,00 €', '+2,00 €'],
  [{ PrecioVigente: 0 as const, TipoCalificativo: 'E' }, '', ''],
])('prices %p as a component and as an option', (entry, asComponent, asOption) => {
  expect([componentPrice(entry), optionPrice(entry)]).toEqual([asComponent, asOption]);
});

const further = [{ IdCalificativo: '1', IdGrupo: '1' }];
// The second case has options too, but type E rules a window out before they are looked at.
it.each([
  ['with options', { TipoCalificativo: 'C', Calificadores: further }, false, true],
  ['whose price is decided', { TipoCalificativo: 'E', Calificadores: further }, false, false],
  ['described, with a picture', { Observaciones: { es: 'Casera' } }, true, true],
  ['described, without one', { Observaciones: { es: 'Casera' } }, false, false],
])('opens a component %s', (_, component, hasPicture, opens) => {
  expect(hasMoreToTell(component, hasPicture)).toBe(opens);
});

it('finds the options that are for people in the restaurant', () => {
  const Calificadores = [0, 1, 2, undefined].map(Canal => ({ ...further[0]!, Canal }));
  // Channel 0 passes as naming none in particular and 2 is among the brand's channels; 1 isn't,
  // and undefined is dropped before the channels are compared.
  expect(furtherOptions({ Calificadores }).map(({ Canal }) => Canal)).toEqual([0, 2]);
});
