import { StyleSheet } from 'react-native';

import { Text } from '@/Components/Atoms/Text';
import { DishSheet } from '@/Components/Organisms/DishSheet';
import { CurrencyFormat } from '@/core/money';
import { Colors, Spacer } from '@/theme';

import type { MenuComponent, MenuModifier, MenuProduct } from '../model';
import { filterByProductLevel } from '../options';
import { AvailabilityNotice } from './AvailabilityNotice';
import { Options } from './options';
import { groupsOf, isServedHere, type Option, textOf } from './rules';

export interface MenuDetailData {
  /** The menu held is a restaurant's: prices show. */
  isQR?: boolean;
  /** What the dish is made of. */
  menuComponents?: MenuModifier[];
  /** What can be chosen with it. */
  menuOptions?: MenuModifier[];
  /** The dishes of a set menu. */
  menuItems?: MenuComponent[];
  heading: string;
  cost?: string | number;
  /** Struck through. */
  previousCost?: string | number;
  description?: string;
  image?: string;
  /** Stands in for a picture that doesn't come. */
  previewImage?: string;
}

interface MenuDetailsProps {
  visible: boolean;
  dismiss: () => void;
  data: MenuDetailData;
}

/** A dish of the menu in a sheet over the screen. */
export function MenuDetails({ visible, dismiss, data }: MenuDetailsProps) {
  const { isQR, heading, cost, previousCost, description, image, previewImage } = data;
  return (
    <DishSheet
      visible={visible}
      onClose={dismiss}
      image={image}
      fallbackImage={previewImage}
      heading={heading}
      footer={!isQR && <AvailabilityNotice />}
    >
      {isQR && Number(cost) > 0 && (
        <Text.Body size="l" strong style={styles.text}>
          {CurrencyFormat(cost)}
        </Text.Body>
      )}
      {isQR && !!previousCost && (
        <Text.Body size="m" struckThrough color={Colors.general.neutral[400]}>
          {CurrencyFormat(previousCost)}
        </Text.Body>
      )}
      {!!description && (
        <Text.Body size="m" style={styles.text}>
          {description}
        </Text.Body>
      )}
      <Options {...optionsOf(data)} isQR={isQR} />
    </DishSheet>
  );
}

/** Only the first kind that a dish has is listed. */
function optionsOf({ menuComponents = [], menuOptions = [], menuItems = [] }: MenuDetailData) {
  const courses = menuItems
    .filter(isServedHere)
    .flatMap(({ GuiaMenu, Producto }) => (Producto ? { ...Producto, DesGrupo: GuiaMenu } : []));
  if (courses.length) return { groups: groupsOf(courses) };

  const components = menuComponents.filter(
    component => isServedHere(component) && textOf(component.DesGrupo),
  );
  return components.length
    ? { groups: groupsOf(components), areComponents: true }
    : { groups: groupsOf(menuOptions.filter(isServedHere)) };
}

/** What the sheet tells of a dish, or of an option opened like one. */
export function detailOf(dish: MenuProduct & Option, isQR: boolean): MenuDetailData {
  const { upLevelGroup, downLevelGroup, menuItems } = filterByProductLevel(dish);
  return {
    isQR,
    menuComponents: upLevelGroup,
    menuOptions: downLevelGroup,
    menuItems,
    heading: textOf(dish.DesProducto) || textOf(dish.DesCalificativo),
    cost: dish.PrecioVigente || dish.PVPIncremento,
    description: textOf(dish.Observaciones),
    image: dish.Imagen,
    previewImage: dish.PreviewImagen,
  };
}

const styles = StyleSheet.create({ text: { marginTop: Spacer.spacer8 } });
