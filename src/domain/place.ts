import { capitalised, plainMarks } from '@/core/helpers';

interface AddressComponent {
  long_name: string;
  short_name: string;
  types: string[];
}

/** A place as the places service describes it. */
export interface Place {
  /** The whole line that was picked from the suggestions. */
  description: string;
  address_components: AddressComponent[];
  geometry: { location: { lat: number; lng: number } };
}

/** The letters that aren't a plain one with an accent. */
const letters: Record<string, string> = {
  ß: 'ss',
  æ: 'ae',
  œ: 'oe',
  ø: 'o',
  ł: 'l',
  đ: 'd',
  ð: 'd',
  þ: 'th',
  ħ: 'h',
  ŧ: 't',
  ı: 'i',
  ə: 'a',
  ʻ: "'",
};

function plainLetter(letter: string) {
  const small = letter.toLowerCase();
  const plain = letters[small] ?? letter;
  return letter === small ? plain : capitalised(plain);
}

/** Places as the server finds them: "Zurich" for "Zürich". Other scripts stay as they are. */
export const inPlainLetters = (text: string) =>
  plainMarks(text)
    .normalize('NFD')
    .replace(/([a-z])[\u0300-\u036f]+/gi, '$1')
    .normalize('NFC')
    .replace(/[^ -~]/g, plainLetter)
    // Towns with two names, as "Biel/Bienne", or with that of their province.
    .replace(/([a-z])\/(?=[a-z])/gi, '$1-');

const parts = {
  street_number: 'streetNumber',
  route: 'route',
  locality: 'city',
  postal_town: 'city',
  administrative_area_level_1: 'state',
  country: 'country',
  postal_code: 'postalCode',
} as const;

type Part = (typeof parts)[keyof typeof parts];

/** The parts of its address; what it doesn't have is empty. */
export function readPlace({ address_components: components }: Place) {
  const long: Partial<Record<Part, string>> = {};
  const short: typeof long = {};
  for (const component of components) {
    for (const type of component.types) {
      const part = parts[type as keyof typeof parts];
      if (!part) continue;
      long[part] = inPlainLetters(component.long_name);
      short[part] = inPlainLetters(component.short_name);
    }
  }
  const { streetNumber, route = '', city = '', state = '', country = '', postalCode = '' } = long;
  return {
    street: route && streetNumber ? `${streetNumber} ${route}` : route,
    city,
    state,
    stateShortName: short.state ?? '',
    country,
    countryShortName: short.country ?? '',
    postalCode,
    /** Nothing smaller than a country was picked. */
    isCountry: components[0]?.types[0] === 'country',
  };
}

const slug = (name: string) => name.replace(/\s/g, '-');

type Parts = ReturnType<typeof readPlace>;

/** The city, and how the addresses of pages write it: small letters only where it is really a city. */
function cityOf({ city, state, country, isCountry }: Parts, mustHaveOne: boolean) {
  if (isCountry) return country === 'Singapore' ? [country, country] : ['', ''];
  if (city) return [city, city.toLowerCase()];
  const instead = state || (mustHaveOne ? country : '');
  return [instead, instead];
}

/**
 * What the server keeps of the place where a seller works. A new seller must have a city: where there is
 * neither city nor state, the country stands in for it.
 */
export function sellerLocation(place: Place, mustHaveCity = false) {
  const parts = readPlace(place);
  const { state, country, stateShortName, countryShortName } = parts;
  const [city, cityUrl] = cityOf(parts, mustHaveCity);
  const { lat, lng } = place.geometry.location;
  return {
    location: place.description,
    city,
    state,
    country,
    lat,
    lng,
    city_url: slug(cityUrl),
    country_url: slug(country.toLowerCase()),
    stateShortName,
    countryShortName,
  };
}

export type SellerLocation = ReturnType<typeof sellerLocation>;

/** What stands in a field for a place. Nothing else stands for a place than what was picked. */
export interface PlaceEntry {
  text: string;
  /** Gone as soon as anything else is typed. */
  place?: Place;
  /** It was picked some other day: what the server keeps of it beside its text, if that is known. */
  stored?: true | object;
}

export const noPlace: PlaceEntry = { text: '' };

export const storedPlace = (text: string | null | undefined, stored: true | object = true): PlaceEntry =>
  text ? { text, stored } : noPlace;

/** Whether a place counts: one that was just picked, or the stored one. */
export const hasPlace = ({ place, stored }: PlaceEntry) => Boolean(place ?? stored);

export const NOT_PICKED = 'Please select a location from the drop-down';

/** Why no form is saved with this entry: what was typed and never picked would be dropped without a word. */
export const unpickedError = (entry: PlaceEntry) => (entry.text && !hasPlace(entry) ? NOT_PICKED : undefined);

const englishForms = {
  name: /^[A-Za-z\d\s.,'()-]+$/,
  address: /^[A-Za-z\d\s.,'()/#&@:-]+$/,
};

/** Which characters a form takes: those of names of towns, or those of whole addresses too. */
export type EnglishForm = keyof typeof englishForms;

/** Whether it can be written in English letters. */
export const isEnglish = (text: string, form: EnglishForm) => englishForms[form].test(inPlainLetters(text));
