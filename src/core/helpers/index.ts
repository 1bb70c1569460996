export { currencyCountryData } from './currencyCountryData';
export * from './dates';
export { convertCurrency, fetchConvertedBudget } from './fetchConvertedBudget';
export { openIntercomArticle, openIntercomCollection, openSupport } from './helpCentre';
export { openLinkInWebView } from './openLinkInWebView';
export { openMap } from './openMap';
export { parseArtURL } from './parseArtURL';
export { removeQueryParams } from './removeQueryParams';
export { returnFormattedAmount } from './returnFormattedAmount';
