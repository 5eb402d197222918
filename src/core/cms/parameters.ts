import type { Reader } from '../http/answers';
import { code, codes, count, euros, minutes } from '../http/written';

const parameter = <Value, Usual extends Value | undefined>(read: Reader<Value>, usual: Usual) => ({
  read,
  usual: usual as Value | Usual,
});

const minimum = parameter(euros, 0);
const shippingCost = parameter(euros, 2);
const wait = parameter(minutes, '20-30');

/** How each named parameter of the content service is read, and what holds where it can't be. */
export const parameters = {
  shippingmethoddelivery: parameter(code, '001'),
  shippingmethodtakeaway: parameter(code, 'pickup'),

  /** Minutes that people wait for an order, as they are told them: "20-30", or "45". */
  ta_waiting: wait,
  delivery_waiting_time: wait,

  /** The smallest order, in euros; 0 where any is large enough. */
  pedido_minimo_kiro: minimum,
  pedido_minimo_dizerev: minimum,
  pedido_minimo_pellini: minimum,
  pedido_minimo_dorrels: minimum,

  /** In euros, by the theme's name. */
  costo_envio_kiro: shippingCost,
  costo_envio_dorrels: shippingCost,
  costo_envio_pellini: shippingCost,
  costo_envio_dizerev: shippingCost,
  costo_envio_duduv: shippingCost,
  costo_envio_default: shippingCost,

  /** Article ids of the brands' plastic bags. */
  plasticbagdorrels: parameter(codes, ['64-00005']),
  plasticbagquentas: parameter(codes, ['31']),
  plasticbagpellini: parameter(codes, ['33']),
  plasticbagkiro: parameter(codes, ['32']),

  /** How many days the inbox goes back; all of it without a number. */
  notification_days: parameter(count, undefined),
};

export type ParameterName = keyof typeof parameters;
export type ParameterValue<Name extends ParameterName> = (typeof parameters)[Name]['usual'];
