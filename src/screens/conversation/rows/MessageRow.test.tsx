import { render, screen } from '@testing-library/react-native';
import { Image } from 'react-native';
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

test('pictures that nobody could see are not loaded', () => {
  const load = jest.spyOn(Image, 'getSize').mockImplementation();
  const spies = [
    'width="1" height="1"',
    'width="0"',
    'height="2px"',
    'style="Width: 1px !important"',
    'style="max-height:0"',
    'style="display:none"',
    'style="opacity: 0"',
    'hidden',
  ];
  const seen = ['width="100%"', 'height="200"', 'style="min-width:0; border-width:1px; opacity:0.9"'];
  const all = [...spies, ...seen].map((how, index) => `<img src="https://mail.test/${index}.png" ${how}>`);
  show(
    `<p>Hello</p>${all.join('')}<div style="display: none">Soon<img src="https://mail.test/in.png"></div>`,
  );
  const loaded = load.mock.calls.map(([url]) => url);
  expect(loaded).toEqual(seen.map((_, index) => `https://mail.test/${spies.length + index}.png`));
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
