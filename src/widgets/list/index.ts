export { ListScreen } from './ListScreen';
export { NotKnown } from './NotKnown';
export { NotThere } from './NotThere';
