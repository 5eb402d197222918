/*
 * Holds the texts, icons and buttons of the modals around basket and payment, and turns them into
 * what the store opens. The records are plain content without behaviour; modalType adds the
 * callbacks for one occasion. paidElsewhere and withDishes then adapt a finished modal by copying
 * it, so the shared records stay as they are. Callers that need something to happen on a native
 * close spread their own nativeClose over the result, as tellOtherShop and tellBasketEnded do.
 */
import type { CartModal } from '@/Components/Organisms/Modal';
import { Colors } from '@/theme';

/** Why nothing of an order can be changed once it exists. */
export const ORDER_IS_FIXED =
  'Tu pedido ya no puede ser modificado. Solamente podrás continuar con el pago o cancelarlo.';

/**
 * Plain text without tags or a full stop, unlike the bodies below, which are HTML.
 */
export const PROMO_REFUSED = 'Tu promoción no se ha podido aplicar';
/**
 * Also put into the body of the PROMO_UNCHECKED modal, which adds the paragraph tags and the full
 * stop itself. A full stop here would show up twice there.
 */
export const PROMO_UNCHECKED = 'No hemos podido comprobar tu promoción';

/**
 * A paragraph of its own, so that it can be appended to a body that is already closed.
 * ORDER_NOT_PAID has it built in, while withDishes adds it to any other modal; putting
 * ORDER_NOT_PAID through withDishes would ask the question twice.
 */
const DISHES_BACK = '<p>¿Quieres recuperar tus productos?</p>';
/**
 * Answers to the question above, and they belong with it. In withDishes they replace the single
 * 'Entendido' of a modal such as BASKET_ENDED, which then needs two callbacks: first the one that
 * recovers the dishes, then the one that goes on without them.
 */
const recoverOrNot = { button_text: 'Sí, recuperar', button_secundary_text: 'No, gracias' };

/**
 * Spread first in the records that use it, so a record can still replace either text by naming it
 * afterwards.
 */
const yesOrNo = { button_text: 'Si, confirmar', button_secundary_text: 'No, cancelar' };
/**
 * Shared by the two modals for a successful payment. It has one button only, so they need no
 * second callback.
 */
const paid = {
  icon: 'check-circle-fill',
  iconColor: Colors.general.success[0],
  button_text: 'Entendido',
  duduv: true,
};

/**
 * Keyed by the id that modalType takes. satisfies checks each entry against CartModal but keeps
 * the exact keys, which CartModalId is made from; a plain Record<string, CartModal> annotation
 * would widen them to string. The order of the two button texts matters to callers, who pass their
 * callbacks in the same order. For CONTINUE_PAY, tellOrderFixed gives pay for 'Entendido' and then
 * leave for 'Cancelar pedido', whereas in CANCEL_PAYMENT it is the first text that cancels.
 */
