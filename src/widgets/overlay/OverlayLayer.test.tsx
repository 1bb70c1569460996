import { act, render, screen } from '@testing-library/react-native';
import { useEffect } from 'react';
import { Text } from 'react-native';

import { onSystemBack } from '@/device/back';

import { Beneath, Overlay, OverlayLayer } from '.';

const mockListeners: (() => boolean)[] = [];
jest.mock('@/device/back', () => ({
  onSystemBack(listener: () => boolean) {
    mockListeners.push(listener);
    return () => void mockListeners.splice(mockListeners.indexOf(listener), 1);
  },
}));

/** A phone asks whoever came last first, until one has dealt with it. */
const pressBack = () => act(() => void [...mockListeners].reverse().some((listener) => listener()));

test('back closes what was opened last, before the screen below hears of it', () => {
  const closed: string[] = [];
  const close = (what: string) => () => {
    closed.push(what);
    screen.rerender(app(what === 'form' ? [] : ['form']));
  };
  function Screen({ open }: { open: string[] }) {
    useEffect(() => onSystemBack(() => closed.push('screen') > 0), []);
    return ['form', 'question'].map((what) => (
      <Overlay key={what} visible={open.includes(what)} onClose={close(what)}>
        <Text>{what}</Text>
      </Overlay>
    ));
  }
  const app = (open: string[]) => (
    <>
      <OverlayLayer />
      <Screen open={open} />
    </>
  );

  render(app([]));
  screen.rerender(app(['form', 'question']));
  pressBack();
  expect(screen.queryByText('question')).toBeNull();
  pressBack();
  pressBack();
  expect(closed).toEqual(['question', 'form', 'screen']);
});

test('screen readers find only what is on top', () => {
  const app = (open: string[]) => (
    <>
      <Beneath>
        <Text>screen</Text>
        {open.map((what) => (
          <Overlay key={what} visible onClose={() => {}}>
            <Text>{what}</Text>
          </Overlay>
        ))}
      </Beneath>
      <OverlayLayer />
    </>
  );
  const found = () =>
    screen.getAllByText(/./, { includeHiddenElements: false }).map((text) => text.props.children);

  render(app([]));
  expect(found()).toEqual(['screen']);
  screen.rerender(app(['form']));
  expect(found()).toEqual(['form']);
  screen.rerender(app(['form', 'question']));
  expect(found()).toEqual(['question']);
});
