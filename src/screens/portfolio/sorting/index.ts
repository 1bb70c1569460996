export { PortfolioItem } from './PortfolioItem';
