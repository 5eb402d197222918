/*
 * Draws one child as a row with the full name and, below it, the birth date and age. The same row
 * serves for reading and for editing: the caller's `onRemove` decides whether it can be removed.
 */
import { StyleSheet, View } from 'react-native';

import { Icon } from '@/Components/Atoms/Icon';
import { Text } from '@/Components/Atoms/Text';
import { clock } from '@/core/clock';
import { ageOf, writtenDay } from '@/core/dates';
import type { MemberChild } from '@/features/account';
import { Colors, Spacer } from '@/theme';

import { useProfileTexts } from '../texts';

const { neutral, info } = Colors.general;

/**
 * Joins only the parts that are there, so an empty second surname leaves no stray blank: "Leo",
 * "Gil" and "" give "Leo Gil". With no parts at all the result is an empty string.
 */
export const fullName = ({ nombre, apellido1, apellido2 }: Partial<MemberChild>) =>
  [nombre, apellido1, apellido2].filter(Boolean).join(' ');

interface ChildItemProps {
  child: MemberChild;
  /**
   * The last row goes without the minimum height and the padding that set rows apart.
   */
  isLast: boolean;
  /**
   * Left out, no minus icon is drawn.
   */
  onRemove?: () => void;
}

/** A child of the member. */
export function ChildItem({ child, isLast, onRemove }: ChildItemProps) {
  const { years } = useProfileTexts().personalInformation.userInfoItem;
  // The age is worked out from this written form, not from the stored date. When it comes out
  // empty, the second line stays blank instead of showing an age.
  const birthday = writtenDay(child.fechaNacimiento);
  return (
    <View style={[styles.row, !isLast && styles.apart]}>
      <Icon iconName="kids-zone" width={20} height={20} fill={neutral[600]} />
      <View style={styles.texts}>
        <Text.Body size="m">{fullName(child)}</Text.Body>
        <Text.Body size="s" color={neutral[500]}>
          {birthday ? `${birthday} (${ageOf(birthday, clock.now())} ${years})` : ''}
        </Text.Body>
      </View>
      {onRemove && (
        <Icon
          iconName="minus"
          width={20}
          height={20}
          fill={info[0]}
          accessibilityLabel={`Quitar a ${fullName(child)}`}
          onPress={onRemove}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: Spacer.spacer12 },
  apart: { minHeight: 54, paddingBottom: Spacer.spacer8 },
  texts: { flex: 1 },
});
