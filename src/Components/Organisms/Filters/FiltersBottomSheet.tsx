/*
 * Lets a filter selection be edited as a draft and hands it over on 'Aplicar'. Presses go through
 * toggleOption into the draft; closing by the icon puts the caller's set back, and clearing
 * empties the draft and tells the caller at once. The caller opens the sheet through
 * bottomSheetRef, and the actions here close it through the same ref.
 */
import { type RefObject, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { Button } from '@/Components/Atoms/Button';
import { Icon } from '@/Components/Atoms/Icon';
import { Text } from '@/Components/Atoms/Text';
import { neighbours } from '@/Components/neighbours';
import { BottomSheet, type BottomSheetHandle } from '@/Components/Organisms/BottomSheet';
import { config } from '@/core/config';
import { FlowType } from '@/core/ordering/flowType';
import { Colors, Spacer } from '@/theme';

import { FilterSegment } from './FilterSegment';
import { chosenOptions, clearOptions, toggleOption } from './selection';
import type { FilterChoice, FilterOptionData, FilterSet } from './types';

interface FiltersBottomSheetProps<Option extends FilterOptionData> {
  /** Opens the sheet. */
  bottomSheetRef: RefObject<BottomSheetHandle | null>;
  /**
   * Compared by reference, so a new object with equal content also replaces the draft.
   */
  filters: FilterSet<Option>;
  testID: string;
  handleFiltersSelected: (choice: FilterChoice<Option>) => void;
  clearFilters: () => void;
  /** Id of an option that excludes all others, such as one that stands for all. */
  toggleSelectWith?: Option['id'];
  /** The neutral look of cross-brand screens. */
  duduv?: boolean;
}

/** Lets the guest pick among groups of options; nothing counts until it is applied. */
export function FiltersBottomSheet<Option extends FilterOptionData>({
  bottomSheetRef,
  filters,
  testID,
  handleFiltersSelected,
  clearFilters,
  toggleSelectWith,
  duduv = false,
}: FiltersBottomSheetProps<Option>) {
  const { flowType } = neighbours.useTAD();
  const [given, setGiven] = useState(filters);
  const [draft, setDraft] = useState(filters);
  // Setting state during render makes React start again with the new draft before anything is
  // drawn, where an effect would first show the old set. The given set must be stored as well, or
  // the condition would hold for ever and the render would loop.
  if (given !== filters) {
    setGiven(filters);
    setDraft(filters);
  }

  // Who orders to take away looks for restaurants that offer it, whatever else is chosen.
  const isFixed = ({ OMN_ServiceId__c: service }: Option) =>
    flowType === FlowType.TAKE_AWAY &&
    service !== undefined &&
    String(service) === config('TAKE_AWAY_SERVICE');

  const close = () => bottomSheetRef.current?.close();
  // The draft lives in this component and not in the sheet, so without the reset the dropped
  // presses would be back at the next opening.
  const cancel = () => {
    setDraft(filters);
    close();
  };
  // Hands over every segment, including those with no option chosen.
  const apply = () => {
    handleFiltersSelected(chosenOptions(draft));
    close();
  };
  // An option stays only if it is both selected and fixed, so clearing never switches one on. With
  // 'Recoger' fixed and 'Terraza' chosen beside it, 'Recoger' alone remains.
  const clear = () => {
    setDraft(clearOptions(draft, isFixed));
    clearFilters();
    close();
  };

  return (
    <BottomSheet ref={bottomSheetRef} testID={testID} customCloseIconAction={cancel}>
      <View style={styles.content}>
        <View style={styles.heading}>
          <Icon iconName="sliders" fill={Colors.general.neutral[500]} />
          <Text.Heading size="s" strong level={1}>
            Filtrar por
          </Text.Heading>
        </View>
        {draft.segments.map(segment => (
          <FilterSegment
            key={segment.id}
            segment={segment}
            duduv={duduv}
            testID={testID}
            onPress={option => {
              // A fixed option ignores presses both ways. Its service id may be a number or a
              // string, which is why isFixed compares it as text.
              if (isFixed(option)) return;
              const pressed = { segmentId: segment.id, id: option.id };
              // Builds on the latest draft, so two presses before the next render both count.
              setDraft(held => toggleOption(held, pressed, toggleSelectWith));
            }}
          />
        ))}
        <View style={styles.buttons}>
          <Button
            mode="text"
            size="medium"
            label="Borrar todos"
            duduv={duduv}
            onPress={clear}
            testID={`${testID}-deleteAllFiltersButton`}
          />
          <Button
            size="medium"
            label="Aplicar"
            duduv={duduv}
            onPress={apply}
            style={styles.wide}
            testID={`${testID}-applyButton`}
          />
        </View>
      </View>
    </BottomSheet>
  );
}

const styles = StyleSheet.create({
  content: { marginHorizontal: Spacer.spacer24 },
  heading: { flexDirection: 'row', alignItems: 'center', gap: Spacer.spacer8 },
  buttons: { marginVertical: Spacer.spacer16, gap: Spacer.spacer8 },
  wide: { width: '100%' },
});
