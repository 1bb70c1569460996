import { appLinkTarget, pathOfState, stateOf } from './appLinks';
import { pushTarget, type PushPayload } from './pushTarget';
import { claimedPages, webLinkTarget } from './webLinks';

const site = 'https://seller.quellary.test';

test.each([
  ['/orders-inquiries/123', { route: 'OrderConversation', orderId: 123 }],
  ['/orders-inquiries/123?from=mail', { route: 'OrderConversation', orderId: 123 }],
  ['/orders-inquiries/abc', { route: 'Order' }],
  ['/orders-inquiries', { route: 'Order' }],
  ['/find-jobs/456', { route: 'JobDetails', jobId: 456 }],
  ['/profile', { route: 'EditProfile' }],
  ['/login', { route: 'Dashboard' }],
  ['/settings?vacation_mode', { route: 'ProfileVisibility' }],
  ['/settings?delete_account', undefined],
  ['/dashboard?utm=1', undefined],
  ['/constructor', undefined],
  ['', undefined],
])('the web link %s opens %j', (path, target) => {
  expect(webLinkTarget(site + path, true)).toEqual(target);
  expect(webLinkTarget(site + path, false)).toEqual(target && { route: 'LogIn' });
});

test('what the app claims it also opens', () => {
  for (const page of claimedPages) {
    const path = 'path' in page ? page.path : `${page.pathPrefix}123`;
    expect(webLinkTarget(site + path, true)).toBeDefined();
  }
});

test('a link without https is not ours', () => {
  expect(webLinkTarget('http://seller.quellary.test/badges', true)).toBeUndefined();
});

test.each<[PushPayload, 'ios' | 'android', object | undefined]>([
  [{ type: 'review' }, 'ios', { do: 'reviews' }],
  [
    { type: 'anything', order_id: 7, last_name: ' Doe' },
    'ios',
    { do: 'order', params: { orderId: '7', isRead: false } },
  ],
  [{ type: 'job_live_notification', order_id: 7, job_id: 8 }, 'ios', { do: 'order' }],
  [{ type: 'job_live_notification', job_id: '8' }, 'ios', { do: 'job', jobId: '8' }],
  [{ type: 'job_live_notification', order_id: '', job_id: 8 }, 'ios', { do: 'job', jobId: 8 }],
  [{ type: 'job_live_notification' }, 'ios', undefined],
  [{ order_id: '../update_order_status/7/8' }, 'ios', undefined],
  [{ type: 'job_live_notification', job_id: '8/../9' }, 'ios', undefined],
  [{ type: 'job_summary', url: 'https://a.test' }, 'android', { do: 'openUrl' }],
  [{ type: 'job_summary', url: 'https://a.test' }, 'ios', { do: 'nothing' }],
  [{ type: 'news', url: 'https://a.test' }, 'ios', undefined],
  [{ type: 'news', url: 'https://a.test' }, 'android', { do: 'openUrl', told: ['news', 'https://a.test'] }],
])('the push message %j on %s leads to %j', (payload, platform, target) => {
  const found = pushTarget(payload, platform);
  if (target) expect(found).toMatchObject(target);
  else expect(found).toBeUndefined();
});

test('the app’s own links open a screen above the tabs, with no parameter but a job’s number', () => {
  expect(appLinkTarget('quellary://job-details/789')).toEqual({
    name: 'JobDetails',
    params: { jobId: '789' },
  });
  expect(appLinkTarget('quellary://profile')).toEqual({ name: 'Profile' });
  expect(appLinkTarget('quellary://badges?title=Pay%20here')).toEqual({ name: 'Badges' });
  for (const path of ['job-details/7%2F..', 'job-details', '', 'toString'])
    expect(stateOf(path)).toBeUndefined();
  expect(pathOfState(stateOf('job-details/5')!)).toBe('/job-details/5');
  expect(pathOfState(stateOf('open-job')!)).toBe('/open-job');
});
