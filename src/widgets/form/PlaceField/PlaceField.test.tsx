import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { useState } from 'react';

import { NOT_PICKED, type PlaceEntry } from '@/domain/place';

import { NOT_ENGLISH } from './rules';

import { PlaceField } from '.';

const details = {
  address_components: [{ long_name: 'Fitzroy', short_name: 'Fitzroy', types: ['locality'] }],
  geometry: { location: { lat: -37.8, lng: 145 } },
};

let waiting: { url: string; answer: (body: object) => Promise<void> }[] = [];
let held: PlaceEntry;

beforeEach(() => {
  jest.useFakeTimers();
  waiting = [];
  global.fetch = jest.fn(
    (url) =>
      new Promise((resolve) => {
        const answer = (body: object) => act(async () => resolve({ json: async () => body } as Response));
        waiting.push({ url: String(url), answer });
      }),
  );
});

function Form({ begins = { text: 'Perth', stored: true } }: { begins?: PlaceEntry }) {
  const [place, setPlace] = useState(begins);
  const keep = (entry: PlaceEntry) => {
    held = entry;
    setPlace(entry);
  };
  return <PlaceField value={place} onChange={keep} mandatory english="name" />;
}

const field = () => screen.getByLabelText('Location');

async function type(text: string) {
  fireEvent(field(), 'focus');
  fireEvent.changeText(field(), text);
  await act(async () => jest.advanceTimersByTime(300));
}

async function leave() {
  fireEvent(field(), 'blur');
  await act(async () => jest.advanceTimersByTime(300));
}

const suggest = (...lines: string[]) =>
  waiting
    .pop()!
    .answer({ status: 'OK', predictions: lines.map((line) => ({ place_id: line, description: line })) });

async function pick(line: string) {
  await type('Fi');
  await suggest(line);
  fireEvent.press(screen.getByText(line));
}

test('a place counts once its details are there, and only as long as it stands in the field', async () => {
  render(<Form />);
  await type('Fi');
  expect(held).toEqual({ text: 'Fi' });
  await suggest('Fitzroy');
  fireEvent.press(screen.getByText('Fitzroy'));
  expect(held).toEqual({ text: 'Fitzroy' });
  await waiting.pop()!.answer({ status: 'OK', result: details });
  expect(held).toEqual({ text: 'Fitzroy', place: { description: 'Fitzroy', ...details } });
  expect(screen.queryByText(NOT_PICKED)).toBeNull();
  fireEvent.changeText(field(), '');
  expect(held).toEqual({ text: '' });
  expect(screen.queryByText(NOT_PICKED)).toBeNull();
  await leave();
  expect(screen.getByText(NOT_PICKED)).toBeTruthy();
});

test('what was typed and never picked still says so when its form opens again', () => {
  render(<Form begins={{ text: 'Fi' }} />);
  expect(screen.getByText(NOT_PICKED)).toBeTruthy();
});

test('whoever types on has picked nothing, even when the details come late', async () => {
  render(<Form />);
  await pick('Fitzroy');
  const late = waiting.pop()!;
  fireEvent.changeText(field(), 'Fitzroy N');
  await late.answer({ status: 'OK', result: details });
  expect(held).toEqual({ text: 'Fitzroy N' });
});

test('details that don’t arrive leave no place, and the suggestion can be pressed again', async () => {
  render(<Form />);
  await pick('Fitzroy');
  await waiting.pop()!.answer({ status: 'OVER_QUERY_LIMIT' });
  expect(held).toEqual({ text: 'Fitzroy' });
  expect(screen.getByText('Some error has occurred, please try again')).toBeTruthy();
  fireEvent.press(screen.getByText('Fitzroy'));
  await waiting.pop()!.answer({ status: 'OK', result: details });
  expect(held.place).toBeTruthy();
});

test('only the newest answer is shown, and nobody is asked between two letters', async () => {
  render(<Form />);
  await type('F');
  const first = waiting.pop()!;
  fireEvent.changeText(field(), 'Fi');
  fireEvent.changeText(field(), 'Fit');
  await act(async () => jest.advanceTimersByTime(300));
  expect(waiting.map(({ url }) => /input=(\w+)/.exec(url)?.[1])).toEqual(['Fit']);
  await suggest('Fitzroy');
  await first.answer({ status: 'OK', predictions: [{ place_id: 'x', description: 'Fremantle' }] });
  expect(screen.queryByText('Fremantle')).toBeNull();
  expect(screen.getByText('Fitzroy')).toBeTruthy();
});

test('a town with an accent goes out without it, and nobody is reproached for typing it', async () => {
  render(<Form />);
  await type('Zü');
  expect(screen.queryByText(/^Please/)).toBeNull();
  await suggest('Zürich, Switzerland');
  fireEvent.press(screen.getByText('Zurich, Switzerland'));
  await waiting.pop()!.answer({ status: 'OK', result: details });
  expect(held).toMatchObject({ text: 'Zurich, Switzerland', place: { description: 'Zurich, Switzerland' } });
});

test('a place in other letters is refused', async () => {
  render(<Form />);
  await pick('Αθήνα');
  expect(held).toEqual({ text: '' });
  expect(screen.getByText(NOT_ENGLISH)).toBeTruthy();
});
