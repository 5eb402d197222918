/*
 * Keeps the members' records: finding, registering, editing, merging with a former record,
 * closing, and the choices about advertising. The routes run behind only.member and change the
 * shared state in place. Callers are tied to their own record either by ownEmail, which compares
 * the e-mail in the body with the account, or by ownRecord, which gets the member number. What a
 * member may write passes through editsIn, so fields outside its list are dropped. Points,
 * coupons, history and opt-ins sit in separate tables keyed by numeroSocio, which registration,
 * merging and closing must keep in step with the list of members.
 */
import { type FastifyRequest } from 'fastify';

import { accountOf, ownRecord } from '../access';
import { type Service } from '../backend';
import { type Body, bodyOf, flagIn, isRecord, listIn, numberIn, textIn } from '../body';
import { Refusal } from '../refusal';
import { welcomeCoupon } from '../seeds/coupons';
import { type Child, type Member, newMember } from '../seeds/members';
import { newOptIns } from '../seeds/optIns';
import { memberByEmail, type State } from '../state';
import { levelFor } from './points';

/** What members may write of their record. Points, level and e-mail are the club's. */
const EDITABLE: [keyof Member, RegExp][] = [
  ['nombre', /\S/],
  ['apellido1', /\S/],
  ['apellido2', /^/],
  ['sexo', /^/],
  ['tipoDocumento', /^/],
  ['numeroDocumento', /^/],
  ['fechaNacimiento', /^(\d{4}-\d\d-\d\d)?$/],
  ['telefono', /^[+\d\s]*$/],
  ['movil', /^[+\d\s]*$/],
  ['direccion', /^/],
  ['tipoVia', /^/],
  ['numeroVia', /^/],
  ['apendice', /^/],
  ['codigoPostal', /^(\d{5})?$/],
  ['poblacion', /^/],
  ['pais', /^/],
  ['marcaPreferida', /^(10|20|60|66|70)?$/],
];

function editsIn(body: Body): Partial<Member> {
  // A field that is missing or null is left out of the edits, so the stored value stays. An empty
  // text is a value of its own, and patterns such as /^/ match it, which is how a member clears a
  // field.
  const edits = Object.fromEntries(
    EDITABLE.filter(([name]) => body[name] !== undefined && body[name] !== null).map(
      ([name, form]) => [name, textIn(body, name, form)],
    ),
  );
  // The children come as a whole list that replaces the stored one; leaving out hijos keeps it.
  return body.hijos === undefined || body.hijos === null
    ? edits
    : { ...edits, hijos: listIn(body, 'hijos').map(childIn) };
}

/**
 * The surnames may be missing: the empty default stands before the spread, so a surname that was
 * sent wins over it. Name and date of birth have no default.
 */
const childIn = (child: Body): Child => ({
  nombre: textIn(child, 'nombre'),
  apellido1: textIn({ apellido1: '', ...child }, 'apellido1', /^/),
  apellido2: textIn({ apellido2: '', ...child }, 'apellido2', /^/),
  fechaNacimiento: textIn(child, 'fechaNacimiento', /^\d{4}-\d\d-\d\d$/),
});

/** The e-mail that a request names, which must be the caller's. */
function ownEmail(request: FastifyRequest): string {
  const email = textIn(bodyOf(request), 'email');
  // Compared without regard to case, while the address is returned as the caller wrote it.
  if (email.toLowerCase() !== accountOf(request).username.toLowerCase()) {
    throw new Refusal(403, 'Members see and change their own record only');
  }
  return email;
}

/** Takes what the member had in the other former club into the one record. */
function mergeFormerRecord(state: State, member: Member) {
  const former = state.formerRecords[member.numeroSocio];
  if (!former) return;
  member.saldoPuntos += former.saldoPuntos;
  member.totalPuntosVencidos += former.totalPuntosVencidos;
  member.ahorroTotalPromociones += former.ahorroTotalPromociones;
  // Must follow the addition above, since the level depends on the joint balance: 400 and 250
  // points count as 650.
  member.tierLevel = levelFor(member, member.saldoPuntos);
  // Creates the list first if the member has no coupons yet.
  (state.coupons[member.numeroSocio] ??= []).push(...former.coupons);
  // Dates are compared as text, which gives their order in time as long as they are written year
  // first. On the same date the member's own movements stay ahead of the former ones.
  state.history[member.numeroSocio] = [
    ...(state.history[member.numeroSocio] ?? []),
    ...former.history,
  ].sort((a, b) => a.fechaTransaccion.localeCompare(b.fechaTransaccion));
  // Without this a second unification would add the same points, coupons and history again; with
  // it, the function returns at the top.
  delete state.formerRecords[member.numeroSocio];
}

