import { placeBox, type Side } from './place';

const room = { top: 40, bottom: 800 };
const at = (y: number, height = 50) => ({ x: 0, y, width: 100, height });

test.each<[string, Side | undefined, ReturnType<typeof at> | undefined, number]>([
  ['stands below what is lit', 'below', at(100), 150],
  ['stands above it', 'above', at(500), 300],
  ['changes sides at the foot of the screen', 'below', at(700), 500],
  ['changes sides under the header', 'above', at(50), 100],
  ['covers what leaves no room on either side rather than leave the screen', 'below', at(100, 650), 600],
  ['stands in the middle when there is nothing to light', 'above', undefined, 320],
  ['can stand at the top whatever is lit', 'top', at(300), 40],
  ['and at the bottom', 'bottom', at(300), 600],
])('a box %s', (_, side, lit, top) => {
  expect(placeBox({ side, lit, height: 200, room })).toBe(top);
});

test('a box higher than the screen begins at its top', () => {
  expect(placeBox({ side: 'above', lit: at(300), height: 900, room })).toBe(40);
});
