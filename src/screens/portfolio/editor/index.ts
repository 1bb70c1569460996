export { addedAmong, newArtworkIn, type Added } from './added';
export { ArtworkEditor } from './ArtworkEditor';
export { tellUnfinished } from './unfinished';
