/*
 * Shows the configured support address as a link that calls writeToSupport.
 */
import { Link } from '@/Components/Atoms/Link';
import { config } from '@/core/config';
import { writeToSupport } from '@/core/support';

export const SupportLink = () => <Link label={config('SUPPORT_EMAIL')} onPress={writeToSupport} />;
