export { AddRow } from './AddRow';
export { RowList } from './RowList';
