import { CurrencyFormat } from '@/core/money';

import { getBrandAvailabilityChannels } from '../channels';
import { ETipoCalificativo, type MenuModifier, type MenuProduct, type MenuText } from '../model';

/** An option, or a dish of a set menu, which reads the same way. */
export type Option = Partial<MenuModifier & MenuProduct>;

export interface OptionGroup {
  name: string;
  options: Option[];
}

export const textOf = (text?: MenuText) => text?.es?.trim() ?? '';

/** In the order in which the groups first appear. */
export function groupsOf(options: Option[]): OptionGroup[] {
  const groups = new Map<string, Option[]>();
  for (const option of options) {
    const name = textOf(option.DesGrupo);
    groups.set(name, [...(groups.get(name) ?? []), option]);
  }
  return [...groups].map(([name, members]) => ({ name, options: members }));
}

/** Whether it is for people in the restaurant. What names no channel is. */
export const isServedHere = ({ Canal, LineaNegocio }: Option) =>
  !Canal || getBrandAvailabilityChannels(LineaNegocio).includes(Number(Canal));

/** The options of an option, which must name their channel. */
export const furtherOptions = ({ Calificadores = [] }: Option) =>
  Calificadores.filter(option => option.Canal !== undefined && isServedHere(option));

/** A component's own price; a few cents only round off the dish's. */
export const componentPrice = ({ PrecioVigente }: Option) =>
  Number(PrecioVigente) >= 1 ? CurrencyFormat(PrecioVigente) : '';

/** An option's price, marked where it comes on top. */
export function optionPrice({ PrecioVigente, TipoCalificativo, Suplemento }: Option) {
  if (!(Number(PrecioVigente) > 0)) return '';
  const isExtra =
    TipoCalificativo === ETipoCalificativo.PRICE_FROM_PVP_AND_DETAIL_PVP ||
    Number(Suplemento) === 1;
  return (isExtra ? '+' : '') + CurrencyFormat(PrecioVigente);
}

const DECIDED: (string | undefined)[] = [
  ETipoCalificativo.PRICE_FROM_PVP,
  ETipoCalificativo.PRICE_FROM_PVP_AND_DETAIL_PVP,
];

/** Whether a component's window would tell more than its row. */
export const hasMoreToTell = (component: Option, hasPicture: boolean) =>
  !DECIDED.includes(component.TipoCalificativo) &&
  ((!!textOf(component.Observaciones) && hasPicture) || !!component.Calificadores?.length);
