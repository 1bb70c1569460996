export { OrderTour, useTourPlace } from './OrderTour';
export { OrdersTour } from './OrdersTour';
export { offerTour } from './report';
export { useOrdersTour } from './useOrdersTour';
