/*
 * Draws one row of a question list and opens the answer when pressed. It passes on the question's
 * id and not the answer, which the next screen looks up for itself.
 */
import { StyleSheet, View } from 'react-native';

import { Icon } from '@/Components/Atoms/Icon';
import { Pressable } from '@/Components/Atoms/Pressable';
import { Text } from '@/Components/Atoms/Text';
import { SCREEN_NAMES, useNavigation } from '@/core/navigation';
import { Colors, Spacer, type SpacerName } from '@/theme';

const { neutral } = Colors.general;

interface QuestionItemProps {
  id: string;
  question: string;
  /**
   * An empty one is turned into false before it is drawn, since React Native doesn't accept a bare
   * string inside a View.
   */
  category?: string;
  /**
   * On unless told otherwise; the lists turn it off for their last row.
   */
  showBorderBottom?: boolean;
  /**
   * A key into Spacer and not a number of points.
   */
  paddingVertical?: SpacerName;
  /**
   * Doesn't change the row: it goes along as a route parameter, and the answer's screen acts on
   * it.
   */
  withAlertInfo?: boolean;
}

/** A question that opens its answer. */
export function QuestionItem({
  id,
  question,
  category,
  showBorderBottom = true,
  paddingVertical = 'spacer12',
  withAlertInfo,
}: QuestionItemProps) {
  const navigation = useNavigation();
  return (
    <Pressable
      accessibilityRole="button"
      onPress={() =>
        navigation.navigate(SCREEN_NAMES.QUESTION_ANSWER, { questionId: id, withAlertInfo })
      }
      style={[
        styles.row,
        { paddingVertical: Spacer[paddingVertical] },
        showBorderBottom && styles.ruled,
      ]}
    >
      <View style={styles.text}>
        <Text.Body size="l" color={neutral[600]}>
          {question}
        </Text.Body>
        {!!category && (
          <Text.Body size="s" color={neutral[500]}>
            {category}
          </Text.Body>
        )}
      </View>
      <Icon iconName="chevron-right" width={24} height={24} fill={neutral[500]} />
    </Pressable>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  ruled: { borderBottomWidth: 1, borderColor: neutral[300] },
  text: { flex: 1 },
});
