/*
 * Opens the system's dialog for a new event, with the title, notes and times filled in. On iOS
 * before 17 it first asks for permission.
 */
import { createEventInCalendarAsync, requestCalendarPermissionsAsync } from 'expo-calendar/legacy';
import { Platform } from 'react-native';

import type { AddToCalendar } from './types';

export type { CalendarEvent } from './types';

/**
 * The result of the dialog is dropped, so callers can't tell from the promise whether the event
 * was kept.
 */
export const addToCalendar: AddToCalendar = async ({ title, start, end, notes }) => {
  // Later systems open their dialog without a permission.
  if (Platform.OS === 'ios' && Number.parseInt(Platform.Version, 10) < 17)
    await requestCalendarPermissionsAsync();
  await createEventInCalendarAsync({
    title,
    notes,
    startDate: new Date(start),
    endDate: new Date(end),
  });
};
