import { openLink } from '@/platform/links';

/** Opens a ticket's document, if it is there; fails otherwise. */
export async function downloadTicket(address: string): Promise<void> {
  if (!/^https?:\/\//i.test(address)) throw new Error('A ticket stands at a web address');
  const { ok, status } = await fetch(address, { method: 'HEAD' });
  if (!ok) throw new Error(`The ticket answered ${status}`);
  await openLink(address);
}
