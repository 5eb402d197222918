import { openLink } from '@/platform/links';

import { config } from '../config';

/** Writes to the club's support; a phone without a mail application does nothing. */
export const writeToSupport = () => {
  openLink(`mailto:${config('SUPPORT_EMAIL')}`).catch(() => undefined);
};
