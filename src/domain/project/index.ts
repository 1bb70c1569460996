export { approximateBudget, budgetText } from './budget';
export { returnDeadlineDateTypeText } from './deadline';
export { lengthText } from './lengthText';
export { placeText } from './place';
export { plainText } from './plainText';
export { jobRequirements, type Requirement, type RequirementKind } from './requirements';
export { sizeName } from './sizeName';
