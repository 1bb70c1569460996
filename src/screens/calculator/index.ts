export { PricingCalculator } from './PricingCalculator';
