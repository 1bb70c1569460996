import { render, screen } from '@testing-library/react-native';

import { HtmlReader } from './HtmlBody';
import * as markup from './markup';
import { MessageBody } from './MessageBody';

const show = (message: string) =>
  render(
    <HtmlReader>
      <MessageBody row={{ id: 1, created_date: '', message }} isMasked={false} text={undefined} />
    </HtmlReader>,
  );

test.each(['b', 'div', 'blockquote', 'font'])('words within a thousand <%s> can be read', (tag) => {
  const [open, close] = [`<${tag}>`, `</${tag}>`];
  show(`Hello ${open}to you${open.repeat(1000)}from Ann${close.repeat(1001)}, bye`);
  for (const words of [/Hello/, /from Ann/, /bye/]) screen.getByText(words);
});

test('of a message that can’t be drawn the words are there', () => {
  jest.spyOn(console, 'error').mockImplementation();
  jest.spyOn(markup.visitors, 'onDocument').mockImplementation(() => {
    throw new Error('not drawn');
  });
  show('<p>Fish &amp; chips</p>');
  screen.getByText('Fish & chips');
});
