/*
 * Checks what reaches the analytics service when events are sent through MixPanelTrack. The device
 * module is replaced by a recorder, so a call runs through the real event tables and ends as an
 * entry in mockCalls, which the tests read back. The log, the failure switch and the seller in the
 * store are shared by the tests and set anew before each one; a test that needs another seller
 * signs in before it sends.
 */
import type { SellerDetails } from '@/core/records';
import { actions } from '@/core/store';

import { MixPanelTrack } from '.';

/**
 * An entry is the method's name followed by its arguments, as in ['track', 'Settings', {...}].
 * Jest lets a hoisted mock factory use this file's variables only if their names start with mock.
 */
const mockCalls: [string, ...unknown[]][] = [];
let mockFailure: Error | undefined;

// Jest lifts this above the imports, so the factory can run before mockCalls has its value; the
// log is touched only inside the returned functions, when an event is sent.
jest.mock('@/device/analytics', () => {
  const note =
    (call: string) =>
    (...args: unknown[]) => {
      // Throws before noting the call, so a failed call leaves no entry in the log.
      if (mockFailure) throw mockFailure;
      mockCalls.push([call, ...args]);
    };
  return {
    createAnalytics: () => ({
      track: note('track'),
      identify: note('identify'),
      setProfile: note('setProfile'),
      reset: note('reset'),
    }),
  };
});

/**
 * Called with no seller it stores an empty list, which stands for being signed out.
 */
const signIn = (...sellers: Partial<SellerDetails>[]) => actions.doSeller(sellers as SellerDetails[]);
/**
 * Profile and identify calls can follow a track call, so they are filtered out before the last
 * entry is taken.
 */
const lastEvent = () => mockCalls.filter(([call]) => call === 'track').at(-1)!;

beforeEach(() => {
  mockCalls.length = 0;
  mockFailure = undefined;
  signIn({ seller_id: 9, seller_role: 2, subscription_role: 3, subscribed: 'active' });
});

// The role goes through text and the tier through textOrEmpty, so a role of 0 gives '0' but a tier
// of 0 gives ''. Only the number 1 is renamed; the text '1' stays.
test.each([
  [{}, 'undefined', '', ''],
  [{ seller_role: 1, subscription_role: null, subscribed: 'active' }, 'Rejected Artist', '', 'active'],
  [{ seller_role: '1', subscription_role: 0, subscribed: null }, '1', '', ''],
  [{ seller_role: 0, subscription_role: 3, subscribed: '' }, '0', '3', ''],
  [{ seller_role: null, subscription_role: 6 }, 'null', '6', ''],
])('says who the seller in the store is: %j', (seller, seller_role, subscriptionRole, subscriptionStatus) => {
  signIn(seller);
  MixPanelTrack.settings();
  const block = { seller_role, subscriptionRole, subscriptionStatus };
  expect(lastEvent()).toEqual(['track', 'Settings', { pathname: '/settings', ...block, mobile_app: true }]);
});

test('is sent without a seller, before one is loaded and after sign-out', () => {
  signIn();
  MixPanelTrack.findJobs('all');
  expect(lastEvent()[2]).toMatchObject({ artist: 'undefined', job_type: 'local', seller_role: 'undefined' });
  MixPanelTrack.projectedMembershipTrack([], 'view popup');
  expect(lastEvent()[2]).toMatchObject({ artist: 'undefined', subscriptionRole: '', subscriptionStatus: '' });
});

/**
 * Differs from the seller in the store (9, tier 3), so sellerId 12 and tier '4' prove that the
 * passed record was read.
 */
const seller = { seller_id: 12, email: 'a@quellary.test', subscription_role: 4, subscribed: 'active' };

test.each<[string, () => void, string, Record<string, unknown>]>([
  [
    'arguments as text',
    () => MixPanelTrack.trackReviewMembership(12.5, null, undefined, '/dashboard', 'topbar'),
    'Review Membership',
    { artist: '12.5', subscriptionRole: 'null', subscriptionStatus: 'undefined', source: 'topbar' },
  ],
  [
    'empty arguments',
    () => MixPanelTrack.trackPayment(9, 0, null, '7-1', 'hold'),
    'Payment Tracking',
    { orderId: '', userId: '', offerId: '7-1' },
  ],
  [
    'an argument left out',
    () => MixPanelTrack.notificationAlert(9, '2', '', '', 'Close Alert'),
    'Notification Off Alert',
    { source: 'undefined' },
  ],
  [
    'arguments in their own type, and a seller who is passed third',
    () => MixPanelTrack.shipmentInformation(5, 6, [seller], 'T1', 'FedEx', 'View', '/sales'),
    'Shipment Information',
    { inquiryId: 5, userId: 6, sellerId: 12, subscriptionRole: '4' },
  ],
  [
    'a sale that is not there',
    () => MixPanelTrack.trackSalesDetails({}, [seller], 'Order Status Popup View', '/order-inquiries'),
    'Sold Items List',
    { orderId: '', inquiryId: '', orderStatus: '', userId: undefined, sellerId: 12 },
  ],
  [
    'a PDF that could not be screened',
    () => MixPanelTrack.pdfAnalyseTrack([seller], 'chat', true, 'allow', undefined, '/orders'),
    'PDF Attachment',
    { email: 'a@quellary.test', error: 'true', pdfLink: 'undefined', url_list: 'undefined' },
  ],
  [
    'a speciality without a tag',
    () => MixPanelTrack.photographyPortfolio(9, 'Click', [{ sub_category_name: 'Pets' }], 3, [], null, 1, ''),
    'Photography Portfolio',
    { subCategoryName: 'Pets', subCategoryId: '3', tagName: '', tagId: 'null' },
  ],
  ['its own name', () => MixPanelTrack.intercomPages("What's New"), "What's New", { pathname: 'More' }],
])('sends %s', (_, send, name, properties) => {
  send();
  expect(lastEvent()).toEqual(['track', name, expect.objectContaining(properties)]);
});

