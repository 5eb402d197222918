import { cmsValue, type ParameterName } from '@/core/cms';
import type { RootState } from '@/core/store';

import { basketLinesSelector, basketPriceSelector } from '../basket/lines';
import { basketBrand } from '../basket/shop';

const PARAMETERS = new Map<string, ParameterName & `pedido_minimo_${string}`>([
  ['Kiro', 'pedido_minimo_kiro'],
  ['Dizerev', 'pedido_minimo_dizerev'],
  ['Pellini', 'pedido_minimo_pellini'],
]);

/** The content parameter that tells a brand's smallest order. */
export const minimumParameter = (themeName: string) =>
  PARAMETERS.get(themeName) ?? 'pedido_minimo_dorrels';

/** In euros; 0 where any order is large enough. */
export const minimumSelector = (state: RootState) =>
  cmsValue(state, minimumParameter(basketBrand(state)));

/** Why a basket can't be ordered as it is. */
export type BasketProblem = 'EMPTY_BASKET' | 'BELOW_MINIMUM' | 'NOTHING_TO_PAY';

/** Nothing when it can be ordered. */
export function basketProblemSelector(state: RootState): BasketProblem | undefined {
  if (!basketLinesSelector(state).length) return 'EMPTY_BASKET';
  if (basketPriceSelector(state).product_sub_total < minimumSelector(state)) return 'BELOW_MINIMUM';
  // A coupon may cover all of it, and no card can be charged nothing.
  return state.shoppingCart.data.orderEcommerce?.order_total === 0 ? 'NOTHING_TO_PAY' : undefined;
}

/** What people can do about it; nothing for another code. */
export const problemText = (problem: string | undefined, minimum = 0) =>
  ({
    EMPTY_BASKET: {
      title: 'Tu carrito está vacío',
      message: 'Añade algún producto para hacer tu pedido.',
    },
    BELOW_MINIMUM: {
      title: 'Tu pedido no llega al mínimo',
      message: `El pedido mínimo es de ${minimum}\u00a0€. Añade algún producto más.`,
    },
    NOTHING_TO_PAY: {
      title: 'No queda nada por pagar',
      message:
        'En la app no se pueden hacer pedidos de 0\u00a0€. Añade otro plato o quita la promoción.',
    },
  })[problem ?? ''];
