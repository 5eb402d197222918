import { REQUIRED, type Rules } from '@/core/forms';
import { isEmail, NAME_FIELD_MAX_LENGTH, ownDigits, phoneRegExp } from '@/core/text';
import type { MemberRecord } from '@/features/account';

/** Under whose name an order is placed. */
export interface OrderContact {
  name: string;
  email: string;
  phone: string;
}

const memberRules: Rules<OrderContact> = {
  name: [[name => name.trim().length >= 2 && name.length <= NAME_FIELD_MAX_LENGTH, REQUIRED]],
  phone: [
    [phone => !phone || phoneRegExp.test(phone), 'Introduce un número de teléfono válido'],
    [Boolean, REQUIRED],
  ],
};
const guestRules: Rules<OrderContact> = {
  ...memberRules,
  email: [
    [email => email.length <= 128, REQUIRED],
    [email => !email || isEmail(email), 'Introduce un email válido'],
    [Boolean, REQUIRED],
  ],
};

/** A member's address comes from the club. */
export const contactRules = (isLoggedIn: boolean) => (isLoggedIn ? memberRules : guestRules);

/** As long as the restaurant's ticket is wide. */
const TICKET_NAME_LENGTH = 29;

export const contactOf = (member?: MemberRecord): OrderContact => ({
  name: [member?.nombre, member?.apellido1].filter(Boolean).join(' ').slice(0, TICKET_NAME_LENGTH),
  email: member?.email ?? '',
  phone: ownDigits(member?.movil),
});

/** The first name and all that follows it. */
export function splitName(name: string) {
  const [firstName = '', ...lastName] = name.trim().split(/\s+/);
  return { firstName, lastName: lastName.join(' ') };
}

/** A flag, a picture, a digit or sign in a keycap, or one of the older symbols; and what joins them. */
const regexEmojis =
  /[\u{1F1E6}-\u{1F1FF}]{2}|[\u{10000}-\u{10FFFF}]|[#-9]\u{FE0F}?\u{20E3}|[\u00A9\u00AE\u203C\u2049\u2122\u2139\u2190-\u21FF\u231A\u231B\u2328\u23CF\u23E9-\u23F3\u23F8-\u23FA\u24C2\u25AA\u25AB\u25B6\u25C0\u25FB-\u25FE\u2600-\u26FF\u2700-\u27BF\u2934\u2935\u2B05-\u2B07\u2B1B\u2B1C\u2B50\u2B55\u3030\u303D\u3297\u3299\u200D\uFE0F]/gu;

const withoutEmojis = (text: string) => text.replace(regexEmojis, '');

/** A name as it is being typed. */
export const typedName = (text: string) => withoutEmojis(text).replace(/\s{2,}/g, ' ');

/** An address as it is being typed; phones add a blank to those that they suggest. */
export const typedEmail = (text: string) => withoutEmojis(text).trim();
