import { fireEvent, render, screen } from '@testing-library/react-native';
import { View } from 'react-native';

import { OverlayLayer } from '../overlay';
import { useGivenUp } from '../useCard';

import { Question } from './Question';

const onClose = jest.fn();
const remove = jest.fn();
const giveUp = jest.fn();

function Written() {
  useGivenUp(giveUp);
  return null;
}

test.each([
  { state: {}, closed: 2, givenUp: 2, removed: 1 },
  // The cross still leads out, and takes nothing away that is needed if it fails.
  { state: { busy: true }, closed: 1, givenUp: 0, removed: 0 },
  { state: { busy: true, waits: true }, closed: 0, givenUp: 0, removed: 0 },
])('the cross and both answers do what they say with $state', ({ state, ...expected }) => {
  jest.clearAllMocks();
  const { busy, waits } = { busy: false, waits: false, ...state };
  render(
    <View>
      <Question
        visible
        waits={waits}
        onClose={onClose}
        title="Delete this offer?"
        answers={[{ label: 'No' }, { label: 'Yes', busy, onPress: remove }]}
      >
        <Written />
      </Question>
      <OverlayLayer />
    </View>,
  );
  for (const name of ['Close', 'No', 'Yes']) fireEvent.press(screen.getByRole('button', { name }));
  const [closed, givenUp, removed] = [onClose, giveUp, remove].map(({ mock }) => mock.calls.length);
  expect({ closed, givenUp, removed }).toEqual(expected);
});
