import { render, screen } from '@testing-library/react-native';

import { colors } from '@/core/theme';

import { ProgressBar } from './ProgressBar';

test.each([
  { percentage: 40, fill: '40%', label: '40', color: colors.black },
  { percentage: 200, format: '5 Orders', fill: '100%', label: '5 Orders', color: colors.green },
  { percentage: 0, fill: undefined, label: '0', color: colors.black },
  { percentage: NaN, format: '24 Hours', fill: undefined, label: '24 Hours', color: colors.black },
])('$percentage fills $fill and says "$label"', ({ fill, label, color, ...props }) => {
  render(<ProgressBar {...props} />);
  expect(screen.queryByTestId('progress')?.props.style).toEqual(
    fill && expect.arrayContaining([expect.objectContaining({ width: fill })]),
  );
  expect(screen.getByText(label)).toHaveStyle({ color });
});

test('only the percentage follows later values', () => {
  render(<ProgressBar percentage={10} completedColor="blue" showInfo={false} />);
  screen.rerender(<ProgressBar percentage={60} completedColor="red" showInfo />);
  expect(screen.getByTestId('progress')).toHaveStyle({ width: '60%', backgroundColor: 'blue' });
  expect(screen.queryByText('60')).toBeNull();
});
