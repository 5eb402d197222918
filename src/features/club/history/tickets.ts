import { isThere } from '@/core/http';
import { openLink } from '@/platform/links';

/** Opens a ticket's document, if it is there; fails otherwise. */
export async function downloadTicket(address: string): Promise<void> {
  if (!/^https?:\/\//i.test(address)) throw new Error('A ticket stands at a web address');
  if (!(await isThere(address))) throw new Error('The ticket is not there');
  await openLink(address);
}
