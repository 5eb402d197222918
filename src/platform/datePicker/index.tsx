/*
 * Shows a dialog for picking a day, given and returned as year-month-day text. iOS gets a spinner
 * in a modal of its own, which keeps the turning wheel's day to itself until it is confirmed.
 * Elsewhere the Android system dialog is opened by a call when the component mounts, and dismissed
 * when it unmounts. Both are mounted only while `visible` is true, so each showing starts from the
 * `date` given.
 */
import DateTimePicker, { DateTimePickerAndroid } from '@react-native-community/datetimepicker';
import { useEffect, useEffectEvent, useState } from 'react';
import { Keyboard, Platform, Pressable, StyleSheet, Text, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { Modal } from '../modal';
import type { DatePickerComponent, DatePickerProps } from './types';

export type { DatePickerProps } from './types';

// The wheel turns in the phone's own time zone, so days go in and out as local ones.
const toLocal = (day: string) => new Date(`${day}T12:00:00`);
/**
 * Months count from 0, hence the added 1, and short parts are padded: 5 March 2024 gives
 * 2024-03-05. `toISOString` would read the day in UTC, which can be the one before or after.
 */
const toDay = (date: Date) =>
  [date.getFullYear(), date.getMonth() + 1, date.getDate()]
    .map(part => String(part).padStart(2, '0'))
    .join('-');

/** A dialog to pick a day; nothing is drawn while it isn't visible. */
export const DatePicker: DatePickerComponent = props => {
  // Leaving the dialog out, rather than hiding it, is what closes it and drops a day that was
  // picked but not confirmed.
  if (!props.visible) return null;
  return Platform.OS === 'ios' ? <WheelDialog {...props} /> : <SystemDialog {...props} />;
};

/** The component of the same package would open its dialog anew, day and all, at every drawing. */
function SystemDialog(props: DatePickerProps) {
  // Reads the props at the moment of opening. As an effect event it needn't be a dependency of the
  // effect below, so new props don't open the dialog again.
  const open = useEffectEvent(() => {
    const { title, confirmText = 'Aceptar', cancelText = 'Cancelar', date } = props;
    const { earliest, latest, onConfirm, onCancel } = props;
    // A dialog that fails to open ends like a cancelled one, so the caller hears of it through
    // `onCancel`.
    DateTimePickerAndroid.open({
      mode: 'date',
      title,
      value: toLocal(date),
      minimumDate: toLocal(earliest),
      maximumDate: toLocal(latest),
      positiveButton: { label: confirmText },
      negativeButton: { label: cancelText },
      onValueChange: (_, picked) => onConfirm(toDay(picked)),
      onDismiss: onCancel,
      onError: onCancel,
    });
  });
  // The empty list ties the dialog to mounting and unmounting, not to renders.
  useEffect(() => {
    open();
    // The dialog may be closed already by then. A rejected dismissal is swallowed, so it doesn't
    // surface as an unhandled rejection.
    return () => void DateTimePickerAndroid.dismiss('date').catch(() => undefined);
  }, []);
  // The system draws the dialog outside React's tree.
  return null;
}

function WheelDialog({
  title,
  confirmText = 'Aceptar',
  cancelText = 'Cancelar',
  date,
  earliest,
  latest,
  onConfirm,
  onCancel,
}: DatePickerProps) {
  // Set from `date` on mounting only. The wheel changes this state, and the caller hears of a day
  // when the confirm button is pressed.
  const [picked, setPicked] = useState(() => toLocal(date));
  // Keeps the card clear of the screen's lower edge: an inset of 34 gives a padding of 34, and one
  // of 0 gives 12.
  const { bottom } = useSafeAreaInsets();
  // It would stand over the wheel.
  useEffect(() => Keyboard.dismiss(), []);
  return (
    <Modal transparent animationType="fade" onRequestClose={onCancel}>
      <View style={[styles.shade, { paddingBottom: Math.max(bottom, 12) }]}>
        <View accessibilityViewIsModal style={styles.card}>
          <Text accessibilityRole="header" style={styles.title}>
            {title}
          </Text>
          <DateTimePicker
            mode="date"
            display="spinner"
            locale="es"
            themeVariant="light"
            value={picked}
            minimumDate={toLocal(earliest)}
            maximumDate={toLocal(latest)}
            onValueChange={(_, next) => setPicked(next)}
          />
          <View style={styles.buttons}>
            <Pressable accessibilityRole="button" onPress={onCancel} style={styles.button}>
              <Text style={styles.label}>{cancelText}</Text>
            </Pressable>
            <Pressable
              accessibilityRole="button"
              onPress={() => onConfirm(toDay(picked))}
              style={styles.button}
            >
              <Text style={styles.label}>{confirmText}</Text>
            </Pressable>
          </View>
        </View>
      </View>
    </Modal>
  );
}

/**
 * The shade's last two digits are its opacity: 66 of FF in hexadecimal is 40 percent. With `flex:
 * 1` the two buttons share the row equally.
 */
const styles = StyleSheet.create({
  shade: { flex: 1, justifyContent: 'flex-end', padding: 12, backgroundColor: '#00000066' },
  card: { paddingTop: 20, borderRadius: 14, backgroundColor: '#FFFFFF' },
  title: { textAlign: 'center', fontFamily: 'Rubik-Medium', fontSize: 17 },
  buttons: {
    flexDirection: 'row',
    borderTopWidth: StyleSheet.hairlineWidth,
    borderColor: '#DFDFDF',
  },
  button: { flex: 1, minHeight: 52, alignItems: 'center', justifyContent: 'center' },
  label: { fontFamily: 'Rubik-Medium', fontSize: 17, color: '#0076A9' },
});
