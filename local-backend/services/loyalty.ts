/*
 * Gives a member's coupons and history of points from the state, after ownRecord has settled whose
 * they are. Addresses are stored without a host and completed for each answer, with the host that
 * the request came to.
 */
import { ownRecord } from '../access';
import { type Service } from '../backend';

type OfMember = { Params: { memberNumber: string } };

/** Coupons and movements of points. */
export const loyalty: Service = (app, { state, only }) => {
  app.get<OfMember>(
    '/loyaltyheroku/coupons/members/:memberNumber',
    { preHandler: only.member },
    async request => {
      const { numeroSocio } = ownRecord(state, request, request.params.memberNumber);
      // A coupon without a picture keeps its empty value instead of getting a bare host as its
      // address.
      const address = (path?: string) => path && `http://${request.host}${path}`;
      // The spread copies the coupon, so the stored one keeps its short path. A member without
      // coupons gets an empty list.
      const cupones = (state.coupons[numeroSocio] ?? []).map(coupon => ({
        ...coupon,
        imagenPromocion: address(coupon.imagenPromocion),
        logo: address(coupon.logo),
      }));
      return { cupones };
    },
  );

  app.get<OfMember>(
    '/loyaltyheroku/transactions/historical/members/:memberNumber/',
    { preHandler: only.member },
    async request => {
      const { numeroSocio } = ownRecord(state, request, request.params.memberNumber);
      // The stored path must stay without a host, because the ticket route of the images service
      // looks movements up by it.
      const consumos = (state.history[numeroSocio] ?? []).map(movement => ({
        ...movement,
        urlDeFactura: movement.urlDeFactura && `http://${request.host}${movement.urlDeFactura}`,
      }));
      return { consumos };
    },
  );
};
