/*
 * Computes the style of one row in an option list from its place and state. It is memoised on the
 * three flags, so a row keeps the same style object until one of them changes.
 */
import { useMemo } from 'react';
import { StyleSheet } from 'react-native';

import { BorderRadius, Colors, Spacer } from '@/theme';

const { neutral } = Colors.general;

/**
 * A flag left out counts as false, which gives a white row with square corners and no line below.
 */
interface OptionLook {
  selected?: boolean;
  isHeader?: boolean;
  isLast?: boolean;
}

/** The rows of a list of options. */
export const useModalStyles = ({ selected, isHeader, isLast }: OptionLook) =>
  useMemo(() => {
    // Only the outer corners of the list are rounded: the top pair on the header, the bottom pair
    // on the last row.
    const top = isHeader ? BorderRadius.border8 : 0;
    const bottom = isLast ? BorderRadius.border8 : 0;
    return StyleSheet.create({
      optionView: {
        flex: 1,
        flexDirection: 'row',
        alignItems: 'center',
        justifyContent: 'space-between',
        paddingHorizontal: Spacer.spacer16,
        paddingVertical: Spacer.spacer16 - Spacer.spacer2,
        backgroundColor: selected ? neutral[200] : neutral.white,
        borderBottomWidth: isHeader ? 1 : 0,
        borderBottomColor: neutral[300],
        borderTopLeftRadius: top,
        borderTopRightRadius: top,
        borderBottomLeftRadius: bottom,
        borderBottomRightRadius: bottom,
      },
    });
  }, [selected, isHeader, isLast]);