const number = '0491 570 156';
/**
 * Part of the number stands here again in Arabic and Bengali digits: \d matches only 0 to 9, so
 * these are masked only if plainDigits converts them first. The ids are single digits, so they
 * cannot match the pattern below by themselves.
 */
const written = { order_id: 5, user_id: 6, job_id: 7, message: `Ring me: ${number} ٤٩١ ৪৯১` };

test.each<[string, () => void]>([
  [
    'a message',
    () =>
      MixPanelTrack.sendMessageSensitiveInformationContainsNumber(written, 9, seller.email, 'block', [
        number,
      ]),
  ],
  [
    'links',
    () => MixPanelTrack.sendMessageSensitiveInformation(written, 9, seller.email, 'block', `wa.me/${number}`),
  ],
  [
    'an answer to a job',
    () =>
      MixPanelTrack.sendMessageSensitiveInformationFindJobs(
        written, 9, 'block', seller.email, number, `wa.me/${number}`, 0, 0, 0,
      ), // prettier-ignore
  ],
  ['a profile', () => MixPanelTrack.sensitiveInformationProfile(9, seller.email, written.message)],
  ['a note', () => MixPanelTrack.addNotes(9, 5, seller.email, 'Save', written.message)],
  [
    'a document',
    () =>
      MixPanelTrack.pdfAnalyseTrack([seller], 'chat', false, 'block', { phone_list: [number] }, '/orders'),
  ],
])('no digit that stands in %s reaches the reports, however it is told', (_, send) => {
  send();
  const told = JSON.stringify(lastEvent());
  // Without this, an event that left the number out altogether would pass as well.
  expect(told).toContain('**** *** ***');
  expect(told).not.toMatch(/0491|570|156|٤٩١|৪৯১/);
});

test('one event does not say that it comes from the phone', () => {
  MixPanelTrack.updateEmail(9, 'a@quellary.test', 'b@quellary.test', 1, 'active', 'Success');
  expect(lastEvent()[2]).not.toHaveProperty('mobile_app');
});

test('registration tells who the artist is, and nothing secret', () => {
  const registration = {
    FirstName: 'Ana',
    LastName: 'Ruiz',
    email: ' Ana@quellary.test',
    phone: '+61400',
    deposit: 20,
    location: { city: 'Perth', country: 'Australia' },
    password: 'hidden',
  };
  MixPanelTrack.signUp(registration, ['Murals', 'Portraits']);
  // Relies on the order of sending: event, then profile, then identity.
  const [event, profile, identity] = mockCalls;
  expect(event[2]).toMatchObject({ Name: 'Ana Ruiz', City: 'Perth', Skills: 'Murals,Portraits' });
  expect(profile).toEqual([
    'setProfile',
    { $email: registration.email, USER_ID: registration.email, type: 'Sign up', mobile_app: true },
  ]);
  expect(identity).toEqual(['identify', registration.email]);
  expect(JSON.stringify(mockCalls)).not.toContain('hidden');
});

test('the dashboard refreshes the profile from the store', () => {
  signIn({ ...seller, is_visible: 1, super_artist: 0 });
  MixPanelTrack.dashboard(12, 'Ana', 'Australia', seller.email);
  // Entry 1 of the log is the profile call that follows the event, and entry 1 within it is the
  // profile itself.
  expect(mockCalls[1][1]).toMatchObject({ email: seller.email, seller_live: 'true', super_artist: 'false' });
});

test('a failing service or record never reaches the caller', () => {
  mockFailure = new Error('service gone');
  MixPanelTrack.settings();
  MixPanelTrack.reset();
  mockFailure = undefined;
  // With the failure switched off, an empty log shows that the missing registration stopped signUp
  // before anything was sent.
  MixPanelTrack.signUp(undefined as never, []);
  expect(mockCalls).toEqual([]);
});
