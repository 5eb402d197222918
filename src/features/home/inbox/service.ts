/*
 * Reads a member's inbox from the loyalty back end and marks one message or all of them as read.
 * What is read is checked against the record's shape and sorted before it is handed on. Both
 * changes pass through one check that throws unless the back end confirms them, so a caller never
 * takes a refused change for a done one.
 */
import { clock } from '@/core/clock';
import { config } from '@/core/config';
import { HttpService, list, readAs, TokenType } from '@/core/http';

import { getLapse, type MemberNotification, memberNotification, newestFirst } from './records';

/** What the back end answers to a change that it has made. */
const DONE = 'Successful operation';

/**
 * A status of 200 is not enough: the body must also be exactly the expected text.
 */
const confirm = ({ status, data }: { status: number; data: unknown }) => {
  if (status !== 200 || data !== DONE) throw new Error('The inbox was not changed');
};

/** The members' inboxes. */
export class NotificationsService extends HttpService {
  constructor() {
    super(TokenType.COGNITO, `${config('LOYALTY_HEROKU_BASE_URL')}/notifications`);
  }

  /** `days` is how far back it goes; all of it without them. */
  async getNotifications(idSocio: number, days: number | undefined, signal?: AbortSignal) {
    // With 30 days on 17 December 2026 this asks from 171126 to 171226; without a number there are
    // no parameters at all.
    const params = getLapse(days, clock.now());
    const { data } = await this.get(`/${idSocio}`, { params, signal });
    return newestFirst(readAs(list(memberNotification), data));
  }

  async updateNotification(idSocio: number, notification: MemberNotification) {
    // The message's own texts go back along with the new flag, but not its date. The id is encoded
    // because it is part of the path, where a slash would otherwise split it.
    const { notificationId, title, subtitle, message, link } = notification;
    confirm(
      await this.patch(`/${idSocio}/${encodeURIComponent(notificationId)}`, {
        idSocio: String(idSocio),
        notificationId: String(notificationId),
        title,
        subtitle,
        message,
        link,
        isRead: 'true',
      }),
    );
  }

  async updateAllNotifications(idSocio: number) {
    confirm(await this.post('/markread', { idSocio: String(idSocio), isRead: 'true' }));
  }
}
