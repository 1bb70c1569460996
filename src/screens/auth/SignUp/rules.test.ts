import {
  featuredOf,
  isNegative,
  nothingYet,
  refusalOf,
  registrationOf,
  withPrice,
  type Answers,
} from './rules';

const fitzroy = {
  description: 'Fitzroy VIC, Australia',
  address_components: [
    { long_name: 'Fitzroy', short_name: 'Fitzroy', types: ['locality'] },
    { long_name: 'Australia', short_name: 'AU', types: ['country'] },
  ],
  geometry: { location: { lat: -37.8, lng: 145 } },
};

const complete: Answers = {
  FirstName: 'mara  jo',
  LastName: ' mcKay',
  phone: { country: 'AU', callingCode: '+61', national: '0491570156' },
  email: ' Mara@Example.com ',
  password: ' secret ',
  skills: [47, 5, 32],
  pricing: [
    { category_id: 32, price: '12.50' },
    { category_id: 1, price: '9' },
    { category_id: 47, price: '300 or so' },
    { category_id: 5, price: '0' },
  ],
  place: { text: fitzroy.description, place: fitzroy },
  deposit: 20,
  referral_code: ' FRIEND ',
  photo: { uri: 'file:///me.jpg' },
  terms_privacy: true,
};

test('a registration says what was typed, clean where it must be, with the prices of the chosen skills', () => {
  expect(registrationOf(complete, 'jpeg')).toEqual({
    FirstName: 'Mara  Jo',
    LastName: 'McKay',
    phone: '+61491570156',
    email: 'mara@example.com',
    password: ' secret ',
    service_id: ['32', '47', '5'],
    pricing: [
      { category_id: 32, price: '12.50' },
      { category_id: 47, price: '300 or so' },
      { category_id: 5, price: '0' },
    ],
    full_location: 'Fitzroy VIC, Australia',
    location: expect.objectContaining({ city: 'Fitzroy', city_url: 'fitzroy', country_url: 'australia' }),
    deposit: 20,
    referral_code: ' FRIEND ',
    profile_image: 'jpeg',
    terms_privacy: true,
  });
  expect(registrationOf({ ...complete, referral_code: '  ' }, 'jpeg')).not.toHaveProperty('referral_code');
});

test.each<[string, Partial<Answers>, keyof Answers | undefined]>([
  ['all is there', {}, undefined],
  ['no referral code', { referral_code: '' }, undefined],
  ['a country without a number', { phone: { ...complete.phone, national: '' } }, 'phone'],
  ['no skill', { skills: [] }, 'skills'],
  ['a skill without a price', { skills: [47, 40] }, 'pricing'],
  ['an emptied price', { pricing: withPrice(complete.pricing, { category_id: 5, price: '' }) }, 'pricing'],
  [
    'a price without a digit',
    { pricing: withPrice(complete.pricing, { category_id: 5, price: 'abc' }) },
    'pricing',
  ],
  ['a dropped skill without a price', { skills: [47], pricing: complete.pricing.slice(2) }, undefined],
  ['a place that is only typed', { place: { text: 'Fitzroy VIC, Australia' } }, 'place'],
  ['terms not accepted', { terms_privacy: false }, 'terms_privacy'],
  ['not an address', { email: 'mara@example' }, 'email'],
])('%s', (_, changed, wrong) => {
  const errors = refusalOf({ ...complete, ...changed })?.errors ?? {};
  expect(Object.entries(errors).flatMap(([name, error]) => (error ? [name] : []))).toEqual(
    wrong ? [wrong] : [],
  );
});

test('everything but the referral code is mandatory', () => {
  expect(Object.values(refusalOf(nothingYet)?.errors ?? {}).filter(Boolean)).toHaveLength(10);
});

test.each([
  ['-5', true],
  ['-0.5', true],
  ['-0', false],
  ['-', false],
  ['5-', false],
])('%s is below nothing: %s', (price, expected) => expect(isNegative(price)).toBe(expected));

test('the skills of most artists come first, in the order of the server', () => {
  const categories = [53, 2, 1, 54].map((category_id) => ({ category_id, category_name: '' }));
  expect(featuredOf(categories).map(({ category_id }) => category_id)).toEqual([53, 1]);
});
