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
export interface ScheduleRow {
  tipoDia: string;
  diaSemana?: string;
  horaInicio?: string;
  horaFin?: string;
  horaInicio2?: string;
  horaFin2?: string;
  fechaInicio?: string;
  fechaFin?: string;
  motivoCierre?: string;
}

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
