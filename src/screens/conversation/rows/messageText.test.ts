import { mayOpen } from '@/core/helpers';
import { piecesOf } from '@/domain/links';

import { htmlOf, bareText } from './messageText';

const linksIn = (text: string) =>
  piecesOf(text)
    .filter(({ href }) => href)
    .map(({ text: shown, href }) => (shown === href ? shown : `${shown} > ${href}`));

test.each([
  ['Look: https://art.test/wall?a=1&b=2.', ['https://art.test/wall?a=1&b=2']],
  ['www.art.com, jane@art.com!', ['www.art.com > http://www.art.com', 'jane@art.com > mailto:jane@art.com']],
  ['"https://art.test/a"https://art.test/b\'c', ['https://art.test/a', 'https://art.test/b']],
  ['(https://art.test/a_(b))', ['https://art.test/a_(b)']],
  ['plan.pdf, art.com, ftp://art.com, //art.com, javascript:alert(1)', []],
])('links of %s', (text, links) => {
  expect(linksIn(text)).toEqual(links);
  expect(
    piecesOf(text)
      .map((piece) => piece.text)
      .join(''),
  ).toBe(text);
});

test.each([
  ['https://a.test', true],
  ['mailto:a@b.test', true],
  [' TEL:+61', true],
  ['javascript:alert(1)', false],
  ['file:///data/token', false],
  ['quellary://more', false],
  ['about:blank', false],
])('a link to %s opens: %p', (href, does) => {
  expect(mayOpen(href)).toBe(does);
});

test.each([
  ['Hi <br>there<br/>Ann &amp; Bob &#39;x&#x27; I <3 it', "Hi \nthere\nAnn & Bob 'x' I <3 it"],
  ['a < b > c', 'a < b > c'],
  ['<https://a.com/b> or <bob@a.com>, thanks', '<https://a.com/b> or <bob@a.com>, thanks'],
  ['<b>Hi</b>', undefined],
  ['Hi<o:p></o:p>', undefined],
  ['</script', '</script'],
  ['caf&eacute;', undefined],
])('%s reads %p', (message, text) => {
  expect(bareText(message)).toBe(text);
});

test('a message that no phone could draw still shows its words', () => {
  expect(bareText('<b>Hi</b>&eacute;'.repeat(3000))?.slice(0, 12).trim()).toBe('Hi &eacute;');
  expect(bareText(`<b>Hi</b>${'&quot;https://a.test'.repeat(3000)}`)).toContain('Hi "https://a.test"');
  expect(bareText(`<b>Hi</b>${'\n'.repeat(60_000)}there`)).toBeDefined();
  const links = linksIn('https://a.test '.repeat(3000));
  expect(links).toHaveLength(1000);
});

test.each([
  ['Hi\nthere', 'mobile_app', 'Hi<br>there'],
  ['<b>https://a.test</b>', 'web', '<b><a href="https://a.test">https://a.test</a></b>'],
  ['<img src="https://a.test/b.png"\n>', 'web', '<img src="https://a.test/b.png"\n>'],
  ['<a href="https://a.test">A</a> www.b.com', 'web', '<a href="https://a.test">A</a> www.b.com'],
  ['<i>www.b.com</i>', 'email', '<i>www.b.com</i>'],
  [
    '<i>A</i> <https://a.com> <!--[if x]>\n<p>www.b.com-->',
    'email',
    '<i>A</i> &lt;https://a.com> <!--[if x]>\n<p>www.b.com-->',
  ],
  [
    '<i>A</i> <https://a.com> &lt;b@a.com&gt; &quot;www.b.com&quot;',
    'web',
    '<i>A</i> &lt;<a href="https://a.com">https://a.com</a>> &lt;<a href="mailto:b@a.com">b@a.com</a>&gt; &quot;<a href="http://www.b.com">www.b.com</a>&quot;',
  ],
  [
    'Your project meeting with <a href="x">A</a><a href="y">B</a><br>',
    'web',
    'Your project meeting with <a href="x">A</a><br><a href="y">B</a><br>',
  ],
])('%s by %s', (message, sent_via, html) => {
  expect(htmlOf({ message, sent_via })).toBe(html);
});
