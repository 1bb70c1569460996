import { act, render, screen } from '@testing-library/react-native';

import { Private } from './Private';

test('the app switcher has nothing to picture', () => {
  render(<Private>4242 4242</Private>);
  const opacityWhile = (detail: string) => {
    act(() => void window.dispatchEvent(new CustomEvent('appstate', { detail })));
    return Object.assign({}, ...screen.root.props.style).opacity;
  };
  expect(opacityWhile('inactive')).toBe(0);
  expect(opacityWhile('active')).toBeUndefined();
});
