/*
 * Feeds sample texts to findContactDetails and compares the links, e-mail addresses, phone numbers
 * and word flag that come back. Most cases go through inConversation, which fixes the seller and
 * the rules for messages of an order; one test sets the other three rule sets side by side.
 * Ordinary messages stand against addresses that differ from them by little, so a pattern loosened
 * for one table can fail the other. The last test measures time instead of finds.
 */
import { announcementRules, conversationRules, findContactDetails, jobAnswerRules, profileRules } from '.';

/**
 * Read as an Australian number, the mobile loses its 0, and the search for the seller's own number
 * goes by the bare digits 412345678.
 */
const seller = { email: 'jane@studio.com', mobile: '0412345678', country_abbra_name: 'AU' };

/**
 * Rows name only the fields in which they differ from this, so a find in any other field fails
 * them, too.
 */
const nothing = { links: [], emails: [], phoneNumbers: [], allowedLinks: [], word: false };

const inConversation = (text: string, emailsAllowed = false) =>
  findContactDetails(text, seller, conversationRules, { emailsAllowed });

// The file transfer link is cut out before numbers are sought, so the digits in its path go
// unreported. A meeting link isn't put among the allowed ones, stays in the text and gives up its
// 0412345678.
test.each<[string, string, object]>([
  ['plain words and sums', 'The wall is 3.5m by 2.40m, so $1,200.00 in total... ok?', {}],
  ['a file name', 'See report.pdf and the plan_v2.docx.', {}],
  [
    'an outside site',
    'Look at https://www.Janes-Art.com/walls?id=2',
    { links: ['https://www.Janes-Art.com/walls?id=2'] },
  ],
  [
    'a site that ends a sentence',
    'It is on janesart.com. Or janesart.com?',
    { links: ['janesart.com', 'janesart.com'] },
  ],
  ['a site before a pasted blank', 'janesart.com&nbsp;is mine', { links: ['janesart.com'] }],
  [
    'file transfer',
    'https://www.dropbox.com/s/0498765432/wall',
    { allowedLinks: ['https://www.dropbox.com/s/0498765432/wall'] },
  ],
  ['a meeting', 'Join https://meet.google.com/abc-defg-hij', { word: true }],
  ['a meeting with a number', 'https://zoom.us/j/0412345678', { word: true, phoneNumbers: ['0412345678'] }],
  ['an e-mail address', 'Write to Bob@Gmail.com.', { links: ['Bob@Gmail.com'], emails: ['bob@gmail.com'] }],
  [
    'a long ending',
    'bob@walls.photography',
    { links: ['bob@walls.photography'], emails: ['bob@walls.photography'] },
  ],
  [
    'an address of ours',
    'smith12@order.mail.quellary.test',
    { allowedLinks: ['smith12@order.mail.quellary.test'] },
  ],
  [
    'phone numbers, each once',
    'Ring 0498 765 432, yes 0498 765 432 or +44 20 7946 0958',
    { phoneNumbers: ['0498 765 432', '+44 20 7946 0958'] },
  ],
  ['digits of another script', 'On ٢٤-١٢-٢٠٢٦ ring ٠٤٩٨ ٧٦٥ ٤٣٢', { phoneNumbers: ['0498 765 432'] }],
  ['a phone number before a price', 'Jane 0498.765.432 $1,200', { phoneNumbers: ['0498.765.432'] }],
  ['the own number in other words', 'Ring zero-412345678x', { phoneNumbers: ['412345678'] }],
  ['a word by itself', 'I take PayPal.', { word: true }],
  ['the same letters in a word', 'The cashier at instagrammable', {}],
])('in a conversation: %s', (_, text, found) => {
  expect(inConversation(text)).toEqual({ ...nothing, ...found });
});

