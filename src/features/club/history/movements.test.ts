/*
 * Checks how back-end movements become list lines: their order, the level lines between them,
 * titles, icons, points, visit counts and dates. Each case goes through mapHistoryPoints, and
 * titles are then read with titleOf, just as the screen does it.
 */
import { type HistoryMovement, mapHistoryPoints, titleOf } from './movements';

/**
 * A lunch at a restaurant's till, from which each case changes only what it is about. Its time is
 * 23:30 UTC on 1 March, which is 00:30 on 2 March in Madrid, so a day taken in UTC would show.
 */
const meal = (restaurante: string, more: HistoryMovement = {}): HistoryMovement => ({
  tipoConsumo: 'Comida',
  canalConsumo: 'POS',
  restaurante,
  fechaTransaccion: '2026-03-01T23:30:00Z',
  puntos: 120,
  ...more,
});
const titles = (movements: HistoryMovement[]) =>
  mapHistoryPoints(movements).historyPoints.map(titleOf);

it('shows the newest first, and a new level once, below the movement that brought it', () => {
  // Input runs oldest first. C repeats the silver level that A brought, so it adds no line; E
  // carries two flags, and the rise to gold wins.
  const movements = [
    meal('A', { subioAPlata: true }),
    meal('B'),
    meal('C', { subioAPlata: true }),
    meal('D', { bajoABronce: true }),
    meal('E', { subioAOro: true, bajoAPlata: true }),
  ];
  expect(titles(movements)).toEqual([
    'Comida en E',
    'Has alcanzado el nivel Oro',
    'Comida en D',
    'Has vuelto al nivel Bronce',
    'Comida en C',
    'Comida en B',
    'Comida en A',
    'Has alcanzado el nivel Plata',
  ]);
});

// The pairs that differ only in the case of the channel pin down that icons ignore case while
// titles don't. The expiry carries a level flag to show that it adds no second line.
it.each([
  [meal('Sol'), 'Comida en Sol', 'restaurant', '+120'],
  [meal('Sol', { canalConsumo: 'pos' }), '', 'restaurant', '+120'],
  [meal('Sol', { canalConsumo: 'Take-Away' }), 'A recoger en Sol', 'take-away', '+120'],
  [meal('Sol', { canalConsumo: 'take-away' }), 'Consumo en Sol', 'take-away', '+120'],
  [meal('Sol', { canalConsumo: 'Delivery' }), 'A domicilio en Sol', 'orders', '+120'],
  [meal('Sol', { canalConsumo: undefined }), '', undefined, '+120'],
  [meal('Sol', { tipoConsumo: 'Brunch' }), 'Brunch en Sol', undefined, '+120'],
  [
    { tipoConsumo: 'Vencimiento puntos', puntos: 50, subioAOro: true },
    'Vencimiento de puntos',
    'info',
    '-50',
  ],
])('the line of %j', (movement, title, iconName, points) => {
  const { historyPoints } = mapHistoryPoints([movement]);
  expect(historyPoints).toHaveLength(1);
  expect(historyPoints[0]).toMatchObject({ points });
  // Compared with toBe on its own so that an undefined icon is checked too.
  expect(historyPoints[0]?.iconName).toBe(iconName);
  expect(historyPoints.map(titleOf)).toEqual([title]);
});

it('counts visits by kind and tells days as in Madrid', () => {
  // Kinds and channels count in any case, as 'CENA' with 'pos' shows. The home delivery is also a
  // 'Comida' but counts only as a delivery.
  const history = mapHistoryPoints([
    meal('A'),
    meal('A', { tipoConsumo: 'CENA', canalConsumo: 'pos' }),
    meal('A', { tipoConsumo: 'Merienda' }),
    meal('A', { canalConsumo: 'Delivery', fechaTransaccion: 'ayer' }),
  ]);
  expect(history).toMatchObject({
    totalLunchOrDinner: 2,
    totalBreakfastOrSnacks: 1,
    totalDeliveryOrTakeAway: 1,
  });
  // The unreadable date 'ayer' gives an empty day. It belongs to the last movement, so it comes
  // first here.
  expect(history.historyPoints.map(({ date }) => date)).toEqual([
    '',
    ...Array(3).fill('02/03/2026'),
  ]);
});
