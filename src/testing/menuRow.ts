import type { MenuGroupRow } from '@/features/menu/lists';

/** An article's place in a category or a group of options, which holds at any time. */
export const menuRow = (IdGrupo: string, IdArticulo: string, more: Partial<MenuGroupRow> = {}) => ({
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
  Orden: 1,
  ...more,
});
