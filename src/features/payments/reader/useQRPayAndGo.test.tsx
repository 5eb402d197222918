/*
 * Follows a person who has bill 890 open and reads a table's code. Each case saves that bill, sets
 * what its lookup answers, reads a code and checks which ticket is stored afterwards: the old one,
 * with a message about it, or the new one, with its bill on screen.
 */
import { act } from '@testing-library/react-native';

import { load, save } from '@/core/storage';
import { renderScreen } from '@/testing/renderScreen';

import type { PosTicket } from '../bills/records';
import { useQRPayAndGo } from './useQRPayAndGo';

const open = { brand: 'KR', ticket: '890', unit: '101', ceco: '1001' };
const lines = [{ Descripcion: 'Pizza', Unidades: 2, Precio: 10 }];
const billOf = (TicketDetallePrint: typeof lines, Tarjeta = '1001'): PosTicket => ({
  Ceco: '1001',
  Precio: 20,
  TotalPendientePago: 20,
  TicketDetalle: TicketDetallePrint,
  TicketDetallePrint,
  Socios: [{ Tarjeta }],
});

// In the fourth case the bill carries card 2002 while the member is 1001, so the bill is no longer
// theirs and 891 takes its place.
it.each([
  ['with something on it stays', '891', billOf(lines), '890'],
  ['that can’t be read stays', '891', new Error('down'), '890'],
  ['that was emptied is let go', '891', billOf([]), '891'],
  ['without them on it is let go', '891', billOf(lines, '2002'), '891'],
  ['that was emptied stays for its own table', '890', billOf([]), '890'],
])('who reads a table’s code: an open bill %s', async (_, read, answer, kept) => {
  await save('currentTicket', { ...open, createdOn: new Date().toISOString() });
  // Only bill 890 gets the answer of the case. Other tickets are plain bills with the member on
  // them, so the outcome depends on the old bill alone.
  const getTicket = async ({ data }: { data: { IdFactura: string } }) => {
    if (data.IdFactura !== open.ticket) return billOf(lines);
    if (answer instanceof Error) throw answer;
    return answer;
  };
  let reader: ReturnType<typeof useQRPayAndGo>;
  // A hook has to run inside a component; this one hands its result out to the test.
  function Reader() {
    reader = useQRPayAndGo();
    return null;
  }
  const { route } = await renderScreen(<Reader />, {
    route: 'QR_READER',
    params: { type: 'any' },
    member: { numeroSocio: 1001, email: 'ana@example.com' },
    services: { tickets: { getTicket }, restaurants: { getRestaurantById: async () => ({}) } },
  });
  const message = await act(() => reader.qrPayAndGo(`https://x.test/?A#KR1001&u=101&s=${read}`));
  expect(await load('currentTicket')).toMatchObject({ ticket: kept });
  if (kept === open.ticket) expect(message).toMatchObject({ title: 'Espera' });
  else expect(route()).toMatchObject({ name: 'INFO_ORDER', params: { ticket: kept } });
});
