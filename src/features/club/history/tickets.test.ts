/*
 * Checks that a ticket is opened only when its address is http(s) and answers well. Both the link
 * opener and fetch are mocked.
 */
import { openLink } from '@/platform/links';

import { downloadTicket } from './tickets';

jest.mock('@/platform/links');

// The two non-web addresses answer 200, so their refusal can only come from the scheme.
it.each([
  ['https://tickets.test/1', 200, true],
  ['https://tickets.test/1', 404, false],
  ['javascript:alert(1)', 200, false],
  ['tel:900000000', 200, false],
])('a ticket at %s that answers %i', async (address, status, opens) => {
  global.fetch = jest.fn().mockResolvedValue({ ok: status < 300, status });
  const opened = downloadTicket(address);
  if (opens) await opened;
  else await expect(opened).rejects.toThrow();
  // Flattened calls equal to [address] mean a single call with that sole argument.
  expect(jest.mocked(openLink).mock.calls.flat()).toEqual(opens ? [address] : []);
});

beforeEach(() => jest.mocked(openLink).mockReset());
