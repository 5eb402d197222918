/*
 * Draws the option groups of a dish and lets people change what is chosen. `Options` passes a
 * press to the shared order of `useOrder`; an option with several groups of its own then opens
 * `OptionSheet`, which draws `Options` again for those groups. The one thing kept here is which
 * option's sheet is open, so dish and sheet read and write the same order. The total is worked out
 * by the opener and handed down as text.
 */
import { useEffect, useEffectEvent, useMemo, useState } from 'react';
import { Pressable as Area, StyleSheet, View } from 'react-native';

import { Badge } from '@/Components/Atoms/Badge';
import { Button } from '@/Components/Atoms/Button';
import { Checkbox } from '@/Components/Atoms/Checkbox';
import { RadioButton } from '@/Components/Atoms/RadioButton';
import { Text } from '@/Components/Atoms/Text';
import { RemoteImage } from '@/Components/Molecules/RemoteImage';
import { DishSheet } from '@/Components/Organisms/DishSheet';
import { centsToEuros, CurrencyFormat } from '@/core/money';
import { BorderRadius, Colors, Spacer } from '@/theme';

import { useIsOrdering } from '../store/accessors';
import { TypeItem } from '../store/enums';
import { nameOf } from '../store/lists';
import { useShownStore } from '../store/shown';
import { useCms } from '../store/useCms';
import { usePictures } from './pictures';
import {
  buildModifierGroups,
  defaultQualifiers,
  isOptional,
  requiredGroupsMet,
  type SheetModifierGroup,
  type SheetModifierOption,
  startPreOrder,
  withoutOption,
} from './rules';
import { useOrder } from './useOrder';

const { neutral } = Colors.general;

interface OptionsProps {
  groups: SheetModifierGroup[];
  isChosen: (option: SheetModifierOption) => boolean;
  /**
   * Left out inside an option's sheet, where no option is locked.
   */
  isFixed?: (option: SheetModifierOption) => boolean;
  /** What the product costs so far, as text. */
  total: string;
}

/** What can be chosen with a product. An option with several groups of its own opens them in a sheet. */
export function Options({ groups, isChosen, isFixed, total }: OptionsProps) {
  const { modifierSelectorHandler } = useOrder();
  const [opened, setOpened] = useState<SheetModifierOption>();

  const press = (option: SheetModifierOption) => {
    // An option that has a parent opens no further sheet, whatever groups it has. One with a
    // single group doesn't open one either.
    const hasOwnSheet = !option.parent && (option.modifier_group_ids?.length ?? 0) > 1;
    modifierSelectorHandler(option);
    // A press on an option that counts as chosen goes to the order and opens nothing.
    if (hasOwnSheet && !isChosen(option)) setOpened(option);
  };

  // `max` decides the role and `min` the badge: a group with 1 for both is a radio group marked as
  // required.
  return (
    <>
      {groups.map(({ id, title, min, max, data }) => (
        <View key={id} role={max === 1 ? 'radiogroup' : 'group'} aria-label={title}>
          <View style={styles.head}>
            <Text.Heading size="s" strong level={2} style={styles.title}>
              {title}
            </Text.Heading>
            {min > 0 && <Badge label="Obligatorio" color="dark" />}
          </View>
          {data.map(option => (
            <Option
              key={option.id}
              option={option}
              isChosen={isChosen(option)}
              isFixed={isFixed?.(option)}
              onPress={() => press(option)}
            />
          ))}
        </View>
      ))}
      {opened && <OptionSheet option={opened} total={total} onClose={() => setOpened(undefined)} />}
    </>
  );
}

interface OptionProps {
  option: SheetModifierOption;
  isChosen: boolean;
  /** It can't be changed here. */
  isFixed?: boolean;
  onPress: () => void;
}

