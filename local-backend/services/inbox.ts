/*
 * Lists a member's messages and marks them as read, one by one or all together. Every route first
 * asks ownRecord for the member that the request names, and works on with the number of the record
 * it gets back. Messages are changed in place in the state, so the next listing shows them as
 * read.
 */
import { ownRecord } from '../access';
import { type Service } from '../backend';
import { bodyOf, numberIn, textIn } from '../body';
import { Refusal } from '../refusal';

const DONE = 'Successful operation';

/** The start of a day written as "DDMMYY", in milliseconds. */
function dayOf(text: string) {
  // "010224" becomes 2024-02-01T00:00:00+01:00. A text of another form leaves the parts undefined,
  // the date then can't be parsed, and the check below refuses it with 400. The offset is the same
  // in all seasons.
  const [, day, month, year] = /^(\d\d)(\d\d)(\d\d)$/.exec(text) ?? [];
  const start = Date.parse(`20${year}-${month}-${day}T00:00:00+01:00`);
  if (Number.isNaN(start)) throw new Refusal(400, `${text} is no date`);
  return start;
}

/** The members' messages, each with its state. */
export const inbox: Service = (app, { state, only }) => {
  // The filter makes a new list of the same message objects. The routes below rely on that when
  // they set isRead.
  const ofMember = (member: number) =>
    state.inbox.filter(({ idSocio }) => Number(idSocio) === member);

  app.get<{ Params: { member: string }; Querystring: { from?: string; to?: string } }>(
    '/notifications/:member',
    { preHandler: only.member },
    async request => {
      const { from, to } = request.query;
      const start = from === undefined ? 0 : dayOf(from);
      // The last day counts in full: its end is the start plus 24 hours, and the comparison leaves
      // that moment out. The same day in both fields therefore gives that one day. Without limits,
      // the range is open.
      const end = to === undefined ? Infinity : dayOf(to) + 24 * 60 * 60_000;
      return ofMember(ownRecord(state, request, request.params.member).numeroSocio).filter(
        ({ createdAt }) => Date.parse(createdAt) >= start && Date.parse(createdAt) < end,
      );
    },
  );

  app.patch<{ Params: { member: string; id: string } }>(
    '/notifications/:member/:id',
    { preHandler: only.member },
    async request => {
      const { numeroSocio } = ownRecord(state, request, request.params.member);
      // Called for its check alone: a message can be marked as read here, but not as unread again.
      textIn(bodyOf(request), 'isRead', /^true$/);
      // The search covers the member's own messages, so the id of somebody else's gives 404 too.
      const message = ofMember(numeroSocio).find(
        ({ notificationId }) => String(notificationId) === request.params.id,
      );
      if (!message) throw new Refusal(404, `There is no message ${request.params.id}`);
      message.isRead = 'true';
      return DONE;
    },
  );

  app.post('/notifications/markread', { preHandler: only.member }, async request => {
    const body = bodyOf(request);
    textIn(body, 'isRead', /^true$/);
    // The member's number comes in the body here, not in the path.
    const { numeroSocio } = ownRecord(state, request, numberIn(body, 'idSocio'));
    for (const message of ofMember(numeroSocio)) message.isRead = 'true';
    return DONE;
  });
};
