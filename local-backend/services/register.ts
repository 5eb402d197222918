import { accountOf } from '../access';
import { type Service } from '../backend';
import { Refusal } from '../refusal';
import { memberByEmail } from '../state';

export const register: Service = (app, { state, only }) => {
  app.post<{ Body?: { email?: string } }>(
    '/apexrest/findMember',
    { preHandler: only.member },
    async request => {
      const email = request.body?.email ?? '';
      if (email.toLowerCase() !== accountOf(request).username.toLowerCase()) {
        throw new Refusal(403, 'Members see their own record only');
      }
      return memberByEmail(state, email) ?? { code: 404, message: 'Member not found' };
    },
  );
};
