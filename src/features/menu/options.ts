import type { MenuComponent, MenuModifier, MenuProduct, MenuText } from './model';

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

function groupBy<Item>(items: Item[], keyOf: (item: Item) => string | undefined) {
  const groups: Record<string, Item[]> = {};
  for (const item of items) {
    const key = keyOf(item);
    if (key) (groups[key] ??= []).push(item);
  }
  return groups;
}

/** By the name of their group. */
export const transformMenuComponents = (modifiers: MenuModifier[]) =>
  groupBy<MenuModifier>(modifiers, ({ DesGrupo }: { DesGrupo?: MenuText }) => DesGrupo?.es);

/** By the id of their group. */
export const transformMenuOptions = <Item extends { IdGrupo?: string }>(options: Item[]) =>
  groupBy(options, ({ IdGrupo }) => IdGrupo);
