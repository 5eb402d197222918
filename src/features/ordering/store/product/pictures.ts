import { useAppSelector } from '@/core/store';
import { urlByBrand } from '@/features/menu';
import { getTheme } from '@/theme';

import { useShownStore } from '../shown';
import { extractDM } from '../slice';

/** Addresses of a product's pictures. `line` names the brand of a past order. */
export function usePictures(line?: string) {
  const restaurant = useShownStore(({ restaurantGU }) => restaurantGU);
  const brand = useAppSelector(getTheme)?.brandTypeId ?? '';
  const site = urlByBrand(extractDM(restaurant, line ?? brand));
  const addressOf = (folder?: string) => (file?: string) => {
    // Lines of a basket have the whole address.
    if (!file || file.includes('://')) return file;
    return folder && `${folder}/${file}`;
  };
  return { inDetail: addressOf(site?.Imagen), inList: addressOf(site?.PreviewImagen) };
}
