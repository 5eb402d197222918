import type { MenuProduct } from '../model';
import type { PictureSites } from '../pictures';
import { extend, listOf, type Steps } from './ingredients';

const NO_PICTURES = { Imagen: '', PreviewImagen: '' };

function picturesOf({ Imagen }: MenuProduct, sites?: PictureSites) {
  if (typeof Imagen !== 'string' || !Imagen || !sites) return NO_PICTURES;
  if (Imagen.startsWith('https://')) return { Imagen, PreviewImagen: Imagen };
  const file = Imagen.toLowerCase();
  return { Imagen: `${sites.Imagen}/${file}`, PreviewImagen: `${sites.PreviewImagen}/${file}` };
}

/** The dishes of the channels, with the addresses of their pictures. Options have their product's. */
export function* prepareProducts(
  products: MenuProduct[],
  brand: string,
  channels: number[],
  sites?: PictureSites,
): Steps<MenuProduct[]> {
  const offered = products.filter(({ Canal }) => channels.includes(Number(Canal)));
  const pictures = new Map<string, PictureSites>();
  for (const product of offered) pictures.set(product.IdProducto, picturesOf(product, sites));

  const prepared: MenuProduct[] = [];
  for (const product of offered) {
    const Calificadores = listOf(product.Calificadores).map(option => {
      const { Imagen, PreviewImagen } = pictures.get(option.IdCalificativo) ?? NO_PICTURES;
      return extend(option, { Imagen, PreviewImagen, LineaNegocio: brand });
    });
    const { Imagen, PreviewImagen } = picturesOf(product, sites);
    prepared.push(extend(product, { Imagen, PreviewImagen, LineaNegocio: brand, Calificadores }));
    yield;
  }
  return prepared;
}