/** The member register. */
export const register: Service = (app, { state, only }) => {
  const forMembers = { preHandler: only.member };

  app.post('/apexrest/findMember', forMembers, async request => {
    // An unknown member is reported in the body, not by a Refusal, because a new account has no
    // record before it registers.
    return memberByEmail(state, ownEmail(request)) ?? { code: 404, message: 'Member not found' };
  });

  app.post('/apexrest/memberRegistration', forMembers, async request => {
    const email = ownEmail(request);
    // A registration whose answer got lost comes again.
    const known = memberByEmail(state, email);
    // Answers with the number given the first time, so a repeated request makes no second member
    // and no second welcome coupon.
    if (known) return { code: 200, message: 'OK', numeroSocio: known.numeroSocio };

    const body = bodyOf(request);
    // Called for the check alone, with the results dropped. editsIn skips absent fields, so it
    // would let a registration without them through.
    for (const name of ['nombre', 'apellido1', 'movil', 'codigoPostal', 'fechaNacimiento']) {
      textIn(body, name);
    }
    // One above the highest number in use: after 3001 and 3007 comes 3008.
    const numeroSocio = Math.max(...state.members.map(member => member.numeroSocio)) + 1;
    const accepted = flagIn(body, 'BBLLVelari');
    state.members.push(newMember({ ...editsIn(body), numeroSocio, email, BBLLVelari: accepted }));
    state.coupons[numeroSocio] = [welcomeCoupon(numeroSocio)];
    return { code: 200, message: 'OK', numeroSocio };
  });

  app.post('/apexrest/editMember', forMembers, async request => {
    const body = bodyOf(request);
    const member = ownRecord(state, request, numberIn(body, 'numeroSocio'));
    // The arguments are evaluated before anything is assigned, so a field that editsIn refuses
    // leaves the whole record as it was.
    Object.assign(member, editsIn(body));
    return { code: 200, message: 'OK', numeroSocio: member.numeroSocio };
  });

  app.post('/apexrest/memberUnification', forMembers, async request => {
    const body = bodyOf(request);
    const member = memberByEmail(state, ownEmail(request));
    if (!member) return { code: 404, message: 'Member not found' };
    // Checked before the first write, so without consent neither the edits nor the merge take
    // place.
    if (!flagIn(body, 'BBLLVelari')) throw new Refusal(400, 'The terms must be accepted');
    Object.assign(member, editsIn(body), { BBLLVelari: true });
    mergeFormerRecord(state, member);
    return { code: 200, message: 'OK', numeroSocio: member.numeroSocio };
  });

  app.patch<{ Params: { memberNumber: string } }>(
    '/data/v57.0/sobjects/Account/OMN_MemberNumber__c/:memberNumber/',
    forMembers,
    async request => {
      const member = ownRecord(state, request, request.params.memberNumber);
      const body = bodyOf(request);
      // One path serves two purposes: a body with a brand record sets the favourite brand, and any
      // other body is taken as a request to close the account.
      if (isRecord(body.OMN_FavoriteBrand__r)) {
        const brand = textIn(body.OMN_FavoriteBrand__r, 'OMN_ExternalId__c', /^(10|20|60|66|70)$/);
        member.marcaPreferida = brand;
      } else {
        // The reason is only checked, not kept. The check stands before the first change, so a
        // refused request closes nothing.
        textIn(body, 'OMN_DischargeReason__pc');
        accountOf(request).closed = true;
        state.members = state.members.filter(other => other !== member);
        // Registration hands out the highest number plus one, so the number of a closed member can
        // come up again. Entries left under it would then belong to the new member.
        for (const area of [
          state.coupons,
          state.history,
          state.optIns,
          state.formerRecords,
          state.savedCards,
        ]) {
          delete area[member.numeroSocio];
        }
      }
      return { id: member.salesforceId, success: true, errors: [] };
    },
  );

  app.post('/apexrest/findOptIn', forMembers, async request => {
    const { numeroSocio } = ownRecord(state, request, numberIn(bodyOf(request), 'memberNumber'));
    // The defaults are only shown here, not stored; a record comes into being with updateOptIn.
    // The answer is a list with a single entry.
    return [state.optIns[numeroSocio] ?? newOptIns()];
  });

  app.post('/apexrest/updateOptIn', forMembers, async request => {
    const body = bodyOf(request);
    const { numeroSocio } = ownRecord(state, request, numberIn(body, 'memberNumber'));
    // If a brand is named twice, its last choice counts.
    const choices = new Map(
      listIn(body, 'brands').map(choice => [
        textIn(choice, 'brandId'),
        flagIn(choice, 'brandOptin'),
      ]),
    );
    const { brands } = state.optIns[numeroSocio] ?? newOptIns();
    // The new record is built from the known brands, so a choice for an unknown brandId has no
    // effect and a brand that the request leaves out keeps its choice.
    state.optIns[numeroSocio] = {
      optInVelari: flagIn(body, 'optInVelari'),
      brands: brands.map(brand => ({
        ...brand,
        brandOptin: choices.get(brand.brandId) ?? brand.brandOptin,
      })),
    };
    return { success: true };
  });
};
