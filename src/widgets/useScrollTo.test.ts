import { renderHook } from '@testing-library/react-native';
import { TextInput } from 'react-native';

import { useScrolling } from './useScrollTo';

type Measured = (x: number, y: number, width: number, height: number) => void;

test.each([
  ['is seen: nothing moves', { y: 100, height: 50, room: 150 }, undefined],
  ['is below the edge: its end comes into view', { y: 300, height: 50, room: 150 }, 200],
  ['is higher than what is seen: it begins at the top', { y: 300, height: 200, room: 150 }, 300],
])('a field that is typed in while the keyboard takes its room %s', (_, { y, height, room }, seen) => {
  const scrollTo = jest.fn();
  const seenPart = { measureInWindow: (tell: Measured) => tell(0, 40, 300, room) };
  const field = {
    measureLayout: (content: unknown, tell: Measured) => tell(0, y, 300, height),
    measureInWindow: (tell: Measured) => tell(0, 40 + y, 300, height),
  };
  jest.spyOn(TextInput.State, 'currentlyFocusedInput').mockReturnValue(field as never);
  const { result } = renderHook(useScrolling);
  result.current.ref({ scrollTo, getInnerViewRef: () => ({}), getNativeScrollRef: () => seenPart } as never);

  result.current.keepField();
  expect(scrollTo.mock.calls.map(([{ y: to }]) => to)).toEqual(seen === undefined ? [] : [seen]);
});
