export { approximateBudget, budgetText } from './budget';
export { returnDeadlineDateTypeText } from './deadline';
export { placeText } from './place';
export { jobRequirements, type Requirement, type RequirementKind } from './requirements';
