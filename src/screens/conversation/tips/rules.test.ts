import { noTips, tipsApply, tipsFor } from './rules';

const typed = (texts: string[], dismissed?: string) =>
  texts.reduce((tips, text) => tipsFor(text, tips, (kind) => kind === dismissed), noTips).showing;

test.each<[string, string[], string | undefined]>([
  ['a phrase', ['Can I call you'], 'call'],
  ['a part of a word', ['I recall it'], undefined],
  ['capitals', ['Your ADDRESS?'], 'visit'],
  ['the later phrase wins', ['Can I call', 'Can I call a meeting'], 'meeting'],
  ['of two at once the last', ['call, cash, email'], 'termsConditon'],
  ['the phrase has gone', ['a call', 'a cal'], undefined],
  ['it does not come back', ['a call', 'a call and a meeting', 'a call and a'], undefined],
  ['until the text was empty', ['a call', 'a', '', 'a call'], 'call'],
])('%s', (_, texts, showing) => {
  expect(typed(texts)).toBe(showing);
});

test('a dismissed tip', () => {
  expect(typed(['a call'], 'call')).toBeUndefined();
});

test.each([
  [{}, 'false', false, true],
  [{}, 'false', true, false],
  [{}, 'true', false, false],
  [{ seller_role: 1 }, 'false', false, false],
  [{ seller_role: '1' }, 'false', false, true],
  [{ subscription_role: 6, subscribed: 'active' }, 'false', false, false],
  [{ subscription_role: 6, subscribed: 'cancelled' }, 'false', false, true],
])('seller %j, bought lead: %s, paid: %s gets tips: %s', (seller, purchased, paid, applies) => {
  expect(tipsApply({ seller_id: 1, ...seller }, { purchased }, paid)).toBe(applies);
});
