export { PortfolioSearchView, PREVIEW_SHEET } from './PortfolioSearchView';
