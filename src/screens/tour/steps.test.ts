/*
 * Checks how `wayOf` changes the `next` of a step while one place is closed, or none where
 * `closed` is undefined.
 */
import { steps, wayOf, type StepName, type StepPlace } from './steps';

test.each<[string, StepName, StepPlace | undefined, object]>([
  ['goes on through the panel', 'sendMessage', undefined, { to: 'makeAnOffer', event: 4 }],
  ['ends early where the order is archived', 'sendMessage', 'panel', { to: 'thankYou', event: 4 }],
  ['has a picture for an offer that was never saved', 'saveOffer', 'summary', { to: 'attachOfferPicture' }],
  [
    'ends with the offer of a finished job',
    'offerDetails',
    'status',
    { to: 'thankYou', event: 14, label: 'Finish' },
  ],
])('the tour %s', (_, from, closed, way) => {
  // `toMatchObject` passes over fields that aren't named, so the `does` that a detour brings along
  // isn't compared.
  expect(wayOf(steps[from].next, (place) => place !== closed)).toMatchObject(way);
});
