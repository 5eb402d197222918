import { Link } from '@/Components/Atoms/Link';
import { config } from '@/core/config';
import { openLink } from '@/platform/links';

/** Writes to the club's support; a phone without a mail application does nothing. */
export const writeToSupport = () => {
  openLink(`mailto:${config('SUPPORT_EMAIL')}`).catch(() => undefined);
};

export const SupportLink = () => <Link label={config('SUPPORT_EMAIL')} onPress={writeToSupport} />;
