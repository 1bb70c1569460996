export { CategoryForm } from './CategoryForm';
export { listIn, storedIn, textsIn, ticksIn, toggledIn, withSpecialities, withTicks } from './lists';
export { amountError, isComplete } from './mandatory';
export { amountIn, readPrices, saveMinimum } from './minimumAmount';
export { priceError } from './priceError';
export {
  changedFields,
  notAnswered,
  saveAnswers,
  saveCategory,
  saveProfile,
  saveSpecialities,
  writeInTurn,
  writeValue,
  type Fields,
  type Outcome,
} from './saving';
export { useCategoryForm } from './useCategoryForm';
export { useMinimum } from './useMinimum';
export { useSpecialities } from './useSpecialities';