// Without the blank after the full stop "fence.It" has the shape of a site with a registered
// ending. It passes because a single word before a capitalised opening is taken for the end of a
// sentence.
test.each([
  'I love the fence.It would suit a mural, and it is hand-painted.So there.',
  'Great.How large is it?It dried in 2026.Now it is ready, 6.2m by 2.4m.So tell me.',
  'Thank you.You decide.Im free.Id love to.All the best.Best, Jane.Got it.Next week.Total 900.Delivery is free.Talk soon.',
  'hi.my name is Asha, thanks.so the wall dried.Photos follow.Blue it is, ok.how large is it.is it dry',
  'It is 24 sq.in or 3ft.by 2ft, 2.4m.in all, from 9a.m.to 5p.m.in June, e.g.red, incl.tax, Ref.no 12.',
  'See IMG_4512.MOV, photos.zip, logo.ai and logo.v2.ai.',
  'https://youtu.be/dQw4w9WgXcQ?si=a https://maps.app.goo.gl/AbC?g_st=ic photos.app.goo.gl/AbC',
])('an ordinary message: %s', (text) => {
  // Only two fields are compared, because the links in the last row are at permitted hosts and
  // land in allowedLinks.
  expect(inConversation(text)).toMatchObject({ links: [], emails: [] });
});

// These lie just outside the exemptions: "janesart.IT" isn't spelled like the opening "It",
// "3m.com" has the one ending that abbreviations leave out, and "notyoutu.be/a" fails because
// hosts are compared whole.
test.each([
  ...['Janesart.Com', 'Mara.Art', 'janesart.it', 'janesart.IT', 'www.janesart.It', 'janesart.It/walls'],
  ...['jane@studio.It', 'jane@studio.ai', 'www.janesart.ai', 'https://janesart.ai', 'janesart.ai/walls'],
  ...['janesart.com.zip', 'jane.art.mov', 'e.g.janesart.com', 'ref.com', '3m.com', 'sq.in/jane'],
  ...['jane.my', 'hi.my/jane'],
  ...['jane@youtu.be', 'notyoutu.be/a', 'youtu.bestart.com', 'https://youtu.be@janesart.com', 'goo.gl/a'],
])('a way around the platform: %s', (address) => {
  expect(inConversation(`Look at ${address} please`).links).toEqual([address]);
});

test('once the client has paid, only the address of the account is kept back', () => {
  // The loop passes over both e-mail addresses. The seller's own is added after it, which puts it
  // behind janesart.com.
  expect(inConversation('bob@gmail.com, jane@studio.com, janesart.com', true)).toMatchObject({
    links: ['janesart.com', 'jane@studio.com'],
    emails: ['jane@studio.com'],
  });
});

test('each place has rules of its own', () => {
  const text = 'youtube.com/a, wetransfer.com/0498765432, quellary.com/jane, zoom us';
  const found = [jobAnswerRules, announcementRules, profileRules].map((rules) =>
    findContactDetails(text, seller, rules),
  );
  // "zoom us" counts only in the announcement, whose pattern takes any character for the dot.
  // Profile rules ask for neither numbers nor words, so the digits go unreported there.
  expect(found).toMatchObject([
    { links: ['youtube.com/a'], phoneNumbers: ['0498765432'], word: false },
    { links: ['youtube.com/a', 'wetransfer.com/0498765432'], phoneNumbers: ['0498765432'], word: true },
    { links: ['youtube.com/a', 'wetransfer.com/0498765432'], phoneNumbers: [], word: false },
  ]);
});

test('an incomplete seller record is no find', () => {
  const blank = { email: '', mobile: '', country_abbra_name: null };
  expect(findContactDetails('Hello', blank, conversationRules)).toEqual(nothing);
  // The phone library throws on "none"; ownNumberIn catches that and returns undefined, so the
  // other finds still come back.
  expect(findContactDetails('Hello', { ...blank, mobile: 'none' }, conversationRules)).toEqual(nothing);
});

// A pattern without bounds could start over at each character of such rows. The last piece makes
// thousands of allowed links, which are looked up in a set when they are cut out; going through a
// list each time would show at this length.
test.each([
  ...['a', 'a.', 'a@', '1 ', 'a.b@', '0412-', '111 ', '$1-', 'jane.com ', '&nbsp;'].map(
    (piece) => [piece, 10_000] as const,
  ),
  ['dropbox.com/1 ', 300_000] as const,
])('a long text of "%s" is read in no time', (piece, length) => {
  // The count is cut to a whole number: 300,000 / 14 gives 21,428 copies.
  const text = piece.repeat(length / piece.length);
  // The processor's time: a busy machine has less of it for us.
  const before = process.cpuUsage();
  inConversation(text);
  // cpuUsage counts in microseconds, so the limit is 1.5 seconds.
  expect(process.cpuUsage(before).user / 1000).toBeLessThan(1500);
});
