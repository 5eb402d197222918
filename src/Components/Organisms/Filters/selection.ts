import { capitalizeFirstLetter } from '@/core/text';

import type { FilterChoice, FilterOptionData, FilterSegmentData, FilterSet } from './types';

type OptionId = FilterOptionData['id'];

const withSelection = <Option extends FilterOptionData>(
  { segments }: FilterSet<Option>,
  isSelected: (option: Option, segment: FilterSegmentData<Option>) => boolean,
): FilterSet<Option> => ({
  segments: segments.map(segment => ({
    ...segment,
    options: segment.options.map(option => ({
      ...option,
      isSelected: isSelected(option, segment),
    })),
  })),
});

/**
 * The set after a press on an option. An exclusive option, such as one that stands for all,
 * never stays selected beside another; with one, single-choice segments empty each other too.
 */
export const toggleOption = <Option extends FilterOptionData>(
  set: FilterSet<Option>,
  pressed: { segmentId: string; id: OptionId },
  exclusive?: OptionId,
): FilterSet<Option> =>
  withSelection(set, ({ id, isSelected }, segment) => {
    const isHere = segment.id === pressed.segmentId;
    if (exclusive !== undefined) {
      if (pressed.id === exclusive) return id === exclusive;
      if (id === exclusive) return false;
    } else if (!isHere) return isSelected;

    if (isHere && id === pressed.id) return !isSelected;
    return segment.multipleselection && isSelected;
  });

export const clearOptions = <Option extends FilterOptionData>(
  set: FilterSet<Option>,
  isKept: (option: Option) => boolean,
) => withSelection(set, option => option.isSelected && isKept(option));

export const chosenOptions = <Option extends FilterOptionData>({
  segments,
}: FilterSet<Option>): FilterChoice<Option> =>
  segments.map(({ id, options }) => ({
    id,
    options: options.filter(({ isSelected }) => isSelected),
  }));

/** How the sheet writes an option: "Cerca de ti" becomes "Cerca De ti", "TERRAZA" "Terraza". */
export function sentenceToUpperCase(label: string): string {
  if (label === "Quenta's") return 'Quentas';
  const words = label.split(' ');
  if (words.length === 1) return label === 'KIRO' ? label : capitalizeFirstLetter(label);
  return words.map((word, i) => (i % 2 ? capitalizeFirstLetter(word) : word)).join(' ');
}
