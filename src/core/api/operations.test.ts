import { requestOf, type Operation } from './operation';
import { operations } from './operations';

const request = (name: keyof typeof operations, ...args: unknown[]) =>
  requestOf(operations[name] as Operation, args);

test.each<[keyof typeof operations, unknown[], string, unknown]>([
  ['getConversationByOrderV2', [812, 2, 20], 'v2/get_conversation_by_order/812/2/20', undefined],
  ['updateOrderStatus', [812, 7], 'update_order_status/812/7', undefined],
  ['getPortfolioImages', [1, 0], 'get_service_images/1/0', undefined],
  [
    'updateSellerDetails',
    [{ product_tour: 1 }, 9],
    'update_seller_details_common_service/9',
    { product_tour: 1 },
  ],
  ['updateSellerPricing', [{ price: 5 }, 3], 'update_pricing/3', { price: 5 }],
  ['updateOrderTrackingStatus', [{ status: 2 }, 4], 'update_buy_art_details/4', { status: 2 }],
  [
    'updateTrackingDetails',
    [4, { tracking_details: {} }],
    '/update_tracking_details/4',
    { tracking_details: {} },
  ],
  ['deleteLinkvaleLink', [4, { id: 4 }], 'delete_linkvale_link/4', { id: 4 }],
  ['getJobsDetails', ['377?type=order'], 'get_job_details/377?type=order', undefined],
  ['getAllStatesByCountry', [2], '/get_all_states_by_country/2', undefined],
  ['updateNewPlatformTerms', [{}], '/update_new_platform_agreement/', {}],
  ['paymentTimelineV2', ['txn_1'], 'v2/payment_timeline/txn_1', undefined],
  ['sellerProfileReviewRequest', [], 'profile_review_request', undefined],
  ['updatePortfolioOrder', [[{ id: 1 }]], 'update_order', { image_list: [{ id: 1 }] }],
  ['updateNotificationLogs', [[{ id: 1, is_read: 1 }]], 'update_notification_logs/', [{ id: 1, is_read: 1 }]],
])('%s with %j', (name, args, address, body) => {
  expect(request(name, ...args)).toEqual({ address, body });
});

test('an id can not lead to another address', () => {
  expect(request('getOrderDetails', '5/../../delete').address).toBe('get_order_details/5%2F..%2F..%2Fdelete');
  expect(request('getJobsDetails', '5?a=/x#b').address).toBe('get_job_details/5%3Fa%3D%2Fx%23b');
  for (const id of ['..', '.', '', '..?type=order']) {
    expect(() => request('getJobsDetails', id)).toThrow('Not a path parameter');
  }
});
