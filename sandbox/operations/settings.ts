import { no, ok, type Call, type Handlers } from './call';
import { page } from './orders';

const mine = ({ data, seller }: Call) =>
  data.notifications.filter(({ seller_id }) => seller_id === seller.record.seller_id);

export const settingsOperations: Handlers = {
  getNotificationLogs: (call) => {
    const rows = mine(call);
    return ok({
      notification: page(rows, call.body.page, call.body.limit),
      unreadNotification: rows.filter(({ is_read }) => !is_read).length,
    });
  },
  updateNotificationLogs: (call) => {
    const read = new Set(call.body.map(({ id }: { id: number }) => Number(id)));
    for (const row of mine(call)) if (read.has(row.id)) row.is_read = 1;
    return ok();
  },
  getPushNotificationSetting: ({ seller }) => ok(seller.pushSettings ?? ''),
  updatePushNotificationSetting: ({ seller, body }) => {
    seller.pushSettings = body;
    return ok();
  },
  /** The second list holds those who left, so it is empty for who gets the e-mails. */
  getNotificationSetting: ({ seller }) =>
    ok({
      remainderEmail: seller.projectEmails ? { status: 'Active' } : '',
      transactionalEmail: seller.noReminders ? [{ EmailAddress: seller.record.email }] : [],
    }),
  setNotificationSetting: ({ seller, body }) => {
    seller.noReminders = body.status !== 'active';
    return ok({ success: true });
  },
  getActiveInactiveLogs: ({ data, seller }) =>
    ok(data.logs.filter(({ seller_id }) => seller_id === seller.record.seller_id)),
  changePassword: ({ seller, body }) => {
    if (!body.password || body.password !== body.confirm) return no('The two passwords differ');
    seller.password = body.password;
    return ok();
  },
  deleteAccount: ({ seller, body }) => {
    if (body.password !== seller.password) return no('Incorrect password');
    seller.deleted = true;
    return ok();
  },
};