function Option({ option, isChosen, isFixed, onPress }: OptionProps) {
  const { getFullPlasticBagValues } = useCms();
  const { inList } = usePictures();
  const isOrdering = useIsOrdering();
  const isBag = getFullPlasticBagValues().includes(option.id);
  // A bag that can't be left out gets no control, and its row takes no press.
  const isNeeded = isBag && !isOptional(option);
  // Options of type `E` get a checkbox even where the group takes just one.
  const isOnlyOne = option.modifier_type !== TypeItem.E && option.group.max === 1;
  const name = nameOf(option);
  const description = option.description?.translations?.es?.trim();
  const cost = CurrencyFormat(centsToEuros(option.price ?? 0));
  // A bag at 10 cents reads `0,10 €`, an extra at 150 reads `+ 1,50 €`. One that excludes the
  // others of its group shows no price, though it counts in the total: a salad at 250 shows
  // nothing here.
  const price = isBag || !cost ? cost : isOnlyOne ? '' : `+ ${cost}`;
  // The label carries name, price and description, without the empty ones, since the row's name
  // and description are hidden from screen readers.
  const control = {
    checked: isChosen,
    disabled: isFixed,
    accessibilityLabel: [name, price, description].filter(Boolean).join(', '),
  };

  // A row ends in a picture when people aren't ordering, in nothing for a required bag, in a radio
  // button for one of a group, and in a checkbox otherwise. An optional bag gets the checkbox even
  // where one is allowed, so that it can be taken off again.
  return (
    // The control says it all to a screen reader; the rest of the row only makes it easier to hit.
    <Area
      accessible={false}
      tabIndex={-1}
      disabled={isFixed || isNeeded}
      onPress={onPress}
      style={styles.option}
    >
      <View aria-hidden importantForAccessibility="no-hide-descendants" style={styles.texts}>
        <Text.Body size="l" strong color={neutral[600]} numberOfLines={2}>
          {name}
        </Text.Body>
        {!!description && (
          <Text.Body size="s" numberOfLines={cost ? 2 : 3}>
            {description}
          </Text.Body>
        )}
      </View>
      {!!price && (
        <Text.Body size="m" strong={isBag}>
          {price}
        </Text.Body>
      )}
      {!isOrdering ? (
        <RemoteImage source={inList(option.image_url)} missing={null} style={styles.picture} />
      ) : isNeeded ? null : isOnlyOne && !isBag ? (
        <RadioButton {...control} size={23} onPress={onPress} />
      ) : (
        <View style={styles.checkbox}>
          <Checkbox {...control} size={21} checkIconSize={20} onCheck={onPress} />
        </View>
      )}
    </Area>
  );
}

interface OptionSheetProps {
  option: SheetModifierOption;
  total: string;
  onClose: () => void;
}

/** The choices that belong to an option. Who leaves before the required ones goes without it. */
function OptionSheet({ option, total, onClose }: OptionSheetProps) {
  const menu = useShownStore(store => store.menu);
  const { inDetail, inList } = usePictures();
  const { getFullPlasticBagValues } = useCms();
  const { preOrder, addProductToPreOrder, selectedModifierHandler } = useOrder();
  const { id, group, title, description } = option;
  // Stays the same object while the ids do; a new one on each render would rebuild `groups` each
  // time.
  const parent = useMemo(() => ({ groupId: group.id, id }), [group.id, id]);
  const groups = useMemo(() => buildModifierGroups(option, menu, parent), [option, menu, parent]);

  // The press has already gone to the order; this starts the option's own groups in it with their
  // defaults, under `parent`.
  const start = useEffectEvent(() => {
    const defaults = defaultQualifiers(groups, getFullPlasticBagValues());
    addProductToPreOrder(startPreOrder(preOrder, option, defaults, parent));
  });
  // Once per opening: `Options` unmounts the sheet when it closes.
  useEffect(() => start(), []);

  const isComplete = requiredGroupsMet(preOrder, groups, parent);
  const leave = () => {
    // With a group of min 1 still empty, closing takes the option out of the order, so it isn't
    // left there half chosen. The button skips this check, as it is disabled until the groups are
    // complete.
    if (!isComplete) addProductToPreOrder(withoutOption(preOrder, parent));
    onClose();
  };

  return (
    <DishSheet
      visible
      onClose={leave}
      image={inDetail(option.image_url)}
      fallbackImage={inList(option.image_url)}
      heading={title?.translations?.es ?? ''}
      footer={
        <View style={styles.footer}>
          <Button label={`Continuar (${total})`} disabled={!isComplete} onPress={onClose} />
        </View>
      }
    >
      <Text.Body size="m">{description?.translations?.es?.trim()}</Text.Body>
      <Options groups={groups} isChosen={selectedModifierHandler} total={total} />
    </DishSheet>
  );
}

/**
 * The minimum height of 48 keeps a row easy to hit even with a single line of text.
 */
const styles = StyleSheet.create({
  head: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: Spacer.spacer8,
    marginTop: Spacer.spacer32,
  },
  title: { flexShrink: 1 },
  option: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacer.spacer12,
    minHeight: 48,
    paddingVertical: Spacer.spacer8,
    borderBottomWidth: 1,
    borderColor: neutral[300],
  },
  texts: { flex: 1 },
  // The room that it keeps for a label.
  checkbox: { marginRight: -Spacer.spacer8 },
  picture: { width: 90, height: 90, borderRadius: BorderRadius.border8 },
  footer: {
    paddingHorizontal: Spacer.spacer24,
    paddingTop: Spacer.spacer16,
    borderTopWidth: 1,
    borderColor: neutral[300],
  },
});
