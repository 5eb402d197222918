import { Asset } from 'expo-asset';

import { type MenuStripProduct, type Neighbours } from '@/Components/neighbours';
import { showAlert } from '@/platform/alert';

const addressOf = (picture: number) => Asset.fromModule(picture).uri;

/** Addresses of pictures to fill stories with. */
export const pictures = {
  texture: addressOf(require('./pictures/texture.jpg')),
  flyer: addressOf(require('./pictures/flyer.jpg')),
  halftone: addressOf(require('./pictures/halftone.jpg')),
  banner: addressOf(require('./pictures/banner.jpg')),
  dish: addressOf(require('./pictures/dish.jpg')),
};

export const cardAlert = () =>
  showAlert({ title: 'Pressed', message: 'The card was pressed!', buttons: [{ text: 'OK' }] });

const dishes: [name: string, price: string, description: string][] = [
  ['Hamburguesa de la casa', '12.90', 'Ternera, queso cheddar, cebolla caramelizada y pepinillo.'],
  ['Croquetas caseras', '8.50', 'De jamón ibérico, ocho unidades.'],
  ['Ensalada de burrata con tomates de temporada y pesto', '11.25', 'Con albahaca fresca.'],
  ['Pan de ajo', '0.00', 'Recién horneado.'],
  [
    'Tarta de queso',
    '6.75',
    'Al horno, con mermelada de frutos rojos. Lleva gluten, leche y huevo; puede contener trazas de frutos secos y de soja.',
  ],
];

/**
 * Ids start at 1. Dishes at odd places, the second and fourth, get no picture, so both looks
 * appear in one strip.
 */
const menu: MenuStripProduct[] = dishes.map(([es, PrecioVigente, description], place) => ({
  IdProducto: place + 1,
  PreviewImagen: place % 2 ? undefined : pictures.dish,
  PrecioVigente,
  DesProducto: { es },
  Observaciones: { es: description },
}));

const nothing = () => undefined;

/** The catalogue loads no menu, so its menu strip gets this one. */
export const useSampleMenu: Neighbours['useMenuFiltersNew'] = () => sampleMenu;
/**
 * Made outside the hook so that its identity is stable across renders. The hook above may name it
 * early, as it reads it only when called.
 */
const sampleMenu = {
  isLoading: false,
  hasError: false,
  // No categories and handlers that do nothing: `localData` stays the full menu whatever is
  // pressed.
  categories: () => [],
  localData: menu,
  setCategoryId: nothing,
  clearCategoryId: nothing,
  clearFilterByQuery: nothing,
};

export const useSampleCode: Neighbours['useQR'] = () => sampleCode;
const sampleCode = {
  generatePartnerQR: nothing,
  isLoadingPartnerQR: false,
  QRPartner: { chain: 'VELARI-1001' },
};
