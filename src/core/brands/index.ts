export {
  getAliasByUrlBrand,
  getBrandIdByUrlMatch,
  getIdByUrlBrand,
  getNameByUrlBrand,
  getThemeIdByBrand,
  getThemeNameByAbbreviation,
  getThemeNameById,
  type ThemeIdName,
} from './lookups';
export {
  BrandId,
  BrandIdName,
  type BrandName,
  BRANDS,
  BrandTypeIdEnum,
  EBrandNameUrlId,
  ThemeIds,
} from './table';
