import { REQUIRED, type Rule, type Rules } from '@/core/forms';
import { isEmail, NAME_FIELD_MAX_LENGTH, ownDigits, phoneRegExp } from '@/core/text';
import type { MemberContact, MemberProfile } from '@/features/account';

import type { GuestData } from '../records';

const isName = (text: string) => text.trim().length >= 2 && text.length <= 55;

interface Circumstances {
  isLoggedIn: boolean;
  /** The restaurant lets guests choose where they sit. */
  hasZones: boolean;
}

export const guestRules = ({ isLoggedIn, hasZones }: Circumstances): Rules<GuestData> => ({
  name: [[isName, REQUIRED]],
  lastName: [[isName, REQUIRED]],
  phone: [[phone => phoneRegExp.test(phone), 'Introduce un teléfono válido']],
  email: [[isEmail, 'Introduce un email válido']],
  idZone: hasZones ? [[Boolean, REQUIRED] as Rule<GuestData, string>] : [],
  // Members have agreed when they joined the club.
  terms: isLoggedIn ? [] : [[Boolean, 'Debes aceptar los términos y condiciones']],
});

/** Keyboards and address books leave blanks and pictures that no address has. */
export const keepAddress = (text: string) => text.replace(/[^!-~]/g, '');

/** What the club knows of the member, for the fields that are still empty. */
export function blanksOf(guest: GuestData, profile: MemberProfile, contact: MemberContact) {
  const known: Partial<GuestData> = {
    name: profile.firstName.slice(0, NAME_FIELD_MAX_LENGTH),
    lastName: `${profile.lastName} ${profile.surName}`.trim().slice(0, NAME_FIELD_MAX_LENGTH),
    email: contact.email,
    phone: ownDigits(contact.phoneNumber),
  };
  return Object.fromEntries(
    Object.entries(known).filter(([field, value]) => value && !guest[field as keyof GuestData]),
  ) as Partial<GuestData>;
}
