import { type CartMessage, MESSAGE_ENUM } from '@/features/ordering';

/** A card of the home screen's strip: something that is under way. */
export interface HomeMessage {
  /** An order's number; the others' kind, as there is only one of each. */
  id: string;
  /** A `MESSAGE_ENUM`. */
  type: string;
  title?: string;
  message: string;
  /** Its time counts from here; one without it stays as long as its cause. */
  createdOn?: string;
}

const TWO_HOURS = 2 * 60 * 60 * 1000;

/** When a notice is over, in milliseconds. One whose beginning can't be read is over already. */
export const endOf = ({ createdOn }: Pick<HomeMessage, 'createdOn'>) =>
  createdOn === undefined ? Infinity : (Date.parse(createdOn) || 0) + TWO_HOURS;

/** What the home screen knows to be under way. */
export interface UnderWay {
  /** Whose menu was opened by its QR code. */
  visited?: { nombre?: string; DesTienda?: string; consultinOn?: string };
  /** The table's bill, with its restaurant's name as soon as that is known. */
  bill?: { createdOn: string; restaurant?: string };
  hasBasket: boolean;
  orders: CartMessage[];
}

const welcomeTo = (restaurant?: string) =>
  ['Te damos la bienvenida', restaurant && `a ${restaurant}`].filter(Boolean).join(' ');

/** The strip's cards: where people are, what they have begun, and what they wait for. */
export function noticesOf({ visited, bill, hasBasket, orders }: UnderWay): HomeMessage[] {
  const all: HomeMessage[] = [];
  if (visited)
    all.push({
      id: MESSAGE_ENUM.UNIT,
      type: MESSAGE_ENUM.UNIT,
      message: welcomeTo(visited.nombre || visited.DesTienda),
      createdOn: visited.consultinOn ?? '',
    });
  if (bill)
    all.push({
      id: MESSAGE_ENUM.PAY_AND_GO,
      type: MESSAGE_ENUM.PAY_AND_GO,
      title: 'Pedido en curso',
      message: welcomeTo(bill.restaurant),
      createdOn: bill.createdOn,
    });
  if (hasBasket)
    all.push({
      id: MESSAGE_ENUM.PENDING_CART,
      type: MESSAGE_ENUM.PENDING_CART,
      title: 'Dejaste productos en el carrito',
      message: 'Continúa con la selección de tu pedido.',
    });
  return [...all, ...[...orders].sort((one, other) => endOf(other) - endOf(one))];
}
