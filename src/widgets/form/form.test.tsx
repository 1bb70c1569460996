import { fireEvent, render, screen } from '@testing-library/react-native';
import { useState } from 'react';

import { plainAmount } from '@/domain/money';

import { OverlayLayer } from '../overlay';

import { AmountField } from './AmountField';
import { MultiPicker } from './MultiPicker';
import { moved, nearest } from './sliding';
import { TextField } from './TextField';
import { Ticks } from './Ticks';

jest.mock('@/core/store', () => ({
  useSeller: (select: (seller: object) => unknown) => select({ currency: 'AUD', currency_sign: '$' }),
}));

const press = (name: string | RegExp, role = 'button') => fireEvent.press(screen.getByRole(role, { name }));

test('an amount stays as it is typed and is handed on with a decimal point', () => {
  const told = jest.fn();
  function Form() {
    const [price, setPrice] = useState('40');
    told(price);
    const change = (next: string) => next.startsWith('-') || setPrice(next);
    return <AmountField label="Price" value={price} onChangeText={change} />;
  }
  render(<Form />);
  const field = screen.getByLabelText('Price');
  for (const [typed, amount] of [
    ['12,', '12'],
    ['12,50', '12.50'],
    ['1.200,00', '1200.00'],
    ['1.25', '1.25'],
    ['1.250', '1250'],
    ['', ''],
  ]) {
    fireEvent.changeText(field, typed);
    expect(told).toHaveBeenLastCalledWith(amount);
    expect(field.props.value).toBe(typed);
  }
  fireEvent.changeText(field, '12,50');
  fireEvent.changeText(field, '-12,50');
  expect(field.props.value).toBe('12,50');

  fireEvent.changeText(field, '1.250');
  fireEvent(field, 'blur');
  expect(field.props.value).toBe('1250');
  fireEvent.changeText(field, '269.0975');
  expect(plainAmount(told.mock.lastCall![0])).toBeNull();
  expect(screen.queryByText(/decimals/)).toBeNull();
  fireEvent(field, 'blur');
  screen.getByText('Please enter no more than two decimals');
});

test('an amount that the server has with many decimals is no mistake of the seller', () => {
  render(<AmountField label="Price" value="269.0975" onChangeText={jest.fn()} />);
  expect(screen.getByLabelText('Price')).toHaveProp('value', '269.0975');
  expect(screen.queryByText(/decimals/)).toBeNull();
});

test('keyboards correct what is written, not a password that is being shown', () => {
  render(
    <>
      <TextField label="Bio" />
      <TextField label="Password" secret autoCapitalize="none" />
    </>,
  );
  const isCorrected = (label: string) => screen.getByLabelText(label).props.autoCorrect;
  expect([isCorrected('Bio'), isCorrected('Password')]).toEqual([true, false]);
});

test('ticks add at the end, take away, and leave alone what is not offered', () => {
  const change = jest.fn();
  const show = (value: string[]) =>
    render(<Ticks label="Sell" selectAll options={['Prints', 'Walls']} value={value} onChange={change} />);
  show(['Old', 'Walls']);
  press('Prints', 'checkbox');
  press('Walls', 'checkbox');
  press('Select All', 'checkbox');
  expect(change.mock.calls).toEqual([[['Old', 'Walls', 'Prints']], [['Old']], [['Old', 'Walls', 'Prints']]]);
  show(['Prints', 'Walls']);
  expect(screen.queryByText('Select All')).toBeNull();
});

test('a picker of several keeps its bounds and takes in what is typed', () => {
  let tools: string[] = [];
  function Form() {
    const [value, setValue] = useState(['Brush']);
    tools = value;
    return (
      <>
        <MultiPicker
          label="Tools"
          options={['Brush', 'Roller', 'Stencil']}
          value={value}
          onChange={setValue}
          min={1}
          max={2}
          canAdd
          search="Find"
        />
        <OverlayLayer />
      </>
    );
  }
  render(<Form />);
  press(/^Tools/);
  press('Brush', 'checkbox');
  expect(tools).toEqual(['Brush']);
  fireEvent.changeText(screen.getByLabelText('Find'), ' Sponge ');
  press('Add "Sponge"');
  press('Roller', 'checkbox');
  expect(tools).toEqual(['Brush', 'Sponge']);
  press('Sponge', 'checkbox');
  press('Sponge', 'checkbox');
  expect(tools).toEqual(['Brush', 'Sponge']);
  press('Brush', 'checkbox');
  fireEvent.changeText(screen.getByLabelText('Find'), 'rol');
  press('Done');
  expect(tools).toEqual(['Sponge']);
  press(/^Tools/);
  fireEvent.changeText(screen.getByLabelText('Find'), 'Airbrush');
  press('Done');
  expect(tools).toEqual(['Sponge', 'Airbrush']);
});

test('a thumb keeps to the steps of its scale and never passes the other', () => {
  const scale = { min: 0, max: 100, step: 5 };
  expect(moved([20, 60], 0, 33, scale)).toEqual([35, 60]);
  expect(moved([20, 60], 0, 90, scale)).toEqual([60, 60]);
  expect(moved([20, 60], 1, Infinity, scale)).toEqual([20, 100]);
  expect(moved([0.1], 0, 0.31, { min: 0, max: 1, step: 0.1 })).toEqual([0.3]);
  // Both at one end: the finger takes the one that can leave it.
  expect([nearest([0, 0], 10), nearest([100, 100], 90)]).toEqual([1, 0]);
});
