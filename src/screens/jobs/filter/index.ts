export { filterKeys, filterText, isNarrowed, sortOptions, type FilterKey } from './bar';
export { setRadius, setUnit, tickCategory } from './edit';
export {
  changed,
  clearedFilter,
  FARTHEST,
  filterAfterSearch,
  firstFilter,
  ownCategories,
  PRICES,
  RADIUS,
  savedFilter,
  searchFilter,
  withOwnCategories,
} from './filter';
export { isFiltered, jobSearch, PAGE_SIZE, type JobQuery } from './request';
