/*
 * Shows a label with its value, as a plain row or, when there are children, as the head of a
 * collapsible that holds them. Both forms draw the same rule below, so they can be mixed in one
 * list.
 */
import { type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { Text } from '@/Components/Atoms/Text';
import { Collapsable } from '@/Components/Molecules/Collapsable';
import { Colors, Spacer } from '@/theme';

import { useProfileTexts } from './texts';

const { neutral } = Colors.general;

interface UserInfoItemProps {
  label: string;
  /**
   * Missing and empty are treated alike in the plain row: both show the notSpecified text in
   * neutral 400 instead of 500. The collapsible gets the value unchanged.
   */
  value?: string;
  /** What the value stands for, to be unfolded. */
  children?: ReactNode;
}

/** A datum of the member under its name. */
export function UserInfoItem({ label, value, children }: UserInfoItemProps) {
  // Read before the branch, because hooks have to run in the same order whether or not there are
  // children.
  const { notSpecified } = useProfileTexts().personalInformation.userInfoItem;
  if (children)
    return (
      <View style={styles.ruled}>
        <Collapsable mode="white" title={label} subtitle={value} mainContainerStyle={styles.head}>
          {children}
        </Collapsable>
      </View>
    );
  return (
    <View accessible style={[styles.item, styles.ruled]}>
      <Text.Body size="m" strong>
        {label}
      </Text.Body>
      <Text.Body size="m" color={neutral[value ? 500 : 400]}>
        {value || notSpecified}
      </Text.Body>
    </View>
  );
}

const styles = StyleSheet.create({
  item: { paddingVertical: Spacer.spacer8 },
  ruled: { borderBottomWidth: 1, borderBottomColor: neutral[300] },
  head: { paddingHorizontal: 0, borderBottomWidth: 0 },
});
