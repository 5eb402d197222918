/*
 * Runs one whole tour through the provider, the zones and the hook together, then a second one
 * that is skipped. The zones are mounted after the first render and out of order, so canStart
 * turning true and the sorting by number are covered too.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { View } from 'react-native';

import { TourGuideProvider, TourGuideZone, useTourGuide } from '.';

it('leads through the zones in order, and tells its start and its end', async () => {
  // The overlay draws nothing until a zone has been measured, so the mock answers at once with a
  // fixed place.
  jest
    .spyOn(View.prototype, 'measureInWindow')
    .mockImplementation(callback => callback(10, 20, 100, 40));
  const events: string[] = [];
  let tour = {} as ReturnType<typeof useTourGuide>;
  function Home() {
    tour = useTourGuide({
      onStart: () => events.push('start'),
      onStop: () => events.push('stop'),
    });
    return null;
  }
  const view = (zones: number[]) => (
    <TourGuideProvider>
      <Home />
      {zones.map(zone => (
        <TourGuideZone key={zone} zone={zone} text={`paso ${zone}`} borderRadius={{}} />
      ))}
    </TourGuideProvider>
  );
  const press = (label: string) => fireEvent.press(screen.getByText(label));

  render(view([]));
  expect(tour.canStart).toBe(false);
  screen.rerender(view([3, 1, 2]));
  expect(tour.canStart).toBe(true);

  // Awaited so that the lazily imported overlay can load; the later start needs no wait.
  await act(async () => tour.start());
  expect(screen.getByText('paso 1')).toBeOnTheScreen();
  expect(screen.queryByText('Anterior')).toBeNull();
  press('Siguiente');
  // Redrawing in mid-tour must neither end it nor change the step.
  screen.rerender(view([3, 1, 2]));
  expect(screen.getByText('paso 2')).toBeOnTheScreen();
  press('Anterior');
  press('Siguiente');
  press('Siguiente');
  expect(screen.queryByText('Saltar')).toBeNull();
  press('¡Listo!');
  expect(screen.queryByText('paso 3')).toBeNull();

  act(() => tour.start());
  press('Saltar');
  expect(events).toEqual(['start', 'stop', 'start', 'stop']);
});
