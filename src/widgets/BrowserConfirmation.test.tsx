import { fireEvent, render, screen } from '@testing-library/react-native';

import { BrowserConfirmation } from './BrowserConfirmation';
import { OverlayLayer } from './overlay';

function show(props: object) {
  const update = jest.fn();
  render(
    <>
      <BrowserConfirmation visibility update={update} {...props} />
      <OverlayLayer />
    </>,
  );
  return update;
}

test.each([
  { button: 'Continue', props: { txt: 'openMap', url: 'Perth' }, answer: ['openMap', 'Perth'] },
  { button: 'Continue', props: { txt: 'openMap' }, answer: ['openMap', ''] },
  { button: 'Cancel', props: { txt: 'openMap', url: 'Perth' }, answer: ['nothing'] },
  { button: 'Close', props: { txt: 'openMap', url: 'Perth' }, answer: ['nothing'] },
])('$button with $props answers $answer and stays open', ({ button, props, answer }) => {
  const update = show(props);
  fireEvent.press(screen.getByRole('button', { name: button }));
  expect(update.mock.calls).toEqual([answer]);
  expect(screen.getByText('This action will take you outside the app')).toBeTruthy();
});

test('names what lies outside', () => {
  show({ txtToShow: 'Stripe Dashboard' });
  expect(screen.getByText('This action will take you outside the app to Stripe Dashboard')).toBeTruthy();
});
