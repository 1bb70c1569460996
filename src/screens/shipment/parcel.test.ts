import { savedParcel, trackedNumber } from './parcel';

test('only one carrier tells where a parcel is', () => {
  expect(trackedNumber({ tracking_id: ' 12 ', shipping_carrier: ' FedEx ' })).toBe('12');
  expect(
    trackedNumber(savedParcel({ tracking_details: '{"tracking_id":12,"shipping_carrier":"FedEx"}' })),
  ).toBe('12');
  expect(trackedNumber({ tracking_id: '12', shipping_carrier: 'UPS' })).toBeUndefined();
  expect(trackedNumber(savedParcel({ tracking_details: '{' }))).toBeUndefined();
});
