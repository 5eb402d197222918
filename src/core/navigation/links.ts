import { useLinkTo } from '@react-navigation/native';

import { openLink } from '@/platform/links';

import { config } from '../config';

/** What the addresses that lead into the app begin with. */
export const ownAddresses = () => [`${config('DEEP_LINK')}://`, `https://${config('POW_LINK')}/`];

const OPENED_OUTSIDE = /^(https?:\/\/|mailto:|tel:)/i;

export const isOwnAddress = (address = '') =>
  ownAddresses().some(start => address.startsWith(start));

/** Whether an address that a back end gives may be opened. */
export const isOpenable = (address: string) =>
  OPENED_OUTSIDE.test(address) || isOwnAddress(address);

/** Opens an address that a back end gives: in the app, or with what the phone has for it. */
export function useOpenAddress() {
  const linkTo = useLinkTo();
  return async (address: string) => {
    const own = ownAddresses().find(start => address.startsWith(start));
    try {
      if (own) linkTo(`/${address.slice(own.length)}`);
      else if (OPENED_OUTSIDE.test(address)) await openLink(address);
    } catch {
      // No screen, and no application, has this address.
    }
  };
}
