export { CategoryForm } from './CategoryForm';
export { listIn, ticksIn, withSpecialities, withTicks } from './lists';
export { isComplete } from './mandatory';
export { amountIn, readPrices, saveMinimum } from './minimumAmount';
export {
  changedFields,
  notAnswered,
  outcomeOf,
  saveAnswers,
  saveCategory,
  saveInTurn,
  saveSpecialities,
  type Fields,
  type Outcome,
} from './saving';
export { useMinimum } from './useMinimum';
export { useSpecialities } from './useSpecialities';
