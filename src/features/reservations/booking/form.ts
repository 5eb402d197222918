import { REQUIRED, type Rules } from '@/core/forms';
import { isEmail, NAME_FIELD_MAX_LENGTH, ownDigits, phoneRegExp } from '@/core/text';
import type { MemberContact, MemberProfile } from '@/features/account';

import type { GuestData, ReservationZones } from '../records';

const isName = (text: string) => text.trim().length >= 2 && text.length <= 55;

/** What people write; the rest of what the booking tells follows from it. */
export type GuestForm = Omit<GuestData, 'zone'>;

type Zones = ReservationZones['zones'];

interface Circumstances {
  isLoggedIn: boolean;
  /** Where guests can choose to sit, if the restaurant lets them. */
  zones: Zones;
}

export const guestRules = ({ isLoggedIn, zones = {} }: Circumstances): Rules<GuestForm> => ({
  name: [[isName, REQUIRED]],
  lastName: [[isName, REQUIRED]],
  phone: [[phone => phoneRegExp.test(phone), 'Introduce un teléfono válido']],
  email: [[isEmail, 'Introduce un email válido']],
  idZone: [[id => !Object.keys(zones).length || !!zones[id], REQUIRED]],
  // Members have agreed when they joined the club.
  terms: isLoggedIn ? [] : [[Boolean, 'Debes aceptar los términos y condiciones']],
});

/** A zone that isn't free any more is none. */
export function guestOf(written: GuestForm, zones: Zones = {}): GuestData {
  const zone = zones[written.idZone] ?? '';
  return { ...written, zone, idZone: zone && written.idZone };
}

/** Keyboards and address books leave blanks and pictures that no address has. */
export const keepAddress = (text: string) => text.replace(/[^!-~]/g, '');

type Person = Pick<GuestData, 'name' | 'lastName' | 'email' | 'phone'>;

/** Who somebody is in the club; empty for guests. */
export const memberAsGuest = (profile: MemberProfile, contact: MemberContact): Person => ({
  name: profile.firstName.slice(0, NAME_FIELD_MAX_LENGTH),
  lastName: `${profile.lastName} ${profile.surName}`.trim().slice(0, NAME_FIELD_MAX_LENGTH),
  email: contact.email,
  phone: ownDigits(contact.phoneNumber),
});

/** What the first of them leaves open, the other one tells; people wish and agree anew. */
export const knownGuest = (first: Person, other: Person): GuestForm => ({
  name: first.name || other.name,
  lastName: first.lastName || other.lastName,
  email: first.email || other.email,
  phone: first.phone || other.phone,
  comment: '',
  terms: false,
  idZone: '',
});
