/*
 * Lists the opening hours of the week, one block for each line that `linesOfWeek` makes of the
 * hours and closures, or a sentence when it makes none.
 */
import { StyleSheet, View } from 'react-native';

import { Text } from '@/Components/Atoms/Text';
import type { ScheduleEntry } from '@/core/openingHours';
import { Spacer } from '@/theme';

import { linesOfWeek } from './week';

interface SchedulesProps {
  data: ScheduleEntry[];
  /** The closures. */
  hoursClosed: ScheduleEntry[];
}

export function Schedules({ data, hoursClosed }: SchedulesProps) {
  const lines = linesOfWeek(data, hoursClosed);
  // Tests the lines, not `data`: entries whose day isn't recognised make no line, so the sentence
  // can show for a list that isn't empty.
  if (!lines.length) return <Text.Body size="m">No conocemos su horario.</Text.Body>;
  return (
    <View style={styles.lines}>
      {lines.map(({ day, hours }, i) => (
        <View key={i}>
          <Text.Body size="m" strong>
            {day}
          </Text.Body>
          <Text.Body size="m">{hours}</Text.Body>
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({ lines: { gap: Spacer.spacer12 } });
