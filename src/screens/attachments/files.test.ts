import { extensionOf, imagesOf, nameOf, shortNameOf, viewerOf, withoutMarker } from './files';

const MARKER = '?v=${Date.now()}';
const at = (name: string) => `https://files.test/chat/${name}`;

test.each([
  ['987_Quote_12.pdf' + MARKER, 'Quote_12.pdf', 'Quote12.pdf' + MARKER],
  ['987_site_plan_2.pdf', 'site_plan_2.pdf', 'siteplan2.pdf'],
  ['123_456_brief.docx', '456_brief.docx', 'brief.docx'],
  ['55_Site%20Plan.pdf', 'Site Plan.pdf', 'Site Plan.pdf'],
  ['123.pdf', '123.pdf', '123.pdf'],
  ['55_.pdf', '.pdf', '.pdf'],
  ['55_100%_done.pdf', '100%_done.pdf', '100%done.pdf'],
])('%s shows as %s, and as %s on a small tile', (stored, name, short) => {
  expect(nameOf(at(stored))).toBe(name);
  expect(shortNameOf(at(stored))).toBe(short);
});

test.each([
  [at('photo.JFIF'), 'gallery'],
  [at('tour.mov'), 'video'],
  [at('note.m4a'), 'audio'],
  [at('PLAN.PDF'), 'pdf'],
  [at('prices.csv'), 'documents'],
  [at('brief.odt'), 'office'],
  [at('sound.ogg'), 'sound'],
  [at('visit.ics'), 'calendar'],
  [at('plan.pdf?x=1'), 'outside'],
  [at('plan.pdf' + MARKER), 'outside'],
  [at('archive'), 'outside'],
  ['file:///data/token.png', 'outside'],
  ['javascript:open.png', 'outside'],
  ['', 'outside'],
])('%s opens in: %s', (link, viewer) => expect(viewerOf(link)).toBe(viewer));

test('offer documents are known by their kind once the marker is gone', () => {
  const link = at('Offer.pdf' + MARKER);
  expect(viewerOf(link, extensionOf(withoutMarker(link)))).toBe('pdf');
});

test('the gallery counts pictures only', () => {
  const links = ['a.pdf', 'b.jpg', 'c.mp4', 'd.png'].map(at);
  expect(imagesOf(links)).toEqual([at('b.jpg'), at('d.png')]);
});
