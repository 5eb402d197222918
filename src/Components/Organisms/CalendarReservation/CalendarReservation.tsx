/*
 * Shows one month at a time and lets people choose a day that is on offer. `value` gives the
 * opening month and the selection; after that the arrows move the month, and a press on a
 * `DayCell` goes through `choose` to the owner's callbacks. Months and days are kept as "YYYY-MM"
 * and "YYYY-MM-DD" texts, whose alphabetical order is also their order in time, so they are
 * compared as plain strings. That holds only while each part keeps its leading zeros.
 */
import { useEffect, useEffectEvent, useMemo, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { Icon } from '@/Components/Atoms/Icon';
import { Pressable, touchSlop } from '@/Components/Atoms/Pressable';
import { Text } from '@/Components/Atoms/Text';
import { usePresent } from '@/core/clock/present';
import { dayjs, inMadrid } from '@/core/dates';
import { BorderRadius, Colors, Spacer, useThemeContext } from '@/theme';

import { chosen } from '../../Molecules/chosen';
import { useOwnCopy } from '../../Molecules/useOwnCopy';
import { type Day, monthWeeks, nameMonths, weekdays } from './month';

const { neutral } = Colors.general;

interface CalendarReservationProps {
  /** The chosen day, "YYYY-MM-DD", or empty. */
  value?: string;
  /** The first day that can no longer be booked. */
  calendarLimit?: string;
  /** The days on offer. */
  marked?: Record<string, { enabled?: boolean }>;
  onChange?: (day: string) => void;
  addStep: (step: 'date', day: string) => void;
}

export function CalendarReservation({
  value = '',
  calendarLimit = '',
  marked = {},
  onChange,
  addStep,
}: CalendarReservationProps) {
  // The day in Madrid, whatever the device's time zone.
  const today = usePresent(now => inMadrid(now).format('YYYY-MM-DD'));
  const thisMonth = today.slice(0, 7);
  const chosenMonth = value.slice(0, 7);
  // The later of the two months, so an empty or past `value` opens on the current one. This is
  // only the starting point: a later change of `value` doesn't turn the page.
  const [month, setMonth] = useState(chosenMonth > thisMonth ? chosenMonth : thisMonth);
  // A copy of its own lets a press show even where the owner passes no `value`.
  const [selected, setSelected] = useOwnCopy(value);

  // An effect event, so a new `addStep` function from the owner doesn't announce the same day
  // again.
  const announce = useEffectEvent((day: string) => addStep('date', day));
  // Also runs on mount, so a day that is given from the start is announced without a press.
  useEffect(() => {
    if (value) announce(value);
  }, [value]);

  // Built in UTC, as are the limit and the days compared with it, so no time zone can shift a
  // date.
  const shown = useMemo(() => dayjs.utc(`${month}-01`), [month]);
  // Without a valid limit the forward arrow stays open, but `isBefore` is false for each day and
  // none can be booked.
  const limit = dayjs.utc(calendarLimit);
  const lastMonth = limit.isValid() ? limit.format('YYYY-MM') : undefined;
  // Counts from the first of the month, so the year rolls over by itself: "2024-12" plus 1 gives
  // "2025-01".
  const move = (months: number) => setMonth(shown.add(months, 'month').format('YYYY-MM'));

  // Doesn't check the day again: the cells that call it are disabled unless their day is bookable.
  const choose = (day: string) => {
    onChange?.(day);
    setSelected(day);
    addStep('date', day);
  };

  return (
    <View>
      <View style={styles.header}>
        <Arrow
          icon="chevron-left"
          label="Mes anterior"
          disabled={month <= thisMonth}
          onPress={() => move(-1)}
        />
        <Text.Body size="m" strong level={2} aria-live="polite">
          {`${nameMonths[shown.month()]} ${shown.year()}`}
        </Text.Body>
        <Arrow
          icon="chevron-right"
          label="Mes siguiente"
          disabled={lastMonth !== undefined && month >= lastMonth}
          onPress={() => move(1)}
        />
      </View>
      <View style={styles.week} aria-hidden importantForAccessibility="no-hide-descendants">
        {weekdays.map(({ id }) => (
          <View key={id} style={styles.place}>
            <Text.Body size="m" strong>
              {id}
            </Text.Body>
          </View>
        ))}
      </View>
      {monthWeeks(shown).map((week, row) => (
        <View key={row} style={styles.week}>
          {week.map((day, weekday) => (
            <View key={weekday} style={styles.place}>
              {day && (
                <DayCell
                  day={day}
                  label={[
                    day.text === today && 'Hoy',
                    `${weekdays[weekday]!.name} ${day.number} de ${nameMonths[shown.month()]}`,
                  ]
                    .filter(Boolean)
                    .join(', ')}
                  isToday={day.text === today}
                  isSelected={day.text === selected}
                  isBookable={
                    !!marked[day.text]?.enabled &&
                    day.text >= today &&
                    dayjs.utc(day.text).isBefore(limit)
                  }
                  onPress={choose}
                />
              )}
            </View>
          ))}
        </View>
      ))}
    </View>
  );
}

interface DayCellProps {
  day: Day;
  /**
   * The spoken name, such as "Hoy, Miércoles 1 de Mayo"; the cell itself shows just the number.
   */
  label: string;
  isToday: boolean;
  isSelected: boolean;
  /**
   * Enabled in `marked`, not before today and strictly before the limit.
   */
  isBookable: boolean;
  onPress: (day: string) => void;
}

function DayCell({ day, label, isToday, isSelected, isBookable, onPress }: DayCellProps) {
  const { primary } = useThemeContext();
  // Being unavailable outweighs being selected: such a day keeps the selection's background but
  // has a grey number.
  const color = !isBookable ? neutral[400] : isSelected ? neutral.white : neutral[600];
  return (
    <Pressable
      aria-label={label}
      {...chosen(isSelected)}
      disabled={!isBookable}
      onPress={() => onPress(day.text)}
      style={styles.touch}
    >
      <View
        style={[
          styles.day,
          !isBookable && styles.unavailable,
          isSelected ? { backgroundColor: primary } : isToday && styles.today,
        ]}
      >
        <Text.Body size="m" strong color={color} allowFontScaling={false}>
          {day.number}
        </Text.Body>
      </View>
    </Pressable>
  );
}

interface ArrowProps {
  icon: string;
  label: string;
  disabled: boolean;
  onPress: () => void;
}

/**
 * `touchSlop` gets the icon's size, so the 21s have to change together.
 */
const Arrow = ({ icon, label, disabled, onPress }: ArrowProps) => (
  <Pressable aria-label={label} disabled={disabled} onPress={onPress} hitSlop={touchSlop(21)}>
    <Icon iconName={icon} width={21} height={21} fill={disabled ? neutral[400] : neutral[600]} />
  </Pressable>
);

/**
 * The weekday names and the days share `week` and `place`, which keeps the seven columns in line.
 * `touch` fills the whole place, so the area to press is larger than the 32-point square that is
 * seen.
 */
const styles = StyleSheet.create({
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    padding: Spacer.spacer12,
    borderBottomWidth: 1,
    borderBottomColor: neutral[300],
  },
  week: { flexDirection: 'row' },
  place: { flex: 1, height: 44, alignItems: 'center', justifyContent: 'center' },
  touch: { width: '100%', height: '100%', alignItems: 'center', justifyContent: 'center' },
  day: {
    width: 32,
    height: 32,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: BorderRadius.border4,
    backgroundColor: neutral.white,
  },
  unavailable: { backgroundColor: neutral[200] },
  today: { borderWidth: 2, borderColor: neutral[400] },
});
