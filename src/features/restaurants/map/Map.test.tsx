/*
 * Checks which records become pins, what a press hands back, and when the notice of an empty
 * search shows.
 */
import { fireEvent, screen } from '@testing-library/react-native';

import { renderScreen } from '@/testing/renderScreen';

import { Map } from './Map';

const centro = { nombre: 'Kiro Centro', latitud: 40.42, longitud: -3.7 };
/**
 * Without `isVisible` the component draws nothing, so each test needs it.
 */
const shown = { isVisible: true, geoLocationPermission: true };

it('marks the places whose position is known, and tells which one is pressed', async () => {
  const onPressMarker = jest.fn();
  // The first lacks a latitude; the second has a latitude of 0 and no longitude. Pressing
  // `centro`, third here but first among the pins, must still give its own record.
  const markers = [{ nombre: 'Sin sitio', longitud: -3.7 }, { nombre: 'Cero', latitud: 0 }, centro];
  await renderScreen(<Map {...shown} markers={markers} onPressMarker={onPressMarker} />);
  expect(screen.queryByLabelText('Sin sitio')).toBeNull();
  expect(screen.queryByLabelText('Cero')).toBeNull();
  fireEvent(screen.getByLabelText('Kiro Centro'), 'press');
  expect(onPressMarker).toHaveBeenCalledWith(centro);
  // The notice goes by the list of markers, which isn't empty although two of them have no pin.
  expect(screen.queryByText('La búsqueda no ha dado resultados')).toBeNull();
});

it('says that a search found nothing', async () => {
  await renderScreen(<Map {...shown} markers={[]} />);
  expect(screen.getByText('La búsqueda no ha dado resultados')).toBeOnTheScreen();
});
