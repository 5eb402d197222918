/*
 * Turns an id into the texts and icon of a basket dialog and joins them with the caller's
 * handlers, so that the wording stays apart from what a button does.
 */
import type { CartModal } from '@/Components/Organisms/Modal';

/**
 * The type demands `GENERIC_ERROR` because the lookup falls back on it; without that entry an
 * unknown id would give a dialog with no texts. Each `body` is HTML.
 */
const records: Record<string, CartModal> & { GENERIC_ERROR: CartModal } = {
  CHANGE_BRAND: {
    icon: 'shopping-cart',
    title: 'Tienes productos en el carrito',
    body: '<p>Tienes un carrito con productos, finaliza tu compra antes de continuar.<br/>Al hacer cambio de marca, tus productos en el carrito se eliminarán</p><p>¿Deseas cambiar de marca?</p>',
    button_text: 'Si, descartar mi carrito',
    button_secundary_text: 'Volver',
    duduv: false,
  },
  CHANGE_SERVICE: {
    icon: 'shopping-cart',
    title: 'Cambiar servicio',
    body: '<p>Tienes un carrito con productos, finaliza tu compra antes de continuar.<br/>Al hacer cambio de servicio, tus productos en el carrito se eliminarán</p><p>¿Deseas cambiar de servicio?</p>',
    button_text: 'Si, confirmar',
    button_secundary_text: 'No, cancelar',
    duduv: true,
  },
  CHANGE_RESTAURANT: {
    icon: 'shop',
    title: 'Cambiar restaurante',
    body: '<p>La disponibilidad de los platos puede variar. Será necesario que realices nuevamente tu pedido.</p>',
    button_text: 'Si, confirmar',
    button_secundary_text: 'No, cancelar',
    duduv: true,
  },
  GENERIC_ERROR: {
    icon: 'cloud-slash',
    title: 'Ha ocurrido un error',
    body: '<p>No hemos podido conectar con el servicio en este momento. Por favor, vuelve a intentarlo más tarde.</p>',
    button_text: 'Entendido',
    duduv: true,
  },
};

/**
 * An id without a record gets the generic error's texts, still with the caller's callbacks. The
 * spread makes a new object each time, so one dialog's callbacks never end up in the shared
 * records.
 */
export const cartModal = (
  id: string,
  callback?: () => void,
  callback_secundary?: () => void,
): CartModal => ({ ...(records[id] ?? records.GENERIC_ERROR), callback, callback_secundary });
