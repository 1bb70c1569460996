/** The people who look for art here. */
interface Client {
  user_id: number;
  first_name: string;
  last_name: string;
  email: string;
  mobile: string;
  picture: string | null;
  user_as: string;
  company_type: string;
}

type Person = [first: string, last: string, userAs?: string, companyType?: string, picture?: boolean];

const people: Person[] = [
  ['Hannah', 'Weiss', 'Business', 'Café', true],
  ['Omar', 'Farouk', 'Individual'],
  ['Lucía', 'Benítez', 'Business', 'Restaurant', true],
  ['George', 'Papadakis', 'Business', 'Brewery'],
  ['Priya', 'Raman', 'Individual', '', true],
  ['Tom', 'Hartley', 'Business', 'School'],
  ['Amelie', 'Fournier', 'Individual', '', true],
  ['Kofi', 'Mensah', 'Business', 'Gym'],
  ['Ingrid', 'Solberg', 'Business', 'Council', true],
  ['Daniel', 'Cho', 'Individual'],
  ['Wanjiru', 'Kamau', 'Business', 'Hotel', true],
  ['Patrick', "O'Connell", 'Individual'],
  ['Mei', 'Tanaka', 'Business', 'Design studio', true],
  ['Rosa', 'Almeida', 'Individual'],
  ['Ben', '', 'Individual'],
  ['Sofia', 'Lindgren', 'Business', 'Property developer', true],
];

const letters = (name: string) =>
  name
    .toLowerCase()
    .normalize('NFD')
    .replace(/[^a-z]/g, '');

export const clients: Client[] = people.map(
  ([first_name, last_name, user_as = 'Individual', company_type = '', picture], index) => ({
    user_id: 901 + index,
    first_name,
    last_name,
    email: `${letters(first_name)}.client@mail.test`,
    mobile: `+6149157${String(2001 + index * 37)}`,
    picture: picture ? `people/${letters(first_name)}.png` : null,
    user_as,
    company_type,
  }),
);

export function client(firstName: string) {
  const found = clients.find(({ first_name }) => first_name === firstName);
  if (!found) throw new Error(`No client is called ${firstName}`);
  return found;
}
