/*
 * Fits a restaurant's record to the card: a title, a picture and the opening state. The title is
 * its name or, when that is empty, the brand followed by DesTienda.
 */
import { useFirstImage } from '@/Components/Molecules/useImage';
import { useAvailability } from '@/core/openingHours';
import { useThemeContext } from '@/theme';

import { CartaCardRestaurant } from '../components/CartaCardRestaurant';
import type { MenuUnit } from '../model';

/** Marks the pictures that suit the card. */
const CARD_PICTURE = '4';

/** The restaurant that the menu is for, and whether it is open. */
export function RestaurantCard({ restaurant }: { restaurant: MenuUnit }) {
  const theme = useThemeContext();
  const { nombre, marcaPos, DesTienda = '', imagenes = [], horarioSf } = restaurant;
  // Only the first two suitable pictures are tried; with none, both addresses are undefined and
  // the card gets no image unless the hook reports one.
  const [first, second] = imagenes.filter(({ idTipoImagen }) => idTipoImagen === CARD_PICTURE);
  const picture = useFirstImage(first?.urlImagen, second?.urlImagen);
  const { open, message } = useAvailability(horarioSf);
  return (
    <CartaCardRestaurant
      title={nombre || `${marcaPos || theme.name} ${DesTienda}`.trim()}
      image={picture.showImage ? picture.address : undefined}
      statusLabel={message}
      isOpen={open}
    />
  );
}
