/*
 * Checks the icon library against the catalogue of expected boxes and colours. `draw` renders an
 * icon by name, and `boxOf` and `inkOf` reduce the result to what is compared: the view box, and
 * the shapes without their gradient names. The table test runs once for each catalogue entry.
 */
import { render } from '@testing-library/react-native';
import type { ComponentType } from 'react';

import { catalogue } from './sheet/catalogue';

import * as icons from './index';

const library = icons as unknown as Record<string, ComponentType<Record<string, unknown>>>;
/**
 * Pairs of name and entry from all families. A name listed in two families appears twice here and
 * fails the first test, as the library has each name once.
 */
const entries = Object.values(catalogue).flatMap((family) => Object.entries(family));

interface Drawn {
  props: Record<string, unknown>;
  children: unknown[];
}

function draw(name: string, props: Record<string, unknown>) {
  // The cast above hides wrong names from the type checker; an unknown one gives undefined here,
  // and the render throws.
  const Icon = library[name];
  return render(<Icon {...props} />).toJSON() as unknown as Drawn;
}

const boxOf = ({ props }: Drawn) => [props.minX, props.minY, props.vbWidth, props.vbHeight].join(' ');

/** Each drawing names its gradients anew. */
const inkOf = ({ children }: Drawn) => JSON.stringify(children).replace(/_r_\w+_/g, '');

test('the catalogue and the library hold the same names', () => {
  expect(entries.map(([name]) => name).sort()).toEqual(Object.keys(library).sort());
});

test.each(entries)(
  '%s keeps its box, takes sizes as numbers and as text, and only its own colours',
  (name, entry) => {
    const colour = { color: '#123456' };
    const drawn = draw(name, { width: 30, height: 20, ...colour });
    expect(boxOf(drawn)).toBe(entry.box);

    if (!name.endsWith('TabIcon')) {
      const { props } = draw(name, { width: '30', height: '20' });
      // `Number` lets a size pass whether it comes out as text or as a number.
      expect([Number(props.bbWidth), Number(props.bbHeight)]).toEqual([30, 20]);
      expect([drawn.props.bbWidth, drawn.props.bbHeight]).toEqual([30, 20]);
    }

    const red = draw(name, { width: 30, height: 20, ...colour, filledColor: '#ff0000' });
    // An entry without `colours` counts as taking no `filledColor`, and its drawing must then stay
    // the same when one is given.
    const takesColour = entry.colours?.some((state) => 'filledColor' in state) ?? false;
    expect(inkOf(red) !== inkOf(drawn)).toBe(takesColour);
  },
);

test.each([
  ['ProfileVisibilityIcon', '0 0 9 9'],
  ['DeleteAccountIcon', '0 0 9 9'],
  ['MembershipPortalIcon', '0 0 9 9'],
  ['HeartIconFilled', '0 0 9 9'],
  ['HeartIconOutline', '0 0 9 9'],
  ['BookMarkOutlineIcon', '0 0 24 24'],
  ['CloseIcon', '0 0 24 24'],
])('%s given other attributes for its root', (name, box) => {
  const drawn = draw(name, { width: 30, height: 30, viewBox: '0 0 9 9', opacity: 0.5 });
  expect(boxOf(drawn)).toBe(box);
  expect(JSON.stringify(drawn).includes('"opacity":0.5')).toBe(name !== 'CloseIcon');
});

test('without a colour, lines drawn for their own sake vanish and shapes are black', () => {
  const size = { width: 20, height: 20 };
  for (const name of ['BinIcon', 'LeftArrow', 'BellIcon', 'ConeIcon']) {
    expect(JSON.stringify(draw(name, size))).not.toContain('"stroke":{');
  }
  for (const name of ['RemoteWorkIcon', 'DownloadIcon', 'ClockIcon']) {
    // The payload is 0xFF000000, opaque black.
    expect(JSON.stringify(draw(name, size))).toContain('"stroke":{"type":0,"payload":4278190080}');
  }
});
