export { currencyCountryList } from './currencyCountryList';
