/*
 * Pins the order of the brand tables and the lookups that go from business lines, theme ids and
 * menu addresses to a brand.
 */
import {
  BrandId,
  BrandTypeIdEnum,
  EBrandNameUrlId,
  getBrandIdByUrlMatch,
  getThemeIdByBrand,
  getThemeNameByAbbreviation,
  getThemeNameById,
  ThemeIds,
} from '.';

it('lists the business lines and menu words in the order that readers rely on', () => {
  expect(Object.values(BrandTypeIdEnum).join()).toBe('DS,DM,DQ,QT,PL,PC,PQ,KR,KC,KF,KQ,KS,XN,XK');
  // 'cartamareval' must come after 'dorrelssandera', because the address lookup takes the last
  // word that matches.
  expect(Object.values(EBrandNameUrlId)).toEqual([
    'dorrelssandera',
    'cartamareval',
    'zeltquentas',
    'pellini',
    'kiro',
  ]);
  expect(Object.keys(ThemeIds)).toEqual(['Dorrels', 'Kiro', 'Kiro_XN', 'Pellini', 'Dizerev']);
  expect(BrandId[6]).toBe('Dorrels');
});

// XN has a theme id of its own, '20', but still belongs to the theme Kiro. An unknown line has no
// id and falls back to 'Default'.
it.each([
  ['DM', '66', 'Dorrels'],
  ['QT', '60', 'Dizerev'],
  ['PC', '70', 'Pellini'],
  ['XK', '10', 'Kiro'],
  ['XN', '20', 'Kiro'],
  ['ZZ', undefined, 'Default'],
  [undefined, undefined, 'Default'],
])('business line %s has theme id %s and theme %s', (line, id, name) => {
  expect(getThemeIdByBrand(line)).toBe(id);
  expect(getThemeNameByAbbreviation(line)).toBe(name);
});

it.each([
  ['10', 'Kiro'],
  ['20', 'Kiro_XN'],
  ['8', undefined],
])('theme id %s is %s', (id, name) => expect(getThemeNameById(id)).toBe(name));

// Case and outer spaces do not matter. The second address holds both Dorrels words and gets the
// variant's alias DM, while 'kiro-fans' is one label and so does not match 'kiro'.
it.each([
  [' https://carta.KIRO.es/?restaurant=12 ', { id: '10', name: 'Kiro', alias: 'KR' }],
  ['https://cartamareval.dorrelssandera.es/x', { id: '66', name: 'Dorrels', alias: 'DM' }],
  ['https://carta.dorrelssandera.es', { id: '66', name: 'Dorrels', alias: 'DS' }],
  ['https://kiro-fans.es', { id: undefined, name: undefined, alias: undefined }],
])('menu address %s', (address, brand) => expect(getBrandIdByUrlMatch(address)).toEqual(brand));
