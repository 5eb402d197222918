/*
 * Builds the texts that a restaurant scans to recognise a member or one of a member's coupons.
 * Each route reads its numbers from the body, refuses with 404 what state does not know, and only
 * then lets newCode put the answer together. Nothing is stored here: the random part makes codes
 * for the same subject differ, and the requestId goes back with the code.
 */
import { randomUUID } from 'crypto';

import { type Service } from '../backend';
import { bodyOf, numberIn } from '../body';
import { Refusal } from '../refusal';

/** Gives the text of the codes that a restaurant reads; each one is new. */
export const qr: Service = (app, { state, only }) => {
  const newCode = (kind: string, ...subject: number[]) => {
    const requestId = randomUUID();
    // Member 3001 gets a text like "VELARI-S-3001-1a2b3c4d". The first eight characters of a UUID
    // come before its first hyphen, so the tail adds no further separator.
    return { chain: ['VELARI', kind, ...subject, requestId.slice(0, 8)].join('-'), requestId };
  };
  const refuseUnknownMember = (memberNumber: number) => {
    if (!state.members.some(({ numeroSocio }) => numeroSocio === memberNumber)) {
      throw new Refusal(404, `There is no member ${memberNumber}`);
    }
  };

  app.post('/qr/crm/socio', { preHandler: only.app }, async request => {
    const member = numberIn(bodyOf(request), 'id');
    refuseUnknownMember(member);
    return newCode('S', member);
  });

  app.post('/qr/crm/cupon', { preHandler: only.app }, async request => {
    const body = bodyOf(request);
    const [member, coupon] = [numberIn(body, 'idSocio'), numberIn(body, 'idCupon')];
    refuseUnknownMember(member);
    const coupons = state.coupons[member] ?? [];
    // Number() lets a coupon number kept as text match the number from the request.
    if (!coupons.some(({ numeroDeCupon }) => Number(numeroDeCupon) === coupon)) {
      throw new Refusal(404, `Member ${member} has no coupon ${coupon}`);
    }
    return newCode('C', member, coupon);
  });
};
