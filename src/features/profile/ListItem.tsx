/*
 * Draws a pressable row: an icon, a title cut to one line with an optional description under it,
 * and an optional second icon. The whole row takes the press, as neither icon has a handler of its
 * own. The rule below belongs to the part beside the left icon, so it doesn't run under that icon.
 */
import { StyleSheet, View } from 'react-native';

import { Icon } from '@/Components/Atoms/Icon';
import { Pressable } from '@/Components/Atoms/Pressable';
import { Text } from '@/Components/Atoms/Text';
import { Colors, Spacer } from '@/theme';

const { neutral } = Colors.general;

interface ListItemProps {
  title: string;
  /**
   * With a description the left icon moves up towards the title; without one, or with an empty
   * string, it is centred.
   */
  description?: string;
  leftIconName: string;
  rightIconName?: string;
  /**
   * Leaves the bottom border transparent rather than taking it away, so the last row keeps the
   * same measurements as the others.
   */
  isLast?: boolean;
  onPress: () => void;
}

/** A row that leads somewhere. */
export const ListItem = (props: ListItemProps) => (
  <Pressable onPress={props.onPress} style={styles.row}>
    <View style={[styles.icon, !!props.description && styles.top]}>
      <Icon iconName={props.leftIconName} fill={neutral[500]} />
    </View>
    <View style={[styles.rest, !props.isLast && styles.ruled]}>
      <View style={styles.texts}>
        <Text.Body size="l" numberOfLines={1}>
          {props.title}
        </Text.Body>
        {!!props.description && (
          <Text.Body size="s" color={neutral[500]}>
            {props.description}
          </Text.Body>
        )}
      </View>
      {props.rightIconName && <Icon iconName={props.rightIconName} fill={neutral[600]} />}
    </View>
  </Pressable>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', minHeight: 64 },
  icon: { justifyContent: 'center', marginRight: Spacer.spacer20 },
  top: { justifyContent: 'flex-start', paddingTop: Spacer.spacer8 },
  rest: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacer.spacer8,
    borderBottomWidth: 1,
    borderBottomColor: 'transparent',
  },
  ruled: { borderBottomColor: neutral[300] },
  texts: { flex: 1 },
});