const records = {
  LOAD_BRAND: {
    icon: 'shopping-cart',
    title: 'Tienes productos en el carrito',
    body: '<p>Tienes un carrito con productos. ¿Deseas continuar con tu compra?</p>',
    button_text: 'Si, continuar mi compra',
    button_secundary_text: 'No, gracias',
    duduv: false,
  },
  CHANGE_BRAND: {
    icon: 'shopping-cart',
    title: 'Tienes productos en el carrito',
    body: '<p>Tienes un carrito con productos, finaliza tu compra antes de continuar.<br/>Al hacer cambio de marca, tus productos en el carrito se eliminarán</p><p>¿Deseas cambiar de marca?</p>',
    button_text: 'Si, descartar mi carrito',
    button_secundary_text: 'Volver',
    duduv: false,
  },
  CHANGE_SERVICE: {
    ...yesOrNo,
    icon: 'shopping-cart',
    title: 'Cambiar servicio',
    body: '<p>Tienes un carrito con productos, finaliza tu compra antes de continuar.<br/>Al hacer cambio de servicio, tus productos en el carrito se eliminarán</p><p>¿Deseas cambiar de servicio?</p>',
    duduv: true,
  },
  CHANGE_RESTAURANT: {
    ...yesOrNo,
    icon: 'shop',
    title: 'Cambiar restaurante',
    body: '<p>La disponibilidad de los platos puede variar. Será necesario que realices nuevamente tu pedido.</p>',
    duduv: true,
  },
  CHANGE_ADDRESS: {
    icon: 'location-map',
    title: 'Cambiar dirección de entrega',
    body: '<p>¿Estás seguro de que quieres cambiar la dirección de entrega?</br></br>Buscaremos un nuevo restaurante y la disponibilidad de platos puede cambiar. Tendrás que hacer de nuevo tu pedido.</p>',
    button_text: 'Sí, confirmar',
    button_secundary_text: 'No, cancelar',
    duduv: true,
  },
  DROP_CART_STATE: {
    ...yesOrNo,
    icon: 'trash',
    title: 'Vaciar carrito',
    body: '<p>¿Estás seguro de que quieres vaciar tu carrito?</p><p>Todos los productos que has añadido serán eliminados. Si quieres volver a agregarlos, tendrás que realizar tu pedido de nuevo.</p>',
    duduv: false,
  },
  SUCCESS_PAYMENT: {
    ...paid,
    title: '¡Enhorabuena!',
    body: '<p>Revisa el estado de tu orden desde<br/><b>Mis pedidos y reservas</b></p>',
  },
  SUCCESS_PAYMENT_ZORVO: {
    ...paid,
    title: '¡Pedido confirmado!',
    body: '<p>Revisa tu correo. Te hemos enviado un email de confirmación con los detalles de tu pedido.</b></p>',
  },
  CANCEL_PAYMENT: {
    icon: 'info',
    title: 'Cancelar pedido',
    body: '<p>¿Estás seguro de que quieres cancelar tu pedido?</br></br>Los productos agregados serán eliminados y tendrás que comenzar de nuevo tu pedido.</p>',
    button_text: 'Si, cancelar',
    button_secundary_text: 'No, gracias',
    duduv: false,
  },
  ERROR_PAYMENT: {
    icon: 'cloud-slash',
    title: 'Ha habido un error',
    body: '<p>No hemos podido procesar tu pago.</br> Inténtalo más tarde.</p>',
    button_text: 'Entendido',
    duduv: true,
  },
  ERROR_APPLY_PROMO: {
    icon: 'promotion',
    title: 'Promoción',
    body: '<p>Los productos que tienes actualmente en tu pedido no cumplen con las condiciones para aplicar la promoción previamente seleccionada.<br/><br/>Elige nuevamente los productos para poder aplicar la promoción.</p>',
    button_text: 'Continuar sin promoción',
    button_secundary_text: 'Seguir pidiendo',
    duduv: false,
  },
  PROMO_UNCHECKED: {
    icon: 'promotion',
    title: 'Promoción',
    body: `<p>${PROMO_UNCHECKED}. Tus productos siguen en el carrito.</p>`,
    button_text: 'Volver a intentar',
    button_secundary_text: 'Continuar sin promoción',
    duduv: false,
  },
  DROP_PROMO: {
    icon: 'promotion',
    title: 'Eliminar promoción',
    body: '<p>¿Estás seguro? Al eliminar la promoción, perderás sus ventajas.</p>',
    button_text: 'Sí, eliminar',
    button_secundary_text: 'No, cancelar',
    duduv: false,
  },
  CONTINUE_PAY: {
    icon: 'alert-circle',
    title: 'Atención',
    body: `<p>${ORDER_IS_FIXED}</p>`,
    button_text: 'Entendido',
    button_secundary_text: 'Cancelar pedido',
    duduv: true,
  },
  BASKET_ENDED: {
    icon: 'shopping-cart',
    title: 'Tu carrito ya no está disponible',
    body: '<p>Ha pasado demasiado tiempo y los productos que tenías ya no están en el carrito.</p><p>Puedes hacer tu pedido de nuevo.</p>',
    button_text: 'Entendido',
    duduv: true,
  },
  BASKET_PAID: {
    icon: 'check-circle-fill',
    iconColor: Colors.general.success[0],
    title: 'Este pedido ya está pagado',
    body: '<p>Lo has pagado en otro dispositivo o en otra ventana. No tienes que pagarlo de nuevo.</p>',
    button_text: 'Ver el pedido',
    duduv: true,
  },
  OTHER_SHOP: {
    icon: 'shopping-cart',
    title: 'Revisa tu pedido',
    body: '<p>Ha cambiado desde que lo viste. Comprueba el restaurante y la entrega antes de pagar.</p>',
    button_text: 'Ver mi pedido',
    duduv: true,
  },
  BASKET_CALLED_OFF: {
    icon: 'shopping-cart',
    title: 'Tu pedido se ha cancelado',
    body: '<p>Ya no se puede pagar, y el restaurante no lo está preparando.</p><p>Puedes hacer tu pedido de nuevo.</p>',
    button_text: 'Entendido',
    duduv: true,
  },
  BASKET_UNSURE: {
    icon: 'shopping-cart',
    title: 'No sabemos si has pagado',
    body: '<p>Este pedido ya no se puede pagar, y todavía no podemos confirmar si se te ha cobrado. Te lo diremos en la pantalla de inicio en cuanto lo sepamos.</p>',
    button_text: 'Entendido',
    duduv: true,
  },
  ORDER_NOT_PAID: {
    ...recoverOrNot,
    icon: 'shopping-cart',
    title: 'Tu pedido no se ha pagado',
    body: `<p>No te hemos cobrado nada, y el restaurante no lo está preparando.</p>${DISHES_BACK}`,
    duduv: true,
  },
  GENERIC_ERROR: {
    icon: 'cloud-slash',
    title: 'Ha ocurrido un error',
    body: '<p>No hemos podido conectar con el servicio en este momento. Por favor, vuelve a intentarlo más tarde.</p>',
    button_text: 'Entendido',
    duduv: true,
  },
} satisfies Record<string, CartModal>;

/**
 * Follows the records by itself: a new entry becomes a valid id, and removing one makes the calls
 * that still name it fail to compile.
 */
export type CartModalId = keyof typeof records;

/** Closing one of them is an answer: the app can't go on with another brand's basket. */
export const modalType = (
  id: CartModalId,
  callback?: () => void,
  callback_secundary?: () => void,
): CartModal => ({
  ...records[id],
  callback,
  callback_secundary,
  nativeClose: id === 'LOAD_BRAND' ? callback_secundary : undefined,
});

/** For a basket that somebody has paid, whose order is known or not. */
export const paidElsewhere = (callback: () => void, isKnown: boolean): CartModal => {
  // 'Ver el pedido' would promise an order that can't be shown when it isn't known, so the button
  // then just says 'Entendido'. The callback stays the same in both cases; the one from
  // tellBasketEnded opens the summary only if it has an order.
  const modal = modalType('BASKET_PAID', callback);
  return isKnown ? modal : { ...modal, button_text: 'Entendido' };
};

/** A modal, with the question whether people want their dishes back. */
export const withDishes = (modal: CartModal): CartModal => ({
  ...modal,
  ...recoverOrNot,
  body: modal.body + DISHES_BACK,
});
