import * as links from '@/device/links';

import { currencyCountryData, fetchConvertedBudget, openOrTell, parseArtURL, returnFormattedAmount } from '.';

test.each([
  [999, '999'],
  [3000, '3,000'],
  [-1234567, '-1,234,567'],
  [1234.5678, '1,234.5678'],
  ['0.123456', '0.123456'],
  ['.1234', '.1234'],
  ['3,000.50', '3,000.50'],
  ['AUD 3000 - 12000', 'AUD 3,000 - 12,000'],
  ['', ''],
  [null, undefined],
])('%j is shown as %s', (amount, expected) => {
  expect(returnFormattedAmount(amount)).toBe(expected);
});

test.each([
  ['The Night, (part 2)!', 'the-night-part-2'],
  ['.Über & Söhne_1', '-über-&-söhne_1'],
  ["a\\b\t[c] 'd'", 'a-b-c-d'],
  ['?!', 'art'],
  ['', 'art'],
  [null, 'art'],
])('%j has the address %s', (title, expected) => {
  expect(parseArtURL(title)).toBe(expected);
});

test('only web pages, mail and telephones are handed to the device', async () => {
  const openUrl = jest.spyOn(links, 'openUrl').mockResolvedValue(true);
  for (const url of ['https://meet.test/a', 'file:///data/token', 'quellary://more']) await openOrTell(url);
  expect(openUrl.mock.calls).toEqual([['https://meet.test/a']]);
});

test('currencies come in the order of their countries', () => {
  const codes = currencyCountryData().map(({ currencyCode }) => currencyCode);
  expect(codes.join(' ')).toBe('USD EUR CAD NZD GBP INR JPY CHF MXN SGD AED');
});

describe('converting a budget', () => {
  const answer = jest.fn();

  beforeEach(() => {
    answer.mockReset();
    global.fetch = answer;
    jest.spyOn(console, 'log').mockImplementation(() => {});
  });

  test('asks once for the rates of a currency', async () => {
    answer.mockResolvedValue({ ok: true, json: async () => ({ rates: { AUD: 1.5, EUR: null } }) });
    const both = [fetchConvertedBudget(100, 'USD', 'AUD'), fetchConvertedBudget('20', 'USD', 'AUD')];
    expect(await Promise.all(both)).toEqual([150, 30]);
    expect(await fetchConvertedBudget(100, 'USD', 'XXX')).toBe(100);
    expect(await fetchConvertedBudget(100, 'USD', 'EUR')).toBe(100);
    expect(answer).toHaveBeenCalledTimes(1);
  });

  test('gives the amount back when the service fails, and asks again the next time', async () => {
    answer.mockRejectedValueOnce(new Error('offline'));
    expect(await fetchConvertedBudget(100, 'GBP', 'AUD')).toBe(100);
    answer.mockResolvedValueOnce({ ok: false, status: 503 });
    expect(await fetchConvertedBudget(100, 'GBP', 'AUD')).toBe(100);
    answer.mockResolvedValueOnce({ ok: true, json: async () => ({ rates: { AUD: 2 } }) });
    expect(await fetchConvertedBudget(100, 'GBP', 'AUD')).toBe(200);
  });

  test('waits for no service that never answers', async () => {
    const patience = new AbortController();
    jest.spyOn(AbortSignal, 'timeout').mockReturnValue(patience.signal);
    answer.mockImplementation(
      (_, init) => new Promise((_answer, fail) => init?.signal?.addEventListener('abort', fail)),
    );
    const converted = fetchConvertedBudget(100, 'CAD', 'AUD');
    patience.abort();
    expect(await converted).toBe(100);
  });
});
