import { ItemInfo, type ItemInfoProps } from './ItemInfo';

export type MainInfoItem = Pick<
  ItemInfoProps,
  'title' | 'description' | 'iconName' | 'isHTML' | 'onPress'
>;

// The picture of the card is wider than the others.
const CARD = 'Tarjeta Velari';

/** The first group's points; none at all when one of them has no title. */
export function MainInfo({ mainInfo }: { mainInfo: MainInfoItem[][] }) {
  const [items] = mainInfo;
  if (!Array.isArray(items) || items.some(({ title }) => !title)) return null;
  return items.map((item, index) => (
    <ItemInfo
      key={`info-item-${index}`}
      {...item}
      iconWidth={24}
      iconHeight={item.title === CARD ? 20 : 24}
      iconMarginTop={item.title === CARD ? 5 : 0}
    />
  ));
}
