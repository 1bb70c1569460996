import { fireEvent, render, screen } from '@testing-library/react-native';
import { View } from 'react-native';

import { OverlayLayer } from '../overlay';

import { Question } from './Question';

const onClose = jest.fn();
const remove = jest.fn();

function press(busy: boolean) {
  onClose.mockClear();
  remove.mockClear();
  render(
    <View>
      <Question
        visible
        onClose={onClose}
        title="Delete this offer?"
        answers={[{ label: 'No' }, { label: 'Yes', busy, onPress: remove }]}
      />
      <OverlayLayer />
    </View>,
  );
  for (const name of ['Close', 'No', 'Yes']) fireEvent.press(screen.getByRole('button', { name }));
  return { closed: onClose.mock.calls.length, removed: remove.mock.calls.length };
}

test('the cross and the answer that does nothing else close it, unless another is on its way', () => {
  expect(press(false)).toEqual({ closed: 2, removed: 1 });
  expect(press(true)).toEqual({ closed: 0, removed: 0 });
});
