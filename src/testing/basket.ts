import { FlowType } from '@/core/ordering/flowType';
import { shoppingCartSlice } from '@/features/ordering/basket/slice';

const kiroCentro = { centroCostosSap: '1001', nombre: 'Kiro Centro', marca: '10' };
const shop = { flowType: FlowType.TAKE_AWAY, restaurantId: '1001', restaurantGU: kiroCentro };

/** State with an open basket, to be picked up at Kiro Centro unless `fields` tell otherwise, or with none. */
export const openBasket = (basketId?: string, fields = {}) => ({
  shoppingCart: {
    data: {
      ...shoppingCartSlice.getInitialState().data,
      ...(basketId && { basketId, shop }),
      ...fields,
    },
  },
});
