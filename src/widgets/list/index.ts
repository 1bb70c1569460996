export { ListScreen } from './ListScreen';
export { NotThere } from './NotThere';
