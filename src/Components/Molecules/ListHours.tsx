/*
 * Shows the hours on offer as pressable cells, four to a row, in a lunch and a dinner grid or in a
 * single one. groupHours gives each hour its position in data, and the cell whose position equals
 * that of value is the selected one. The caller's header is drawn from the same groups. When value
 * is not among the hours, the booking's hour step is cleared, unless notFromReserve is set.
 */
import {
  memo,
  type ReactNode,
  useCallback,
  useEffect,
  useEffectEvent,
  useLayoutEffect,
  useRef,
} from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { Pressable } from '@/Components/Atoms/Pressable';
import { Text } from '@/Components/Atoms/Text';
import { neighbours } from '@/Components/neighbours';
import { BorderRadius, Colors, Spacer, useThemeContext } from '@/theme';

import { chosen } from './chosen';

const { neutral } = Colors.general;

export interface HourGroups {
  launch: HourEntry[];
  /**
   * Absent when there is one grid for everything; an empty list when the day is split but has no
   * hour from 17:00 on.
   */
  dinner?: HourEntry[];
}

interface HourEntry {
  hour: string;
  /** Position among the hours offered. */
  id: number;
}

/** Texts "HH:mm" sort by time; a night service goes on beyond "24:00". */
export function groupHours(hours: string[], disableDinnerTime = false): HourGroups {
  // Numbered before the split, so that ids stay positions in the whole list: of 13:00 and 21:00,
  // the dinner entry keeps id 1, which is what data.indexOf('21:00') finds.
  const entries = hours.map((hour, id) => ({ hour, id }));
  if (disableDinnerTime) return { launch: entries };
  return {
    launch: entries.filter(({ hour }) => hour < '17:00'),
    dinner: entries.filter(({ hour }) => hour >= '17:00'),
  };
}

interface ListHoursProps {
  data: string[];
  value: string;
  onChange: (hour: string) => void;
  /** One grid without headings. */
  disableDinnerTime?: boolean;
  /** Leaves the hour of the booking in progress alone. */
  notFromReserve?: boolean;
  headerComponent: (groups: HourGroups) => ReactNode;
}

export function ListHours({
  data,
  value,
  onChange,
  disableDinnerTime = false,
  notFromReserve = false,
  headerComponent,
}: ListHoursProps) {
  const { clearStep } = neighbours.useReservation();
  const groups = groupHours(data, disableDinnerTime);
  // It is -1 when value is not offered, which matches no id, so no cell is marked. If an hour came
  // twice, only its first cell would be.
  const selected = data.indexOf(value);

  // Reads the newest clearStep without being a dependency; otherwise a new function from
  // useReservation could run the effect again although the selection is the same.
  const forgetHour = useEffectEvent(() => clearStep('hour'));
  // Runs on mounting too, so an empty value clears the step straight away.
  useEffect(() => {
    if (selected === -1 && !notFromReserve) forgetHour();
  }, [selected, notFromReserve]);

  // The same one for good: a change of the hour then redraws two cells only.
  const latestOnChange = useRef(onChange);
  // Without a dependency list it runs after every commit, so a press reaches the handler of the
  // latest render even though choose never changes.
  useLayoutEffect(() => {
    latestOnChange.current = onChange;
  });
  const choose = useCallback((hour: string) => latestOnChange.current(hour), []);

  return (
    <ScrollView bounces={false} overScrollMode="never" keyboardShouldPersistTaps="handled">
      {headerComponent(groups)}
      {!disableDinnerTime && groups.launch.length > 0 && <Title>Comida</Title>}
      <Grid hours={groups.launch} selected={selected} onChange={choose} />
      {!!groups.dinner?.length && (
        <>
          <Title>Cena</Title>
          <Grid hours={groups.dinner} selected={selected} onChange={choose} />
        </>
      )}
    </ScrollView>
  );
}

const Title = ({ children }: { children: string }) => (
  <Text.Body size="m" strong level={2} style={styles.title}>
    {children}
  </Text.Body>
);

interface GridProps {
  hours: HourEntry[];
  selected: number;
  onChange: (hour: string) => void;
}

const Grid = ({ hours, selected, onChange }: GridProps) => (
  <View style={styles.grid}>
    {hours.map(({ hour, id }) => (
      <Cell key={id} hour={hour} isSelected={id === selected} onChange={onChange} />
    ))}
  </View>
);

interface CellProps {
  hour: string;
  isSelected: boolean;
  onChange: (hour: string) => void;
}

/**
 * The comparison of memo is shallow: text, boolean and the lasting choose pass it. An object or a
 * function made on each render among the props would redraw every cell.
 */
const Cell = memo(function Cell({ hour, isSelected, onChange }: CellProps) {
  const { primary } = useThemeContext();
  return (
    <Pressable
      aria-label={hour}
      {...chosen(isSelected)}
      onPress={() => onChange(hour)}
      dimmed={false}
      style={styles.cell}
    >
      {({ pressed }) => (
        <View
          style={[
            styles.box,
            pressed && styles.pressed,
            isSelected && { backgroundColor: primary, borderColor: primary },
          ]}
        >
          <Text.Body size="m" strong color={isSelected ? neutral.white : neutral[600]}>
            {hour}
          </Text.Body>
        </View>
      )}
    </Pressable>
  );
});

/**
 * The gap between cells is a margin of the box inside, since a margin on the cells themselves
 * would make four times 25% wider than the row.
 */
const styles = StyleSheet.create({
  title: { marginTop: Spacer.spacer16 },
  grid: { flexDirection: 'row', flexWrap: 'wrap' },
  cell: { width: '25%' },
  box: {
    alignItems: 'center',
    margin: Spacer.spacer4,
    padding: Spacer.spacer8,
    borderWidth: 1,
    borderRadius: BorderRadius.border4,
    borderColor: neutral[300],
    backgroundColor: neutral.white,
  },
  pressed: { backgroundColor: neutral[300] },
});
