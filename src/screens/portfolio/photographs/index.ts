export { AddPhotographPortfolio } from './AddPhotographPortfolio';
export { tellLost } from './underWay';
