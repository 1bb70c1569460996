import { countryNamed, dialable } from './dialable';

test.each([
  ['Australia', '0491 570 156', '+61491570156'],
  ['Australia', '491570156', '+61491570156'],
  ['Australia', '+0491570156', '+61491570156'],
  // Another country's own business.
  ['Australia', '+44 7911 123456', '+44 7911 123456'],
  ['United Kingdom', '07911 123456', '+447911123456'],
  // It carries the calling code, with or without zeros before it.
  ['Australia', '61491570156', '+61491570156'],
  ['Australia', '0061491570156', '+61491570156'],
  ['United States', '1 503 555 0142', '+15035550142'],
  // It only looks as if it did.
  ['India', '9198765432', '+919198765432'],
  ['Italy', '06 1234 5678', '+390612345678'],
  // Nobody knows the number: it is called as it stands.
  ['Australia', '0 12 34', '+611234'],
])('in %s "%s" is dialled as %s', (country, written, number) =>
  expect(dialable(written, countryNamed(country)!)).toBe(number),
);
