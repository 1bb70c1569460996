export { addedAmong, newArtworkIn, type Added } from './added';
export { ArtworkEditor } from './ArtworkEditor';
export { tellIncomplete, tellUnfinished } from './unfinished';
