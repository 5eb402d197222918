/*
 * Shows the booking calendar in the catalogue, with days counted from today in Madrid so that the
 * example stays in the future. The story keeps the chosen day and hands it back as `value`.
 */
import { useState } from 'react';

import { framed } from '@/catalogue/layouts';
import { radio, type Story, type StoryFile } from '@/catalogue/story';
import { inMadrid } from '@/core/dates';

import { CalendarReservation } from './CalendarReservation';

type CalendarProps = Parameters<typeof CalendarReservation>[0];

const inDays = (days: number) => inMadrid().add(days, 'day').format('YYYY-MM-DD');
const limits = [inDays(15), inDays(45), inDays(90)];
/**
 * Distances from today: these days are marked, but not enabled.
 */
const closedDays = [3, 10, 24];

const file: StoryFile = {
  title: 'Components/Calendar',
  component: CalendarReservation,
  decorators: [framed({ name: 'Calendar', category: 'organism' })],
  controls: { calendarLimit: radio(limits) },
};
export default file;

export const Basic: Story<CalendarProps> = function Basic(args) {
  const [day, setDay] = useState(args.value);
  return <CalendarReservation {...args} value={day} onChange={setDay} />;
};
// Offsets 0 to 89 are marked; with the limit at 45, day 44 is the last on offer.
Basic.args = {
  value: '',
  calendarLimit: limits[1],
  marked: Object.fromEntries(
    Array.from({ length: 90 }, (_, days) => [
      inDays(days),
      { enabled: !closedDays.includes(days) },
    ]),
  ),
  addStep: (_step, day) => console.log('date2', day),
};
