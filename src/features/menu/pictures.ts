/*
 * Turns a business line's code into the base addresses of its pictures. The code gives a theme
 * name, which SITES maps to the config key that holds the site.
 */
import { BrandTypeIdEnum, getThemeNameByAbbreviation } from '@/core/brands';
import { config, type ConfigKey } from '@/core/config';

const SITES: Partial<Record<string, ConfigKey>> = {
  Dorrels: 'MENU_SITE_DORRELS',
  Dizerev: 'MENU_SITE_DIZEREV',
  Pellini: 'MENU_SITE_PELLINI',
  Kiro: 'MENU_SITE_KIRO',
};

export interface PictureSites {
  /** Of details. */
  Imagen: string;
  /** Of lists. */
  PreviewImagen: string;
}

/** Where a business line's pictures of dishes lie. */
export function urlByBrand(line: string): PictureSites | undefined {
  const key =
    line === BrandTypeIdEnum.DORRELS_DM
      ? 'MENU_SITE_MAREVAL'
      : SITES[getThemeNameByAbbreviation(line)];
  // Themes that SITES doesn't list get undefined, so callers need a fallback.
  if (!key) return undefined;
  const site = config(key);
  return { Imagen: `${site}/productos/detalle`, PreviewImagen: `${site}/productos` };
}
