export { AddPhotographPortfolio } from './AddPhotographPortfolio';
