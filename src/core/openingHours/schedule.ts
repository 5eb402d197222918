import { type ReadBy, record, text } from '../http';

/** Kinds of day of a schedule row (`tipoDia`). */
export enum DayType {
  festivo = '1',
  vispera = '2',
  normal = '3',
  delivery = '4',
  takeAway = '5',
  fechaEspecial = '6',
  cierre = '7',
  diaFestivo = '8',
}

/** Weekdays by their number, Sunday first; `id` is the letter that schedule rows carry. */
export const dayNames = [
  { name: 'Domingo', id: 'D' },
  { name: 'Lunes', id: 'L' },
  { name: 'Martes', id: 'M' },
  { name: 'Miércoles', id: 'X' },
  { name: 'Jueves', id: 'J' },
  { name: 'Viernes', id: 'V' },
  { name: 'Sábado', id: 'S' },
] as const;

/** A row of a restaurant's schedule as the content service sends it. */
export const scheduleRow = record(
  {
    tipoDia: text,
    diaSemana: text,
    horaInicio: text,
    horaFin: text,
    horaInicio2: text,
    horaFin2: text,
    fechaInicio: text,
    fechaFin: text,
    motivoCierre: text,
  },
  'tipoDia',
);
export type ScheduleRow = ReadBy<typeof scheduleRow>;

export interface ScheduleEntry {
  day?: string;
  dayId: string;
  open?: string;
  close?: string;
  open2?: string;
  close2?: string;
  startDay?: string;
  endDay?: string;
  motive?: string;
}

/** The schedule of one kind of day. */
export const formatHours = (
  rows: ScheduleRow[] | null | undefined,
  dayType: string,
): ScheduleEntry[] =>
  (rows ?? [])
    .filter(row => row.tipoDia === dayType)
    .map(row => ({
      day: row.diaSemana,
      dayId: row.tipoDia,
      open: row.horaInicio,
      close: row.horaFin,
      open2: row.horaInicio2,
      close2: row.horaFin2,
      startDay: row.fechaInicio,
      endDay: row.fechaFin,
      motive: row.motivoCierre,
    }));
