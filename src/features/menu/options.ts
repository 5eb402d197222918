import { groupBy } from './assembly/groupBy';
import type { MenuComponent, MenuModifier, MenuProduct } from './model';

/** A product's components, its options, and a set menu's parts. */
export function filterByProductLevel({ productModifiers, Componentes = [] }: MenuProduct) {
  const modifiers = Object.values(productModifiers ?? {}).flat();
  const menuItems: MenuComponent[] = productModifiers ? [] : Componentes;
  return {
    upLevelGroup: modifiers.filter(({ Nivel }) => Number(Nivel) <= 1),
    downLevelGroup: modifiers.filter(({ Nivel }) => !Nivel || Nivel > 1),
    menuItems,
  };
}

/** By the name of their group. */
export const transformMenuComponents = (modifiers: MenuModifier[]) =>
  Object.fromEntries(groupBy(modifiers, ({ DesGrupo }) => DesGrupo?.es));

/** By the id of their group. */
export const transformMenuOptions = <Item extends { IdGrupo?: string }>(options: Item[]) =>
  Object.fromEntries(groupBy(options, ({ IdGrupo }) => IdGrupo));
