/*
 * Checks how a picked place becomes what the server keeps, and which texts and entries count.
 * Addresses are written as one line each, which a helper turns into the components that the code
 * under test reads.
 */
import {
  hasPlace,
  inPlainLetters,
  isEnglish,
  readPlace,
  sellerLocation,
  storedPlace,
  type Place,
} from './place';

/** "locality Byron Bay, country Australia AU" is an address of two parts. */
const place = (address: string): Place => ({
  description: address,
  address_components: address.split(', ').map((part) => {
    // The long name matches as little as it can, so capitals at the end become the short name:
    // "country Australia AU" gives "Australia" and "AU". Without them, as in "locality Byron Bay",
    // the long name serves as both.
    const [, type, long_name, short_name = long_name] = /^(\S+) (.+?)(?: ([A-Z]+))?$/.exec(part)!;
    // The tested type must come first, since a country is recognised by the first type of the
    // first component. "political" belongs to no part and is skipped.
    return { long_name, short_name, types: [type, 'political'] };
  }),
  geometry: { location: { lat: -28.6, lng: 153.6 } },
});

const NSW = 'administrative_area_level_1 New South Wales NSW';

// Soho and London both fill the city, and the later one wins. A state standing in for the city
// keeps its capitals in the address.
test.each([
  [`locality Byron Bay, ${NSW}, country Australia AU`, 'Byron Bay', 'byron-bay'],
  ['locality Soho, postal_town London, country United Kingdom GB', 'London', 'london'],
  [`${NSW}, country Australia AU`, 'New South Wales', 'New-South-Wales'],
  ['locality Zürich, country Switzerland CH', 'Zurich', 'zurich'],
  ['country Australia AU', '', ''],
  ['country Singapore SG', 'Singapore', 'Singapore'],
  ['natural_feature Uluru, country New Zealand NZ', '', ''],
])('a seller at "%s" is found under "%s"', (address, city, city_url) =>
  expect(sellerLocation(place(address))).toMatchObject({ city, city_url, lat: -28.6, lng: 153.6 }),
);

test('a new seller has a city wherever they live', () => {
  // The feature comes before the country, so this isn't read as a bare country and the country can
  // stand in as city.
  const location = sellerLocation(place('natural_feature Rangitoto, country New Zealand NZ'), true);
  expect(location).toMatchObject({
    city: 'New Zealand',
    city_url: 'New-Zealand',
    country_url: 'new-zealand',
    state: '',
    countryShortName: 'NZ',
  });
});

test('an address is read whole, with or without a number', () => {
  const road = 'route Baker Street, postal_town London, country United Kingdom GB, postal_code 1234';
  expect(readPlace(place(`street_number 221, ${road}`))).toMatchObject({
    street: '221 Baker Street',
    city: 'London',
    postalCode: '1234',
  });
  expect(readPlace(place(road)).street).toBe('Baker Street');
});

test.each([
  ['Byron Bay NSW, Australia', true, true],
  ['8/21 Gertrude Street', false, true],
  ['München, Germany', true, true],
  ['Αθήνα', false, false],
  ['Đà Nẵng 東', false, false],
])('%s', (text, asName, asAddress) =>
  expect([isEnglish(text, 'name'), isEnglish(text, 'address')]).toEqual([asName, asAddress]),
);

// Accents go only after Latin letters, so "Й" keeps its mark, and a slash between digits stays.
test.each([
  ['Zürich, Switzerland', 'Zurich, Switzerland'],
  ['Montréal, QC, Canada', 'Montreal, QC, Canada'],
  ['Kailua-Kona, Hawaiʻi', "Kailua-Kona, Hawai'i"],
  ['Łódź', 'Lodz'],
  ['Ærøskøbing', 'Aeroskobing'],
  ['Besançon', 'Besancon'],
  ['Málaga', 'Malaga'],
  ['Saint-Jean-d’Angély', "Saint-Jean-d'Angely"],
  ['Großenhain', 'Grossenhain'],
  ['São Paulo – SP', 'Sao Paulo - SP'],
  ['Đà Nẵng', 'Da Nang'],
  ['İzmir', 'Izmir'],
  ['Kadıköy/İstanbul', 'Kadikoy-Istanbul'],
  ['Biel/Bienne', 'Biel-Bienne'],
  ['Ħaż-Żebbuġ', 'Haz-Zebbug'],
  ['Þorlákshöfn', 'Thorlakshofn'],
  ['8/21 Gertrude Street', '8/21 Gertrude Street'],
  ['がくせい Й हिन्दी 한국', 'がくせい Й हिन्दी 한국'],
])('"%s" goes out as "%s"', (picked, plain) => expect(inPlainLetters(picked)).toBe(plain));

test('the stored place counts until something else stands in its field', () => {
  expect([storedPlace('Fitzroy VIC'), storedPlace(null), { text: 'Fitz' }].map(hasPlace)).toEqual([
    true,
    false,
    false,
  ]);
});
