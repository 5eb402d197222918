/** A product's place in a group of a brand's menu. */
export type MenuGroupRow = {
  IdArticulo: string;
  IdGrupo: string;
  GTipoPed: 0 | 1 | 2;
  Visible: '0' | '1';
  EsMenu: '0' | '1';
  DiasSemana: string;
  DeHora: string;
  HastaHora: string;
  DeFecha: string;
  AFecha: string;
  Orden: number;
};

const row = (IdGrupo: string, IdArticulo: string, Orden: number): MenuGroupRow => ({
  IdArticulo,
  IdGrupo,
  GTipoPed: 0,
  Visible: '1',
  EsMenu: '0',
  DiasSemana: '1111111',
  DeHora: '00:00:00',
  HastaHora: '23:59:59',
  DeFecha: '01/01/2020',
  AFecha: '31/12/2099',
  Orden,
});

/** By business line. */
export const seedMenuGroups = (): Record<string, MenuGroupRow[]> => ({
  KR: [row('12', '200', 1), row('3', '300', 1), row('B7', '100', 1)],
  DS: [row('1', '410', 1), row('1', '411', 2), row('2', '420', 1)],
  PL: [row('5', '510', 1), row('6', '520', 1)],
  QT: [row('8', '610', 1), row('8', '611', 2)],
});
