export { findCountry, homeCountry, phoneCountries, searchCountries, type PhoneCountry } from './countries';
export { joinPhone, noPhone, splitPhone, typedPhone, type Phone } from './phone';
