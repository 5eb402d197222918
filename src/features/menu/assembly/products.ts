/*
 * Prepares the raw dishes for the rest of the assembly: those of other channels are dropped, and
 * the others are copied with picture addresses, the brand and a list of options. The options are
 * prepared later, on demand, and take their pictures from these prepared dishes.
 */
import type { MenuProduct, MenuQualifier } from '../model';
import type { PictureSites } from '../pictures';
import { extend, type Steps } from './ingredients';

const NO_PICTURES = { Imagen: '', PreviewImagen: '' };

function picturesOf({ Imagen }: MenuProduct, sites?: PictureSites) {
  if (!Imagen || !sites) return NO_PICTURES;
  if (Imagen.startsWith('https://')) return { Imagen, PreviewImagen: Imagen };
  // File names are put in lower case and appended to both sites, so "Pan.JPG" is asked for as
  // "pan.jpg". A full https address is kept as it is and serves for both sizes.
  const file = Imagen.toLowerCase();
  return { Imagen: `${sites.Imagen}/${file}`, PreviewImagen: `${sites.PreviewImagen}/${file}` };
}

/** The dishes of the channels, with the addresses of their pictures. */
export function* prepareProducts(
  products: MenuProduct[],
  brand: string,
  channels: number[],
  sites?: PictureSites,
): Steps<MenuProduct[]> {
  const prepared: MenuProduct[] = [];
  for (const product of products) {
    if (!channels.includes(Number(product.Canal))) continue;
    const { Imagen, PreviewImagen } = picturesOf(product, sites);
    // From here on a prepared dish has a list, if only an empty one.
    const Calificadores = product.Calificadores ?? [];
    prepared.push(extend(product, { Imagen, PreviewImagen, LineaNegocio: brand, Calificadores }));
    yield;
  }
  return prepared;
}

/** A dish's options in the channels, with the pictures of their own dishes. */
export const optionsIn =
  (products: Map<string, MenuProduct>, brand: string, channels: number[]) =>
  (product?: MenuProduct): MenuQualifier[] =>
    (product?.Calificadores ?? [])
      .filter(({ Canal }) => !Canal || channels.includes(Number(Canal)))
      .map(option => {
        // An option whose dish isn't in the map gets empty picture fields.
        const { Imagen = '', PreviewImagen = '' } = products.get(option.IdCalificativo) ?? {};
        return extend(option, { Imagen, PreviewImagen, LineaNegocio: brand });
      });
