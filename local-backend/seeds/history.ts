/*
 * Builds the movements of points that members start with, oldest first. Members 1001 and 1002 have
 * hand-written rows, while `generated` computes the rest from the row's index, so the pattern is
 * the same on each run and only the dates move with `day`. `ofGema` takes a generated list and
 * marks the rises in level on it.
 */
import { day } from '../days';

export type Movement = {
  /**
   * Expiry is written both as 'Vencimiento puntos' and as 'Vencimiento de puntos', so comparing
   * with one exact text misses the other.
   */
  tipoConsumo: string;
  canalConsumo?: 'POS' | 'Delivery' | 'Take-Away';
  restaurante?: string;
  fechaTransaccion: string;
  /**
   * Not negative for expired points; `tipoConsumo` tells whether they are added or taken away.
   */
  puntos: number;
  /** A path on this server; the answer needs the whole address. */
  urlDeFactura?: string;
  subioAOro?: boolean;
  subioAPlata?: boolean;
  bajoAPlata?: boolean;
  bajoABronce?: boolean;
};

const ticket = (number: string) => `/images/tickets/${number}.html`;

/** Nothing answers at this address. */
export const MISSING_TICKET = ticket('missing');

const ofAna = (): Movement[] => [
  {
    tipoConsumo: 'Comida',
    canalConsumo: 'POS',
    restaurante: 'Kiro Centro',
    fechaTransaccion: day(-90),
    puntos: 120,
    urlDeFactura: ticket('1001-1'),
    subioAPlata: true,
  },
  {
    tipoConsumo: 'Desayuno',
    canalConsumo: 'POS',
    restaurante: 'Dorrel Norte',
    fechaTransaccion: day(-60),
    puntos: 20,
  },
  {
    tipoConsumo: 'Cena',
    canalConsumo: 'Take-Away',
    restaurante: 'Kiro Centro',
    fechaTransaccion: day(-30),
    puntos: 90,
    urlDeFactura: MISSING_TICKET,
    subioAPlata: true,
  },
  { tipoConsumo: 'Vencimiento puntos', fechaTransaccion: day(-7), puntos: 50 },
];

const KINDS = ['Comida', 'Cena', 'Desayuno', 'Merienda'];
/**
 * `as const` keeps the literal types that `canalConsumo` demands; a plain string array would not
 * compile. POS stands twice to make up half of the cycle.
 */
const CHANNELS = ['POS', 'POS', 'Delivery', 'Take-Away'] as const;
const PLACES = ['Kiro Centro', 'Dorrel Norte', 'Pellini Plaza', 'Zelt Quenta Sur', 'Kiro Norte'];

/** So many movements up to yesterday, the oldest first; every fortieth takes points away. */
const generated = (memberNumber: number, count: number): Movement[] =>
  Array.from({ length: count }, (_, i) => {
    // Four movements share a day. With 24 rows, the first falls 6 days ago and the last, ceil(1 /
    // 4) = 1, yesterday.
    const fechaTransaccion = day(-Math.ceil((count - i) / 4));
    // First true at i = 39, with 10 + 39 = 49 points. A list of 24 rows therefore has no expiry.
    if (i % 40 === 39) {
      return { tipoConsumo: 'Vencimiento de puntos', fechaTransaccion, puntos: 10 + (i % 50) };
    }
    // Points stay between 20 and 149: i = 4 gives 148 % 130 = 18, so 38. The channel changes every
    // three rows, and tickets count from 1, as in '1005-1'.
    return {
      tipoConsumo: KINDS[i % KINDS.length]!,
      canalConsumo: CHANNELS[Math.floor(i / 3) % CHANNELS.length],
      restaurante: PLACES[i % PLACES.length],
      fechaTransaccion,
      puntos: 20 + ((i * 37) % 130),
      urlDeFactura: ticket(`${memberNumber}-${i + 1}`),
    };
  });

const ofGema = (): Movement[] => {
  // A list of its own, so the marks below touch nobody else's rows. The indexes 6 and 18 need a
  // count of at least 19.
  const rows = generated(1005, 24);
  Object.assign(rows[6]!, { subioAPlata: true });
  Object.assign(rows[18]!, { subioAOro: true });
  return rows;
};

/** Movements of points by member number, oldest first. */
export const seedHistory = (): Record<number, Movement[]> => ({
  1001: ofAna(),
  1002: [
    {
      tipoConsumo: 'Cena',
      canalConsumo: 'POS',
      restaurante: 'Kiro Norte',
      fechaTransaccion: day(-80),
      puntos: 100,
      urlDeFactura: ticket('1002-1'),
    },
  ],
  1005: ofGema(),
  1006: generated(1006, 2000),
});

/** What Beto did in the other of his two former clubs. */
export const formerHistory = (): Movement[] => [
  {
    tipoConsumo: 'Desayuno',
    canalConsumo: 'POS',
    restaurante: 'Dorrel Norte',
    fechaTransaccion: day(-120),
    puntos: 60,
  },
];
