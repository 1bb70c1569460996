/*
 * Checks the two steps that take a seller's Instagram handle out of a text.
 * handleInstagramUserName derives the handle from whatever was entered and returns it only if the
 * text holds it, otherwise false; withoutHandle then cuts it where it stands by itself.
 */
import { handleInstagramUserName, withoutHandle } from '.';

test.each([
  ['https://www.instagram.com/Jane.Art/?hl=en', 'Follow JANE.art', 'jane.art'],
  ['https://instagram.com/jane.art/reels', 'Follow jane.art', 'jane.art'],
  ['@jane.art', 'Follow jane.art', 'jane.art'],
  ['jane.art', 'Follow me', false],
  ['https://instagram.com/', 'Follow https://instagram.com/', false],
  ['jane.smith', 'Follow jane.smith', 'jane.smith'],
  ['', 'Hello', false],
  ['https://www.janesart.com/about', 'It is about 3m high', false],
  ['www.janesart.com', 'See www.janesart.com', false],
  ['https://www.instagram.com/reel/Cxyz12/', 'A reel of cable', false],
  ['instagram.com/janeart', 'Follow janeart', 'janeart'],
  ['private', 'A private house', false],
  ['private', 'Follow @Private', '@private'],
  ['tba.', 'The date is tba.', false],
  ['N/A', 'I need a ladder and a day', false],
  ['Not yet', 'It is not yet dry', false],
  ['None ', 'None of it is dry', false],
  ['@smith', 'Best, Jane Smith', false],
  [null, 'Hello', false],
])('the handle of %s in "%s" is %s', (insta_link, text, handle) => {
  expect(handleInstagramUserName(text, { insta_link, first_name: 'Jane', last_name: 'Smith' })).toBe(handle);
});

// The text is split at "<br>" before anything is cut, so the handle "br" goes and the tags stay.
// The dot in a handle is literal, which spares "janeXart".
test.each([
  ['follow jane.art', 'jane.art', 'follow '],
  ['@Jane.art, JANE.ART! janeXart jane.arts', 'jane.art', ', ! janeXart jane.arts'],
  ['write to jane.art@mail.test or @jane.art', 'jane.art', 'write to jane.art@mail.test or '],
  ['@private in a private house', '@private', ' in a private house'],
  ['one <br>br two', 'br', 'one <br> two'],
])('"%s" without %s', (text, handle, left) => {
  expect(withoutHandle(text, handle)).toBe(left);
});
