import { config } from '@/core/config';

const originOf = (address: string) => /^https?:\/\/[^/?#]+/i.exec(address)?.[0].toLowerCase();

/** The gateway's pages come over https, or from where it is configured to be. */
export const gatewayOrigins = () => [
  'https://',
  originOf(config('PAYCOMET_BASE_URL')) ?? 'https://',
];

export const isGatewayPage = (address: string) =>
  /^https:\/\//i.test(address) || originOf(address) === originOf(config('PAYCOMET_BASE_URL'));

/** The gateway may add parameters of its own to the address that it was given. */
const leadsTo = (address: string, configured: string) =>
  address.startsWith(configured) && /^\/?([?#&]|$)/.test(address.slice(configured.length));

/** How an operation on the gateway's pages ended; nothing while it goes on. */
export function resultOf(address: string): 'ok' | 'ko' | undefined {
  if (leadsTo(address, config('PAYCOMET_OK_URL'))) return 'ok';
  if (leadsTo(address, config('PAYCOMET_KO_URL'))) return 'ko';
  return undefined;
}
