import { avatarOf, expiringPoints, pointsInfo } from './rules';

const ranks = [0, 801, 2001];

describe('the way to the next level', () => {
  const meals = (count: string) => `¡Estas a ${count} de lograrlo!`;
  const soon = '¡Consíguelo en tu próxima visita o pedido!';

  it.each([
    ['bronze', 0, ranks, 100, 'Te faltan 801 puntos para ser PLATA', meals('9 comidas o cenas')],
    ['bronze', 720, ranks, 100, 'Te faltan 81 puntos para ser PLATA', meals('1 comida o cena')],
    ['bronze', 721, ranks, 100, 'Te faltan 80 puntos para ser PLATA', soon],
    ['bronze', 800, ranks, 100, 'Te falta 1 punto para ser PLATA', soon],
    ['silver', 1234, ranks, 120, 'Te faltan 767 puntos para ser ORO', meals('7 comidas o cenas')],
    // Below the points of their own level.
    ['silver', 700, ranks, 120, 'Te faltan 1301 puntos para ser ORO', meals('11 comidas o cenas')],
    // Points that already reach the next level, which the register has not given yet.
    ['bronze', 801, ranks, 100, undefined, undefined],
    ['silver', 2001, ranks, 100, undefined, undefined],
    ['silver', 3000, ranks, 100, undefined, undefined],
    // Without the levels' table or the points of a meal there is no number to tell.
    ['bronze', 10, [], 100, undefined, undefined],
    ['bronze', 10, ranks, 0, 'Te faltan 791 puntos para ser PLATA', undefined],
    ['bronze', 10, ranks, NaN, 'Te faltan 791 puntos para ser PLATA', undefined],
    ['gold', 2500, [], 0, undefined, '¡Sigue sumando puntos y mantente en este nivel!'],
  ] as const)(
    '%s with %d points, levels at %j, %d for a meal',
    (level, points, levelRanks, mealPoints, info, description) => {
      const told = pointsInfo({ level, points, levelRanks, mealPoints });
      expect([told.info, told.description]).toEqual([info, description]);
    },
  );
});

it.each([
  ['2030-03-01', 150, '2030-03-31', '31/03/2030'],
  // Madrid's clocks change within these days.
  ['2030-03-15', 150, '2030-04-14', '14/04/2030'],
  ['2030-03-15', 150, '2030-04-15', undefined],
  ['2030-03-01', 150, '2030-03-02', '02/03/2030'],
  ['2030-03-01', 150, '2030-03-01', undefined],
  ['2030-03-01', 150, '2030-02-01', undefined],
  ['2030-03-01', 0, '2030-03-10', undefined],
  ['2030-03-01', 150, '', undefined],
])('on %s, %d points that expire on "%s" are told for %s', (today, points, date, told) => {
  const loyalty = { saldoProximoaVencer: points, fechaResetPuntos: date };
  const expected = told ? { puntos: points, fechaExpiracion: told } : {};
  for (const hour of ['00:05', '23:55']) {
    // Both within the same day in Madrid, whose clocks are an hour ahead of UTC until April.
    const now = new Date(`${today}T${hour}:00+01:00`);
    expect(expiringPoints(loyalty, now)).toEqual(expected);
  }
});

it.each([
  [-1, undefined],
  [0, 'bronze'],
  [799, 'bronze'],
  [800, 'silver'],
  [2000, 'gold'],
])('%d points show the avatar of %s', (points, avatar) => expect(avatarOf(points)).toBe(avatar));
