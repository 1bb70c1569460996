export { findCountry, homeCountry, phoneCountries, searchCountries, type PhoneCountry } from './countries';
export { countryNamed, dialable } from './dialable';
export { joinPhone, noPhone, splitPhone, typedPhone, type Phone } from './phone';
