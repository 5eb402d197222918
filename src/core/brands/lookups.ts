import { type BrandName, BRANDS, BrandTypeIdEnum, EBrandNameUrlId, ThemeIds } from './table';

const names = Object.keys(BRANDS) as BrandName[];
const brandWith = (key: 'lines' | 'menuSites', value?: string) =>
  names.find(name => Object.values<string>(BRANDS[name][key]).includes(value ?? ''));

export type ThemeIdName = keyof typeof ThemeIds;

export const getThemeNameById = (id?: string) =>
  (Object.keys(ThemeIds) as ThemeIdName[]).find(name => ThemeIds[name] === id);

export function getThemeIdByBrand(line?: string) {
  if (line === BrandTypeIdEnum.KIRO_XN) return ThemeIds.Kiro_XN;
  const name = brandWith('lines', line);
  return name && BRANDS[name].themeId;
}

export const getThemeNameByAbbreviation = (line?: string) => brandWith('lines', line) ?? 'Default';

export const getNameByUrlBrand = (word?: string) => brandWith('menuSites', word);

export function getIdByUrlBrand(word?: string) {
  const name = getNameByUrlBrand(word);
  return name && BRANDS[name].themeId;
}

export function getAliasByUrlBrand(word?: string) {
  if (word === EBrandNameUrlId.DORRELS_MAREVAL) return BrandTypeIdEnum.DORRELS_DM;
  const name = getNameByUrlBrand(word);
  return name && BRANDS[name].code;
}

/** Which brand's online menu a web address leads to. A brand's word counts only as a whole label. */
export function getBrandIdByUrlMatch(address: string) {
  const labels = address.toLowerCase().trim().split(/[/.]/);
  // An address that holds both Dorrels words is the Mareval variant's, which comes later.
  const word = Object.values(EBrandNameUrlId).findLast(candidate => labels.includes(candidate));
  return {
    id: getIdByUrlBrand(word),
    name: getNameByUrlBrand(word),
    alias: getAliasByUrlBrand(word),
  };
}
