import { urlByBrand } from '@/features/menu';
import { themeNamed, useThemeContext } from '@/theme';

import { useShownStore } from '../store/shown';
import { extractDM } from '../store/slice';

/** Addresses of a product's pictures, at the site of the brand in whose look it stands. */
export function usePictures() {
  const restaurant = useShownStore(({ restaurantGU }) => restaurantGU);
  const brand = themeNamed(useThemeContext().name)?.brandTypeId ?? '';
  const site = urlByBrand(extractDM(restaurant, brand));
  const addressOf = (folder?: string) => (file?: string) => {
    // Lines of a basket have the whole address.
    if (!file || file.includes('://')) return file;
    return folder && `${folder}/${file}`;
  };
  return { inDetail: addressOf(site?.Imagen), inList: addressOf(site?.PreviewImagen) };
}
