import { render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';

import { store } from '@/core/store';

import { HtmlReader } from './HtmlBody';
import * as markup from './markup';
import { MessageRow } from './MessageRow';

jest.mock('../panel', () => ({ usePanel: () => ({}) }));
jest.mock('@/screens/openOrder', () => ({
  ...jest.requireActual('@/screens/openOrder'),
  useOpenOrder: () => ({ documents: [], userFirst: 'Ann', userLast: 'Lee' }),
}));

const show = (message: string) =>
  render(
    <Provider store={store}>
      <HtmlReader>
        <MessageRow
          row={{ id: 1, created_date: '', message_from: 'B', message }}
          isFirst={false}
          today="2026-03-20"
          onImage={() => {}}
        />
      </HtmlReader>
    </Provider>,
  );

test.each(['b', 'div', 'blockquote', 'font'])('words within a thousand <%s> can be read', (tag) => {
  const [open, close] = [`<${tag}>`, `</${tag}>`];
  show(`Hello ${open}to you${open.repeat(1000)}from afar${close.repeat(1001)}, bye`);
  for (const words of [/Hello/, /from afar/, /bye/]) screen.getByText(words);
});

test('of a message that can’t be drawn the words are there', () => {
  jest.spyOn(console, 'error').mockImplementation();
  jest.spyOn(markup.visitors, 'onDocument').mockImplementation(() => {
    throw new Error('not drawn');
  });
  show('<p>Fish &amp; chips</p>');
  screen.getByText('Fish & chips');
  screen.getByText('Ann L');
});
