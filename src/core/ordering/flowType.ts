/** Which way of ordering the guest has chosen. */
export enum FlowType {
  EMPTY = 0,
  TAKE_AWAY = 1,
  DELIVERY = 2,
}
