import { fireEvent, render, screen } from '@testing-library/react-native';
import { useState } from 'react';

import { IconButton } from './IconButton';

function Rows() {
  const [rows, setRows] = useState(['Wall', 'Paint', 'Lift']);
  return rows.map((row) => (
    <IconButton
      key={row}
      label={row}
      removes
      onPress={() => setRows((now) => now.filter((each) => each !== row))}
    />
  ));
}

test('a second tap in haste leaves the row that has moved under the finger', () => {
  const clock = jest.spyOn(performance, 'now').mockReturnValue(1000);
  render(<Rows />);
  const tapFirst = () => fireEvent.press(screen.getAllByRole('button')[0]);
  const left = () => screen.getAllByRole('button').map(({ props }) => props.accessibilityLabel);
  tapFirst();
  clock.mockReturnValue(1400);
  tapFirst();
  expect(left()).toEqual(['Paint', 'Lift']);
  clock.mockReturnValue(1501);
  tapFirst();
  expect(left()).toEqual(['Lift']);
});
