import DateTimePicker from '@react-native-community/datetimepicker';
import { useState } from 'react';
import { Modal, Platform, Pressable, StyleSheet, Text, View } from 'react-native';

import type { DatePickerComponent, DatePickerProps } from './types';

// The wheel turns in the phone's own time zone, so days go in and out as local ones.
const toLocal = (day: string) => new Date(`${day}T12:00:00`);
const toDay = (date: Date) =>
  [date.getFullYear(), date.getMonth() + 1, date.getDate()]
    .map(part => String(part).padStart(2, '0'))
    .join('-');

/** A dialog to pick a day; nothing is drawn while it isn't visible. */
export const DatePicker: DatePickerComponent = props => {
  if (!props.visible) return null;
  return Platform.OS === 'ios' ? <WheelDialog {...props} /> : <SystemDialog {...props} />;
};

const SystemDialog = ({ title, date, earliest, latest, onConfirm, onCancel }: DatePickerProps) => (
  <DateTimePicker
    mode="date"
    title={title}
    value={toLocal(date)}
    minimumDate={toLocal(earliest)}
    maximumDate={toLocal(latest)}
    positiveButton={{ label: 'Aceptar' }}
    negativeButton={{ label: 'Cancelar' }}
    onChange={({ type }, picked) =>
      type === 'set' && picked ? onConfirm(toDay(picked)) : onCancel()
    }
  />
);

function WheelDialog({ title, date, earliest, latest, onConfirm, onCancel }: DatePickerProps) {
  const [picked, setPicked] = useState(() => toLocal(date));
  return (
    <Modal transparent animationType="fade" onRequestClose={onCancel}>
      <View style={styles.shade}>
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
            onChange={(_, next) => next && setPicked(next)}
          />
          <View style={styles.buttons}>
            <Pressable accessibilityRole="button" onPress={onCancel} style={styles.button}>
              <Text style={styles.label}>Cancelar</Text>
            </Pressable>
            <Pressable
              accessibilityRole="button"
              onPress={() => onConfirm(toDay(picked))}
              style={styles.button}
            >
              <Text style={styles.label}>Aceptar</Text>
            </Pressable>
          </View>
        </View>
      </View>
    </Modal>
  );
}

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
