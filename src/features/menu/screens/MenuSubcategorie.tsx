/*
 * Lists what the dishes handed over in the route's params consist of. The sub-components become
 * sections in the shape that MenuItemsList takes, and a pressed entry opens in MenuDetails.
 * Nothing is read from the store here.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { Header } from '@/Components/Organisms/Header';
import { useNavigation, useRoute } from '@/core/navigation';
import { Colors } from '@/theme';

import { MenuItemsList } from '../components/MenuItemsList';
import { detailOf, MenuDetails } from '../detail/MenuDetails';
import type { MenuProduct, MenuSection } from '../model';
import type { SubComponent } from '../routes';

/**
 * Titles of up to 15 characters stay whole. "Platos combinados" has 17, so it becomes "Platos
 * combi...", 12 characters and three dots, which is 15 again.
 */
const LONGEST = 15;
const CUT = 12;

const shortened = (title: string) => (title.length > LONGEST ? `${title.slice(0, CUT)}...` : title);

/** What a dish is offered as: its parts, or what can be chosen of it. */
function sectionOf({ id, name, data }: SubComponent): MenuSection {
  // Options carry their product under other names, so they are recast as products. Either
  // description stands in for the other when one is missing.
  const options = [...data.upLevelGroup, ...data.downLevelGroup].map((option): MenuProduct => ({
    ...option,
    IdProducto: option.IdCalificativo,
    DesProducto: option.DesProducto ?? option.DesCalificativo,
    DesCorta: option.DesCalificativo ?? option.DesProducto,
  }));
  // Parts whose product is missing add nothing.
  const courses = data.menuItems.flatMap(({ Producto }) => Producto ?? []);
  return { id, name, product: [...options, ...courses], subgroups: [] };
}

/** The sub-products of a dish. */
export function MenuSubcategorie() {
  const { goBack } = useNavigation();
  const { subComponents, showQRReader } = useRoute<'SUBCATEGORIE'>().params;
  // Computed on the first render only; later params do not alter the sections.
  const [sections] = useState(() => subComponents.map(sectionOf));
  const [dish, setDish] = useState<MenuProduct>();
  const [isOpen, setIsOpen] = useState(false);
  // showQRReader serves as the flag for a restaurant's menu here.
  const detail = dish && detailOf(dish, showQRReader);

  return (
    <View style={styles.screen}>
      <Header
        size="small"
        white
        logo
        title={shortened(subComponents[0]?.prev ?? '')}
        backAction={goBack}
      />
      <MenuItemsList
        data={sections}
        handleDetailView={pressed => {
          setDish(pressed);
          setIsOpen(true);
        }}
      />
      {detail && (
        <MenuDetails
          visible={isOpen}
          dismiss={() => setIsOpen(false)}
          data={{ ...detail, description: detail.description || detail.heading }}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: Colors.general.neutral.white },
});
