import { act, renderHook } from '@testing-library/react-native';

import type { Amount, ServerText } from '@/core/records';

import { useForm } from './useForm';

interface Stored {
  price?: Amount;
  about?: ServerText;
  sells?: string[];
}

const formOf = (record: Stored | undefined) =>
  renderHook(
    ({ seller }: { seller: Stored | undefined }) =>
      useForm(() => ({
        price: seller?.price ?? '',
        about: seller?.about ?? '',
        sells: seller?.sells ?? [],
      })),
    { initialProps: { seller: record } },
  );

test('a record that arrives late fills what nobody has touched', () => {
  const { result, rerender } = formOf(undefined);
  act(() => result.current.text('about').onChangeText('Walls'));
  rerender({ seller: { price: 40, about: 'Old', sells: ['prints'] } });
  expect(result.current.answers).toEqual({ price: 40, about: 'Walls', sells: ['prints'] });
  expect(result.current.changes()).toEqual({ about: 'Walls' });
  rerender({ seller: { price: 50, about: 'Old', sells: [] } });
  expect(result.current.answers).toEqual({ price: 50, about: 'Walls', sells: [] });
});

test('what was ticked and unticked holds for a list that has changed elsewhere', () => {
  const { result, rerender } = formOf({ sells: ['prints', 'canvases'] });
  act(() => result.current.pick('sells').onChange(['canvases', 'shirts']));
  rerender({ seller: { sells: ['prints', 'canvases', 'mugs'] } });
  expect(result.current.answers.sells).toEqual(['canvases', 'mugs', 'shirts']);
});

test('what is typed during a save is neither lost nor taken for saved', () => {
  const { result, rerender } = formOf({ price: 40, about: 'Old' });
  act(() => result.current.set({ price: '45', about: 'New' }));
  const sent = result.current.changes();
  act(() => result.current.text('about').onChangeText('Newer'));
  act(() => result.current.markSaved(sent));
  expect(result.current.changes()).toEqual({ about: 'Newer' });
  // An old record drawn once more brings nothing back; the refreshed one changes nothing that was typed.
  rerender({ seller: { price: 40, about: 'Old' } });
  expect(result.current.answers).toMatchObject({ price: '45', about: 'Newer' });
  rerender({ seller: { price: 45, about: 'New' } });
  expect(result.current.answers).toMatchObject({ price: 45, about: 'Newer' });
  expect(result.current.changes()).toEqual({ about: 'Newer' });
});

test('a number equals its text, and what was put back has not changed', () => {
  const { result } = formOf({ price: 40, sells: ['prints'] });
  act(() => result.current.text('price').onChangeText('40'));
  act(() => result.current.pick('sells').onChange(['prints', 'canvases']));
  expect(result.current.changes()).toEqual({ sells: ['prints', 'canvases'] });
  act(() => result.current.pick('sells').onChange(['prints']));
  expect(result.current.changes()).toEqual({});
});

test('errors stand at their fields until those are changed', () => {
  const { result } = formOf({});
  let passes = true;
  act(() => void (passes = result.current.check({ price: 'No price', about: 'No text' })));
  expect(passes).toBe(false);
  act(() => result.current.text('price').onChangeText('1'));
  expect([result.current.text('price').error, result.current.text('about').error]).toEqual([
    undefined,
    'No text',
  ]);
  act(() => void (passes = result.current.check()));
  expect([passes, result.current.text('about').error]).toEqual([true, undefined]);
});
