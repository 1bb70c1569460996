type Region = [state: string, stateShort: string, country: string, countryShort: string];

const au = (state: string, short: string): Region => [state, short, 'Australia', 'AU'];
const us = (state: string, short: string): Region => [state, short, 'United States', 'US'];
const uk = (state: string): Region => [state, state, 'United Kingdom', 'GB'];
const india = (state: string, short: string): Region => [state, short, 'India', 'IN'];
const canada = (state: string, short: string): Region => [state, short, 'Canada', 'CA'];
const germany = (state: string, short: string): Region => [state, short, 'Germany', 'DE'];

const victoria = au('Victoria', 'VIC');
const newYork = us('New York', 'NY');
const maharashtra = india('Maharashtra', 'MH');
const berlin = germany('Berlin', 'BE');

interface Spot {
  region: Region;
  city?: string;
  street?: [number: string, road: string];
  postalCode?: string;
  lat: number;
  lng: number;
}

const city = (name: string, region: Region, lat: number, lng: number): Spot => ({
  city: name,
  region,
  lat,
  lng,
});
const street = (number: string, road: string, postalCode: string, place: Spot): Spot => ({
  ...place,
  street: [number, road],
  postalCode,
});
const state = (region: Region, lat: number, lng: number): Spot => ({ region, lat, lng });
const country = (name: string, short: string, lat: number, lng: number): Spot => ({
  region: ['', '', name, short],
  lat,
  lng,
});

const melbourne = city('Melbourne', victoria, -37.8136, 144.9631);
const fitzroy = city('Fitzroy', victoria, -37.7984, 144.9783);
const sydney = city('Sydney', au('New South Wales', 'NSW'), -33.8688, 151.2093);
const newYorkCity = city('New York', newYork, 40.7128, -74.006);
const austin = city('Austin', us('Texas', 'TX'), 30.2672, -97.7431);
const london = city('London', uk('England'), 51.5074, -0.1278);
const edinburgh = city('Edinburgh', uk('Scotland'), 55.9533, -3.1883);
const mumbai = city('Mumbai', maharashtra, 19.076, 72.8777);
const toronto = city('Toronto', canada('Ontario', 'ON'), 43.6532, -79.3832);
const berlinCity = city('Berlin', berlin, 52.52, 13.405);

/** What the places service knows here. */
export const placeSeeds: Spot[] = [
  melbourne,
  fitzroy,
  sydney,
  city('Brisbane', au('Queensland', 'QLD'), -27.4705, 153.026),
  city('Perth', au('Western Australia', 'WA'), -31.9523, 115.8613),
  city('Byron Bay', au('New South Wales', 'NSW'), -28.6474, 153.602),
  newYorkCity,
  austin,
  city('Portland', us('Oregon', 'OR'), 45.5152, -122.6784),
  london,
  edinburgh,
  mumbai,
  city('Bengaluru', india('Karnataka', 'KA'), 12.9716, 77.5946),
  toronto,
  city('Montréal', canada('Quebec', 'QC'), 45.5019, -73.5674),
  berlinCity,
  city('München', germany('Bayern', 'BY'), 48.1351, 11.582),
  city('Hamburg', germany('Hamburg', 'HH'), 53.5488, 9.9872),
  city('Auckland', ['Auckland', 'Auckland', 'New Zealand', 'NZ'], -36.8509, 174.7645),
  city('Zürich', ['Zürich', 'ZH', 'Switzerland', 'CH'], 47.3769, 8.5417),
  // Some countries have no states.
  city('Monte Carlo', ['', '', 'Monaco', 'MC'], 43.7401, 7.4266),

  street('120', 'Collins Street', '3000', melbourne),
  street('8/21', 'Gertrude Street', '3065', fitzroy),
  street('1', 'Macquarie Street', '2000', sydney),
  street('350', '5th Avenue', '10118', newYorkCity),
  street('1100', 'Congress Avenue', '78701', austin),
  street('221B', 'Baker Street', 'NW1 6XE', london),
  street('4', 'Royal Mile', 'EH1 1TB', edinburgh),
  street('12', 'Marine Drive', '400020', mumbai),
  street('100', 'Queen Street West', 'M5H 2N2', toronto),
  street('5', 'Unter den Linden', '10117', berlinCity),
  street('7', 'Schönhauser Allee', '10119', berlinCity),

  state(victoria, -37.4713, 144.7852),
  state(au('Tasmania', 'TAS'), -42.0409, 146.8087),
  state(us('California', 'CA'), 36.7783, -119.4179),

  country('Australia', 'AU', -25.2744, 133.7751),
  country('United States', 'US', 37.0902, -95.7129),
  country('United Kingdom', 'GB', 55.3781, -3.436),
  country('India', 'IN', 20.5937, 78.9629),
  country('Canada', 'CA', 56.1304, -106.3468),
  country('Germany', 'DE', 51.1657, 10.4515),
  country('Singapore', 'SG', 1.3521, 103.8198),
];

/** The line that stands for a place in the suggestions. */
export function describePlace({ street: road, city: name, region: [state, short, country] }: Spot) {
  const town = name && (short && short !== state ? `${name} ${short}` : name);
  return [road?.join(' '), town ?? state, country].filter(Boolean).join(', ');
}

const part = (long_name: string, short_name: string, ...types: string[]) =>
  long_name ? [{ long_name, short_name, types }] : [];

/** Its address in the service's own form. */
export function addressOf({
  street: [number, road] = ['', ''],
  city: name = '',
  postalCode = '',
  region,
}: Spot) {
  const [state, stateShort, country, countryShort] = region;
  const town = country === 'United Kingdom' && road ? 'postal_town' : 'locality';
  return [
    ...part(number, number, 'street_number'),
    ...part(road, road, 'route'),
    ...part(name, name, town, 'political'),
    ...part(state, stateShort, 'administrative_area_level_1', 'political'),
    ...part(country, countryShort, 'country', 'political'),
    ...part(postalCode, postalCode, 'postal_code'),
  ];
}
