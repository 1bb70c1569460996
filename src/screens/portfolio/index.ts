export { Portfolio } from './Portfolio';
export { PortfolioDetails } from './PortfolioDetails';
